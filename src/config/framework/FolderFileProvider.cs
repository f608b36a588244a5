namespace Cangming.Config;

/// <summary>The files of the game's content folder, or of one folder that holds them all.</summary>
public sealed class FolderFileProvider : JsonFileProvider
{
    private readonly string[] folders;

    public FolderFileProvider(string root)
    {
        // Missing files are no error, so a wrong folder would make a game without content.
        if (!Directory.Exists(root))
        {
            throw new DirectoryNotFoundException($"The content folder {Path.GetFullPath(root)} does not exist.");
        }

        folders = [root, Path.Combine(root, "tables"), Path.Combine(root, "texts")];
    }

    public string? GetJsonFile(string jsonFileName) => TryGetFileText(jsonFileName + ".json");

    public string? TryGetFileText(string fileName) =>
        folders.Select(folder => Path.Combine(folder, fileName)).FirstOrDefault(File.Exists) is { } path
            ? File.ReadAllText(path)
            : null;
}
