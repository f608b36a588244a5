using System.Text.RegularExpressions;

namespace Cangming.Packer;

/// <summary>The painted pictures that are there.</summary>
static partial class Painted
{
    /// <summary>By path below the folder, without what follows the first dot: a frame's border and the extension.</summary>
    public static Dictionary<string, SpriteSource> Find(string folder)
    {
        var found = new Dictionary<string, SpriteSource>();
        if (Directory.Exists(folder))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*.png", SearchOption.AllDirectories))
            {
                var name = FileName.Match(Path.GetRelativePath(folder, file).Replace('\\', '/'));
                if (name.Success)
                {
                    var border = name.Groups["border"];
                    found[name.Groups["name"].Value] = new SpriteSource("", file, border.Success ? int.Parse(border.Value) : 0);
                }
            }
        }

        return found;
    }

    [GeneratedRegex(@"^(?<name>[^.]+)(\.(?<border>\d+))?\.png$")]
    private static partial Regex FileName { get; }
}
