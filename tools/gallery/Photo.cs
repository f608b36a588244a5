using Avalonia.Headless;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;
using Cangming.Game.CSDK;

namespace Cangming.Gallery;

/// <summary>Photographs without a display.</summary>
public static class Photo
{
    /// <summary>The game drawn into memory, for photographs and tests.</summary>
    public static AppBuilder BuildWithoutDisplay()
    {
        var game = Game.Program.Configure();

        // Neither of them makes a noise or touches what the player has saved.
        AudioDevice.IsMuted = true;
        Folders.UseTemporaryData();
        return game
            .UseSkia()
            .UseHarfBuzz()
            .UseHeadless(new AvaloniaHeadlessPlatformOptions { UseHeadlessDrawing = false, OverlayPopups = true });
    }

    /// <summary>Starts the game without a display, with everything that ships with it.</summary>
    public static void Start()
    {
        BuildWithoutDisplay().SetupWithoutStarting();
        UseShippedBundles();
    }

    public static void UseShippedBundles()
    {
        ABConfigPath.InitGlobalInstance("windows", "manifest", Folders.Data);
        ABManager.InitGlobalInstance(ABConfigPath.Instance!, isUseSeparate: false);
        ABManager.Instance.TryUseStreamingAssetsManifest();
        SDKImpl.InitInstance(new SDKForDesktop());
        AppConfig.InitInstance();
        ConfigsLoader.LoadStringConfigFromResources();
        ConfigsLoader.Instance.LoadAllConfigs();
    }

    /// <summary>Saves what the window shows once all waiting work is done, as a PNG file.</summary>
    public static void Save(TopLevel window, string file)
    {
        Dispatcher.UIThread.RunJobs();
        using var frame = window.CaptureRenderedFrame() ?? throw new InvalidOperationException("The window has drawn nothing yet.");
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        frame.Save(file, new PngBitmapEncoderOptions());
    }
}
