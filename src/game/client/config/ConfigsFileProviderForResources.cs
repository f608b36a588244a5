namespace Cangming.Game.Client;

/// <summary>Files that are built into the program.</summary>
public sealed class ConfigsFileProviderForResources : FileProvider
{
    public byte[]? TryGetHotFixScriptFileData(string fileName) =>
        Resources.Text("hotCode/" + fileName.Replace('.', '_')) is { } text ? System.Text.Encoding.UTF8.GetBytes(text) : null;

    public string? TryGetFileText(string fileName) => Resources.Text("configs/" + Path.GetFileNameWithoutExtension(fileName));

    public string? GetJsonFile(string jsonFileName) => TryGetFileText(jsonFileName);
}
