/*
 * Serves scripts and texts by name from one package, unpacking anew at each call; an unknown name
 * gives null.
 */
namespace Cangming.Game.Client;

/// <summary>The files of one package.</summary>
public sealed class ConfigsFileProviderForBin(ConfigFileUnpack impl) : FileProvider
{
    public byte[]? TryGetHotFixScriptFileData(string fileName) => impl.TryGetFileBytes(fileName);

    public string? TryGetFileText(string fileName) => impl.TryGetFileText(fileName);

    public string? GetJsonFile(string jsonFileName) => TryGetFileText(jsonFileName + ".json");
}
