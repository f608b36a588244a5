using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;
using Cangming.Game.CSDK;

namespace Cangming.Game;

public static class Program
{
    // Without a graphics card, asking for one loads 50 MB of a stand-in that is then turned down.
    private static X11RenderingMode[] WaysToDrawOnLinux => new[] { "/dev/dri", "/dev/nvidiactl", "/dev/dxg" }.Any(Path.Exists)
        ? [X11RenderingMode.Glx, X11RenderingMode.Software]
        : [X11RenderingMode.Software];

    [STAThread]
    public static int Main(string[] args) => new SDKForWindows().TryResumeInstallation() ? 0 : Build().StartWithClassicDesktopLifetime(args, ShutdownMode.OnMainWindowClose);

    /// <summary>The game in a window of the desktop.</summary>
    public static AppBuilder Build() => Configure()
        .UsePlatformDetect()
        // Pop-ups live inside the window, so that they scale with it. A kept frame costs a tenth of a new one.
        .With(new X11PlatformOptions { OverlayPopups = true, UseRetainedFramebuffer = true, RenderingMode = WaysToDrawOnLinux })
        .With(new Win32PlatformOptions { OverlayPopups = true })
        .With(new AvaloniaNativePlatformOptions { OverlayPopups = true });

    /// <summary>The game, before it is told where to draw.</summary>
    public static AppBuilder Configure()
    {
        Memory.ReturnFreedPictures();
        Host.Introduce("Cangming", typeof(Program).Assembly);
        return AppBuilder.Configure<App>().With(new FontManagerOptions { DefaultFamilyName = "avares://cangming/fonts#LXGW WenKai" });
    }
}
