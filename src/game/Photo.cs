using System.Reflection;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Cangming.Game.Bundles;
using Cangming.Game.Client;
using Cangming.Game.CSDK;
using Cangming.Game.UIKit;

namespace Cangming.Game;

/// <summary>Photographs a view without a display.</summary>
public static class Photo
{
    /// <summary>
    /// Saves a picture of the view with that class name. A view that needs data to be worth looking at
    /// offers a public static method <c>Sample()</c> that returns one filled with some.
    /// </summary>
    public static int Take(string file, string viewName)
    {
        var view = typeof(Photo).Assembly.GetTypes()
            .FirstOrDefault(type => type.Name == viewName && type.IsAssignableTo(typeof(Control)));
        if (view is null)
        {
            Console.Error.WriteLine($"There is no view {viewName}.");
            return 1;
        }

        Start();
        var sample = view.GetMethod("Sample", BindingFlags.Public | BindingFlags.Static, []);
        var control = sample?.Invoke(null, null) ?? Activator.CreateInstance(view)!;
        var sea = new BackgroundAdapter { Sprite = SpriteAtlasMgr.InitInstance().GetSprite("sea", "sea") };
        var window = new GameWindow(sea, (Control)control);
        window.Show();
        WaitForPictures();
        Save(window, file);
        window.Close();
        return 0;
    }

    /// <summary>Starts the game without a display, with everything that ships with it.</summary>
    public static void Start()
    {
        Program.BuildWithoutDisplay().SetupWithoutStarting();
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

    /// <summary>Lets frames pass until everything that the view asked for is there.</summary>
    private static void WaitForPictures()
    {
        do
        {
            Dispatcher.UIThread.RunJobs();
            FrameClock.Advance(FrameClock.FixedStep);
            Thread.Sleep(1);
        }
        while (ABManager.Instance.IsLoading || ABManager.UIInstance.IsLoading);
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
