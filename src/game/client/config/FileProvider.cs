namespace Cangming.Game.Client;

/// <summary>Where tables, texts and scripts come from.</summary>
public interface FileProvider : JsonFileProvider
{
    byte[]? TryGetHotFixScriptFileData(string fileName);
}
