/*
 * Reads scripts and config texts from disk at each call, each kind from its own configured folder;
 * a missing file gives null.
 */
namespace Cangming.Game.Client;

/// <summary>Loose files in the folders that the settings name.</summary>
public sealed class ConfigsFileProviderForPC : FileProvider
{
    public byte[]? TryGetHotFixScriptFileData(string fileName) =>
        Find(AppConfig.Instance.HotFixPath, fileName) is { } path ? File.ReadAllBytes(path) : null;

    public string? TryGetFileText(string fileName) =>
        Find(AppConfig.Instance.ConfigsPath, fileName) is { } path ? File.ReadAllText(path) : null;

    public string? GetJsonFile(string jsonFileName) => TryGetFileText(jsonFileName + ".json");

    private static string? Find(string? folder, string fileName)
    {
        var path = string.IsNullOrEmpty(folder) ? null : Path.Combine(Folders.InProgram(folder), fileName);
        // File.Exists is false for null, so an unset folder also ends as null.
        return File.Exists(path) ? path : null;
    }
}
