/*
 * Serves scripts, tables and texts from the program's resources by turning file names into
 * resource paths.
 */
namespace Cangming.Game.Client;

/// <summary>Files that are built into the program.</summary>
public sealed class ConfigsFileProviderForResources : FileProvider
{
    /// <summary>
    /// Dots become underscores: "a.dll" is looked up as "hotCode/a_dll".
    /// </summary>
    public byte[]? TryGetHotFixScriptFileData(string fileName) => Resources.Bytes("hotCode/" + fileName.Replace('.', '_'));

    public string? TryGetFileText(string fileName) => Resources.Text("configs/" + Path.GetFileNameWithoutExtension(fileName));

    public string? GetJsonFile(string jsonFileName) => TryGetFileText(jsonFileName);
}
