namespace Cangming.Engine.Bundles;

/// <summary>Where bundles lie: those that ship with the program, and those that were downloaded since.</summary>
public sealed class ABConfigPath
{
    private ABConfigPath(string platformName, string manifestFileName, string savePath)
    {
        (PlatformName, ManifestFileName) = (platformName, manifestFileName);
        streamingPath = $"{Folders.Program}/ab/{platformName}";
        downloadPath = Folders.InProgram(savePath);
    }

    /// <summary>None until <see cref="InitGlobalInstance"/>.</summary>
    public static ABConfigPath? Instance { get; private set; }

    /// <summary>The manifest's name on the update service.</summary>
    public string ManifestFileName { get; }

    public string PlatformName { get; }

    public string streamingPath { get; }

    public string streamingManifestPath => $"{streamingPath}/{PlatformName}";

    public string streamingUIPath => streamingPath + "/ui";

    public string streamingUIManifestPath => $"{streamingUIPath}/{PlatformName}";

    public string downloadPath { get; }

    public string downloadManifestFilePath => $"{downloadPath}/{PlatformName}";

    public string downloadUIPath => downloadPath + "/ui";

    public string downloadUIManifestFilePath => $"{downloadUIPath}/{PlatformName}";

    /// <summary>Only the first call counts. A relative save path lies in the program's folder.</summary>
    public static void InitGlobalInstance(string platformName, string manifestFileName, string savePath) =>
        Instance ??= new ABConfigPath(platformName, manifestFileName, savePath);

    internal static void Reset(ABConfigPath? instance = null) => Instance = instance;
}
