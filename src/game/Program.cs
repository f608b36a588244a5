using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Media;

namespace Cangming.Game;

public static class Program
{
    [STAThread]
    public static int Main(string[] args)
    {
        switch (args)
        {
            case []:
                return Build().StartWithClassicDesktopLifetime(args, ShutdownMode.OnMainWindowClose);
            case ["--photo", var file]:
                return Photo.Take(file, nameof(UI.Views.LoginScene));
            case ["--photo", var file, var view]:
                return Photo.Take(file, view);
            default:
                Console.Error.WriteLine("Usage: ./play [--photo FILE [VIEW]]");
                return 2;
        }
    }

    /// <summary>The game in a window of the desktop.</summary>
    public static AppBuilder Build() => Configure()
        .UsePlatformDetect()
        // Pop-ups live inside the window, so that they scale with it. A kept frame costs a tenth of a new one.
        .With(new X11PlatformOptions { OverlayPopups = true, UseRetainedFramebuffer = true })
        .With(new Win32PlatformOptions { OverlayPopups = true })
        .With(new AvaloniaNativePlatformOptions { OverlayPopups = true });

    /// <summary>The same game drawn into memory, for photographs and tests.</summary>
    public static AppBuilder BuildWithoutDisplay()
    {
        // Neither of them makes a noise or touches what the player has saved.
        AudioDevice.IsMuted = true;
        Folders.UseTemporaryData();
        return Configure()
            .UseSkia()
            .UseHarfBuzz()
            .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false, OverlayPopups = true });
    }

    private static AppBuilder Configure() => AppBuilder.Configure<App>()
        .With(new FontManagerOptions { DefaultFamilyName = "avares://cangming/fonts#LXGW WenKai" });
}
