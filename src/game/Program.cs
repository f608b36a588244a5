using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game;

public static class Program
{
    [STAThread]
    public static int Main(string[] args) => Build().StartWithClassicDesktopLifetime(args, ShutdownMode.OnMainWindowClose);

    /// <summary>The game in a window of the desktop.</summary>
    public static AppBuilder Build() => Configure()
        .UsePlatformDetect()
        // Pop-ups live inside the window, so that they scale with it. A kept frame costs a tenth of a new one.
        .With(new X11PlatformOptions { OverlayPopups = true, UseRetainedFramebuffer = true })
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
