using System.Diagnostics;

namespace Cangming.Game.CSDK;

/// <summary>A desktop system, whose program can start itself anew.</summary>
public class SDKForWindows : SDKForDefault
{
    private readonly string? exeFileName = Environment.ProcessPath;

    public override void RestartApp()
    {
        if (exeFileName is not null)
        {
            FrameClock.Guard(() => Process.Start(exeFileName)?.Dispose());
        }

        Desktop.Quit();
    }
}
