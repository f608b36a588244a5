using System.Text.RegularExpressions;

namespace Cangming.Game.Client;

/// <summary>The names in a program's package come from the network, and must mean the same harmless file on every system.</summary>
public static partial class EngineCodeNames
{
    /// <summary>The place of each name below the folder. Throws when any one of them is not fit.</summary>
    public static List<string> ToPaths(string folder, IEnumerable<string> names)
    {
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        var seen = new HashSet<string>(StringComparer.OrdinalIgnoreCase);
        var paths = new List<string>();
        foreach (var name in names.Select(it => it.Replace('\\', '/')))
        {
            if (!name.Split('/').All(IsFit) || !seen.Add(name)
                || Path.GetFullPath(name, root) is var path && !path.StartsWith(root, StringComparison.Ordinal))
            {
                throw new InvalidDataException($"更新包里有不该有的文件名“{name}”。");
            }

            paths.Add(path);
        }

        return paths;
    }

    // Windows drops a point or a blank at the end.
    private static bool IsFit(string part) => Folders.IsPlainFileName(part) && part[^1] is not ('.' or ' ')
        && !part.EndsWith(EngineCodeInstaller.Old, StringComparison.OrdinalIgnoreCase) && !Device().IsMatch(part);

    [GeneratedRegex(@"\A(CON|PRN|AUX|NUL|CONIN\$|CONOUT\$|(COM|LPT)[0-9¹²³]) *(\.|\z)", RegexOptions.IgnoreCase)]
    private static partial Regex Device();
}
