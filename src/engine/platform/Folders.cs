namespace Cangming.Engine.Platform;

/// <summary>Where the game finds its own files and keeps the player's.</summary>
public static class Folders
{
    private const string Shipped = "ab";

    /// <summary>Holds what ships with the program; settings that name files mean files under it.</summary>
    public static string Program { get; set; } = FindProgram();

    /// <summary>Saves, settings, downloads and the log. Made when it is missing.</summary>
    public static string Data
    {
        get => field ??= TryCreate(Path.GetFullPath(FindData()));
        set => field = Directory.CreateDirectory(value).FullName;
    }

    /// <summary>Keeps data only as long as the process runs.</summary>
    public static void UseTemporaryData()
    {
        Data = Directory.CreateTempSubdirectory($"{Host.Name}-").FullName;
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Directory.Delete(Data, recursive: true);
    }

    /// <summary>Tries it: neither rights nor a full disk tell beforehand.</summary>
    public static bool CanWrite(string folder)
    {
        const int Little = 4096;
        try
        {
            using var file = new FileStream(
                Path.Combine(folder, Path.GetRandomFileName()), FileMode.CreateNew, FileAccess.Write, FileShare.None, bufferSize: 0, FileOptions.DeleteOnClose);
            file.Write(new byte[Little]);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"Nothing can be kept: {error.Message}");
            return false;
        }
    }

    /// <summary>The whole path of a file that is named relative to the program.</summary>
    public static string InProgram(string path) => Path.GetFullPath(path.Replace('\\', '/'), Program);

    /// <summary>Whether a name that came from outside names a file in the folder it is joined to, and no other.</summary>
    public static bool IsPlainFileName(string? name) =>
        !string.IsNullOrWhiteSpace(name) && name is not ("." or "..") && name.AsSpan().IndexOfAny("/\\:\0") < 0;

    // Without it nothing can be kept, but the game can be played.
    private static string TryCreate(string folder)
    {
        FrameClock.Guard(() => Directory.CreateDirectory(folder));
        return folder;
    }

    // Beside a packed program, or in the build's folder above a freshly built one.
    private static string FindProgram()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            foreach (var candidate in new[] { folder.FullName, Path.Combine(folder.FullName, "game") })
            {
                if (Directory.Exists(Path.Combine(candidate, Shipped)))
                {
                    return candidate;
                }
            }
        }

        return AppContext.BaseDirectory;
    }

    private static string FindData()
    {
        var chosen = Environment.GetEnvironmentVariable($"{Host.Name.ToUpperInvariant()}_DATA");
        if (!string.IsNullOrEmpty(chosen))
        {
            return chosen;
        }

        // It is made later, or not: creating it here would throw where the home is closed.
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return Path.Combine(home.Length > 0 ? home : AppContext.BaseDirectory, Host.Name);
    }
}
