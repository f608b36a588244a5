namespace Cangming.Checker;

/// <summary>The files that the checker reads, by their path below the content folder.</summary>
static class ContentFiles
{
    private static readonly string[] folders = ["tables", "texts", "islands", "audio"];

    public static Dictionary<string, byte[]> Read(string root) =>
        folders.Select(folder => Path.Combine(root, folder))
            .Where(Directory.Exists)
            .SelectMany(folder => Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
            .Concat(Directory.EnumerateFiles(root, "*.json"))
            .ToDictionary(file => Path.GetRelativePath(root, file).Replace('\\', '/'), File.ReadAllBytes);
}
