using System.Reflection;
using Cangming.Engine.Bundles;

namespace Cangming.Game.Client;

/// <summary>Puts staged files in the place of the running program's: all of them, or none, even when it is killed halfway.</summary>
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

    /// <summary>The new program is in place, or on the way there, and has not shown yet that it runs.</summary>
    public bool IsUnproven => File.Exists(ReplacedList) && Staging is not null;

    /// <summary>The program's files are partly new ones: whoever put them there was killed.</summary>
    public bool IsHalfway => IsUnproven && NamesBelow(Staging!).Any();

    /// <summary>Names what was replaced: other files that end so are the player's.</summary>
    private string ReplacedList => Path.Combine(root, "replaced-files" + Old);

    /// <summary>Holds the new files until each has its place, and then stays, empty, until the new program runs.</summary>
    private string? Staging => Directory.EnumerateDirectories(root, EngineCodeFileUpdater.StagingPrefix + "*").FirstOrDefault();

    /// <summary>Throws when a new program could not be put in place, as far as that can be told before there is one.</summary>
    /// <param name="fetched">Bytes of its package that are here already.</param>
    public void ExpectPlace(long fetched)
    {
        foreach (var folder in new[] { AppContext.BaseDirectory, ABConfigPath.Instance!.streamingPath, Folders.InProgram(AppConfig.Instance.ConfigsPath ?? "") })
        {
            ExpectNoLink(folder);
        }

        // It takes about as much as this one, and its package no more than that.
        var needed = 2 * NamesBelow(root).Sum(name => new FileInfo(Path.Combine(root, name)).Length) - fetched;
        foreach (var folder in new[] { root, Folders.Data })
        {
            if (FreeBytes(folder) < needed)
            {
                throw new IOException($"“{folder}”所在的磁盘要空出 {needed >> 20} MB。");
            }
        }
    }

    /// <summary>Throws when it fails, after putting the old files back.</summary>
    public void Install(string staging)
    {
        // What is added comes first: the program does not start while a file that it counts on is missing.
        var names = NamesBelow(staging).OrderBy(name => File.Exists(Path.Combine(root, name))).ThenBy(name => name, StringComparer.Ordinal).ToList();
        SafeFile.Write(ReplacedList, string.Join('\n', names));
        Resume();
    }

    /// <summary>Goes on where the installation stands. Throws as <see cref="Install"/> does.</summary>
    public void Resume()
    {
        // Held, so that no other copy of the program does the same meanwhile.
        var list = new StreamReader(new FileStream(ReplacedList, FileMode.Open, FileAccess.ReadWrite, FileShare.None));
        try
        {
            using (list)
            {
                LoadWholeProgram();
                foreach (var (target, source) in PlacesOf(list.ReadToEnd(), Staging!).Where(it => File.Exists(it.Source)))
                {
                    Replace(source, target);
                }
            }
        }
        catch
        {
            PutBack();
            throw;
        }
    }

    /// <summary>Makes the program what it was before the installation.</summary>
    public void PutBack()
    {
        var staging = Staging!;
        foreach (var (target, source) in PlacesOf(File.ReadAllText(ReplacedList), staging))
        {
            FrameClock.Guard(() =>
            {
                // Moved, since the new file may be in use as well.
                if (!File.Exists(source) && File.Exists(target))
                {
                    Directory.CreateDirectory(Path.GetDirectoryName(source)!);
                    File.Move(target, source);
                }

                if (!File.Exists(target) && File.Exists(target + Old))
                {
                    File.Move(target + Old, target);
                }
            });
        }

        File.Delete(ReplacedList);
        FrameClock.Guard(RemoveStaging);
    }

    /// <summary>The program that was put in place runs.</summary>
    public void Accept()
    {
        if (IsUnproven && !IsHalfway)
        {
            RemoveStaging();
        }
    }

    /// <summary>
    /// Once the new program has started, the old one is of no more use. Neither is what a run left that was killed while
    /// it fetched a program.
    /// </summary>
    public void RemoveOldFiles()
    {
        if (IsUnproven)
        {
            return;
        }

        if (File.Exists(ReplacedList))
        {
            foreach (var (path, _) in PlacesOf(File.ReadAllText(ReplacedList), root))
            {
                if (File.Exists(path) && File.Exists(path + Old))
                {
                    File.Delete(path + Old);
                }
            }

            File.Delete(ReplacedList);
        }

        RemoveStaging();
    }

    private void RemoveStaging()
    {
        foreach (var folder in Directory.GetDirectories(root, EngineCodeFileUpdater.StagingPrefix + "*"))
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static long FreeBytes(string folder)
    {
        try
        {
            // Another machine's drive may keep its size to itself.
            var drive = new DriveInfo(folder);
            return drive.TotalSize > 0 ? drive.AvailableFreeSpace : long.MaxValue;
        }
        catch (ArgumentException)
        {
            // A folder on another machine need not lie on a drive.
            return long.MaxValue;
        }
    }

    private static IEnumerable<string> NamesBelow(string folder) =>
        Directory.EnumerateFiles(folder, "*", withoutLinks).Select(file => Path.GetRelativePath(folder, file));

    private IEnumerable<(string Target, string Source)> PlacesOf(string list, string staging)
    {
        var names = list.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Distinct(StringComparer.OrdinalIgnoreCase).ToList();
        return EngineCodeNames.ToPaths(root, names).Zip(EngineCodeNames.ToPaths(staging, names));
    }

    /// <summary>Nothing may be put in a place that only a link leads to.</summary>
    private void ExpectNoLink(string place)
    {
        for (var path = Path.TrimEndingDirectorySeparator(Path.GetFullPath(place)); path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal); path = Path.GetDirectoryName(path)!)
        {
            if (new FileInfo(path).LinkTarget is not null)
            {
                throw new IOException($"“{path}”是一个链接。");
            }
        }
    }

    private void Replace(string source, string target)
    {
        Log.Error($"UpdateFile {source}->{target}");
        ExpectNoLink(target);
        if (!File.Exists(target))
        {
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            File.Move(source, target);
        }
        else if (OperatingSystem.IsWindows())
        {
            File.Move(target, target + Old, overwrite: true);
            File.Move(source, target);
        }
        else
        {
            // A package knows no modes, and a program must stay one.
            File.SetUnixFileMode(source, File.GetUnixFileMode(target));

            // In one step: there is no moment without the file.
            File.Replace(source, target, target + Old);
        }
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
