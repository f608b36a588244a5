using Cangming.Engine.Bundles;
using Cangming.Game.CSDK;

namespace Cangming.Game.Client;

/// <summary>What the program does before its first frame.</summary>
public static class AppInitialization
{
    private const string Platform = "windows";
    private const float UnloadInterval = 360;

    public static void InitApplication()
    {
        AppConfig.InitInstance();
        InitTovuCoreModule();
        InitABConfigPath();
        InitSDK();
        ConfigsLoader.LoadStringConfigFromResources();
        LayerHelper.Init();
    }

    /// <summary>Once the window is made, before it is shown.</summary>
    public static void InitGameScreenQuality()
    {
        Desktop.KeepScreenOn();
        if (QualitySettingHelper.TryLoadResolutionSetting())
        {
            Log.Info("载入设置-分辨率");
        }
        else if (OperatingSystem.IsAndroid())
        {
            QualitySettingHelper.SetResolutionLevel(3, true);
        }

        if (QualitySettingHelper.TryLoadQualitySetting())
        {
            Log.Info("载入设置-画面");
        }
    }

    private static void InitTovuCoreModule()
    {
        Logger.SetDebugHandler(Log.Info);
        Logger.SetTraceHandler(Log.Info);
        Logger.SetWarnHandler(Log.Warning);
        Logger.SetErrorHandler(Log.Error);
        Logger.SetFatalHandler(_ => { });

        // Two records with one number would be told in the log.
        __ClassList.OnRuntimeInitialize();
    }

    private static void InitABConfigPath()
    {
        var manifest = AppConfig.Instance.ABPath;
        if (string.IsNullOrEmpty(manifest))
        {
            Log.Warning($"can't find manifest file[{manifest}]");
            manifest = "bundles/manifest";
        }

        // Written for Windows, or from the program's own folder, it still means a place among the player's files.
        manifest = string.Join('/', manifest.Split('/', '\\').Where(part => part is not ("" or "." or "..") && !part.EndsWith(':')));

        // Downloads belong to the player: the program's own folder may be closed to writing.
        // Each version has its own, or a new program would start with the bundles of the old one.
        var folder = Path.Combine(Folders.Data, Path.GetDirectoryName(manifest) ?? "", GameVersion.engineVersion);
        ABConfigPath.InitGlobalInstance(Platform, Path.GetFileNameWithoutExtension(manifest), folder);
        ABManager.InitGlobalInstance(ABConfigPath.Instance!, false);
        ABManager.Instance.SetUnloadInterval(UnloadInterval);

        if (string.IsNullOrWhiteSpace(AppConfig.Instance.UpdateABURL))
        {
            ABManager.Instance.loader.UseStreamingAssetsManifest();
        }

        // The start itself shows pictures.
        ABManager.Instance.TryUseStreamingAssetsManifest();
    }

    private static void InitSDK() => SDKImpl.InitInstance(OperatingSystem.IsAndroid() ? new SDKForAndroidMi() : new SDKForDesktop());
}
