/*
 * Finds the game's root once and derives the painter's folders from it; LastChange gives the times
 * by which Studio judges what is stale.
 */
namespace Cangming.Painter.Gallery;

public static class Folders
{
    /// <summary>
    /// Must stay above Art and Content: static fields are set in the order they are written.
    /// </summary>
    public static readonly string Root = FindRoot();
    public static readonly string Art = Path.Combine(Root, "artifacts", "art");
    public static readonly string Content = Path.Combine(Root, "content");

    /// <summary>When a file, or the newest below a folder, was last written.</summary>
    public static DateTime LastChange(string path) => Directory.Exists(path)
        ? Directory.EnumerateFiles(path, "*", SearchOption.AllDirectories).Select(File.GetLastWriteTimeUtc).DefaultIfEmpty().Max()
        : File.Exists(path) ? File.GetLastWriteTimeUtc(path) : throw new FileNotFoundException($"{path} is missing.");

    private static string FindRoot()
    {
        // Climbs from the program's folder until the solution file is found; above the drive's
        // root the parent is null.
        for (var folder = AppContext.BaseDirectory; folder is not null; folder = Path.GetDirectoryName(folder))
        {
            if (File.Exists(Path.Combine(folder, "Cangming.slnx")))
            {
                return folder;
            }
        }

        throw new DirectoryNotFoundException("The painter must lie in the game's own folder.");
    }
}
