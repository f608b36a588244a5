using System.Reflection;

namespace Cangming.Game.Client;

/// <summary>Puts staged files in the place of the running program's: all of them, or none.</summary>
public sealed class EngineCodeInstaller(string programFolder)
{
    /// <summary>A file in use can be renamed, though not deleted.</summary>
    public const string Old = ".old";

    private static readonly EnumerationOptions withoutLinks = new()
    {
        RecurseSubdirectories = true,
        IgnoreInaccessible = false,
        AttributesToSkip = FileAttributes.ReparsePoint,
    };

    private readonly string root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(programFolder));

    /// <summary>Names what was replaced: other files that end so are the player's.</summary>
    private string ReplacedList => Path.Combine(root, "replaced-files" + Old);

    /// <summary>Throws when it fails, after putting the old files back.</summary>
    public void Install(string staging)
    {
        var names = Directory.EnumerateFiles(staging, "*", withoutLinks)
            .Select(file => Path.GetRelativePath(staging, file)).Order(StringComparer.Ordinal).ToList();
        LoadWholeProgram();
        File.AppendAllLines(ReplacedList, names);
        var undo = new Stack<Action>();
        try
        {
            foreach (var name in names)
            {
                Replace(Path.Combine(staging, name), Path.Combine(root, name), undo);
            }
        }
        catch
        {
            while (undo.TryPop(out var step))
            {
                FrameClock.Guard(step);
            }

            throw;
        }

        FrameClock.Guard(() => Directory.Delete(staging, recursive: true));
    }

    /// <summary>Once the new program has started, the old one is of no more use.</summary>
    public void RemoveOldFiles()
    {
        if (!File.Exists(ReplacedList))
        {
            return;
        }

        foreach (var path in EngineCodeNames.ToPaths(root, File.ReadAllLines(ReplacedList).Distinct(StringComparer.OrdinalIgnoreCase)))
        {
            if (File.Exists(path) && File.Exists(path + Old))
            {
                File.Delete(path + Old);
            }
        }

        File.Delete(ReplacedList);
    }

    private void Replace(string source, string target, Stack<Action> undo)
    {
        Log.Error($"UpdateFile {source}->{target}");
        for (var path = target; path.Length > root.Length; path = Path.GetDirectoryName(path)!)
        {
            if (new FileInfo(path).LinkTarget is not null)
            {
                throw new IOException($"“{path}”是一个链接。");
            }
        }

        if (File.Exists(target))
        {
            // A package knows no modes, and a program must stay one.
            if (!OperatingSystem.IsWindows())
            {
                File.SetUnixFileMode(source, File.GetUnixFileMode(target));
            }

            File.Move(target, target + Old, overwrite: true);
            undo.Push(() => File.Move(target + Old, target));
        }

        Directory.CreateDirectory(Path.GetDirectoryName(target)!);
        File.Move(source, target);
        undo.Push(() => File.Delete(target));
    }

    /// <summary>Code is read when it is first needed. Until the restart that must not be the new version's.</summary>
    private void LoadWholeProgram()
    {
        var files = (AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES") as string ?? "").Split(Path.PathSeparator);
        foreach (var file in files.Where(file => file.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal)))
        {
            FrameClock.Guard(() => Assembly.Load(Path.GetFileNameWithoutExtension(file)));
        }
    }
}
