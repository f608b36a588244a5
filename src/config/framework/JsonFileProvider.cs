namespace Cangming.Config;

/// <summary>Where the tables get their files' texts from.</summary>
public interface JsonFileProvider
{
    /// <summary>The whole text of the named file, without extension; null when there is none.</summary>
    string? GetJsonFile(string jsonFileName);

    /// <summary>The whole text of the named file, extension and all; null when there is none.</summary>
    string? TryGetFileText(string fileName) => null;
}
