using System.Runtime.CompilerServices;
using System.Security.Cryptography;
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

    /// <summary>The game in a window of the desktop. Pop-ups live inside the window, so that they scale with it.</summary>
    public static AppBuilder Build()
    {
        var builder = Configure().UsePlatformDetect();
        return OperatingSystem.IsWindows() ? OnWindows(builder) : OperatingSystem.IsMacOS() ? OnMac(builder) : OnLinux(builder);
    }

    /// <summary>The game, before it is told where to draw.</summary>
    public static AppBuilder Configure()
    {
        Memory.ReturnFreedPictures();
        Host.Introduce("Cangming", typeof(Program).Assembly);
        return AppBuilder.Configure<App>()
            .With(new FontManagerOptions { DefaultFamilyName = "fonts:cangming#LXGW WenKai" })
            .ConfigureFonts(fonts => fonts.AddFontCollection(new BuiltInFont("cangming", OpenFont())));
    }

    private static UnmanagedMemoryStream OpenFont() =>
        (UnmanagedMemoryStream)typeof(Program).Assembly.GetManifestResourceStream("LXGWWenKai-Regular")!;

    // Each for itself: a release holds only its own system's part of Avalonia.
    [MethodImpl(MethodImplOptions.NoInlining)]
    private static AppBuilder OnWindows(AppBuilder builder) => builder.With(new Win32PlatformOptions { OverlayPopups = true });

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static AppBuilder OnMac(AppBuilder builder) => builder.With(new AvaloniaNativePlatformOptions { OverlayPopups = true });

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static AppBuilder OnLinux(AppBuilder builder)
    {
        // Saves need OpenSSL. Whoever lacks it learns that now, and not in the middle of a family.
        MD5.HashData([]);
        return builder.With(new X11PlatformOptions
        {
            OverlayPopups = true,
            // A kept frame costs a tenth of a new one.
            UseRetainedFramebuffer = true,
            RenderingMode = WaysToDrawOnLinux,
        });
    }
}
