using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Cangming.Engine.Platform;

partial class Desktop
{
    /// <summary>Asks the system not to dim the screen until the program ends. It may refuse.</summary>
    public static void KeepScreenOn()
    {
        const uint Continuous = 0x80000000, DisplayRequired = 2;
        try
        {
            if (OperatingSystem.IsWindows())
            {
                SetThreadExecutionState(Continuous | DisplayRequired);
            }
            else if (OperatingSystem.IsMacOS())
            {
                Process.Start("/usr/bin/caffeinate", ["-d", "-w", $"{Environment.ProcessId}"]).Dispose();
            }
            else if (XOpenDisplay(0) is not 0 and var display)
            {
                // It holds as long as this connection stays open.
                XScreenSaverSuspend(display, 1);
                XFlush(display);
            }
        }
        catch (Exception error)
        {
            Log.Warning($"The screen may dim: {error.Message.Split('\n')[0]}");
        }
    }

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint flags);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(nint name);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libXss.so.1")]
    private static partial void XScreenSaverSuspend(nint display, int suspend);
}
