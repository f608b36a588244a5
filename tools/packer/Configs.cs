/*
 * Mirrors three content folders, without their subfolders, into one flat folder and deletes what
 * has no source any more.
 */
namespace Cangming.Packer;

/// <summary>Tables and texts as the game reads them: all in one folder.</summary>
static class Configs
{
    public static void Write(Places places)
    {
        Directory.CreateDirectory(places.Configs);
        // A file name found in two of the folders throws here, before anything is deleted.
        var sources = new[] { "", "tables", "texts" }
            .SelectMany(folder => Directory.EnumerateFiles(Path.Combine(places.Content, folder)))
            .ToDictionary(file => Path.GetFileName(file));
        foreach (var old in Directory.EnumerateFiles(places.Configs).Where(file => !sources.ContainsKey(Path.GetFileName(file))))
        {
            File.Delete(old);
        }

        foreach (var (name, source) in sources)
        {
            File.Copy(source, Path.Combine(places.Configs, name), overwrite: true);
        }
    }
}
