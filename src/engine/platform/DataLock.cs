namespace Cangming.Engine.Platform;

/// <summary>Keeps a second copy of the program out of the data folder. The system lets go of it when the process ends.</summary>
public static class DataLock
{
    private static FileStream? held;

    /// <summary>False only when another copy has the folder. One that can't be written needs no guard.</summary>
    public static bool TryTake()
    {
        try
        {
            held = Open(Path.Combine(Folders.Data, "lock"));
        }
        catch (IOException error) when (IsTaken(error))
        {
            return false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"There is no lock file: {error.Message}");
        }

        return true;
    }

    public static void Release()
    {
        held?.Dispose();
        held = null;
    }

    private static FileStream Open(string path)
    {
        try
        {
            // On another machine's drive Linux locks only what is open for writing.
            return new FileStream(path, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (UnauthorizedAccessException)
        {
            return new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.None);
        }
    }

    // ERROR_SHARING_VIOLATION, or EWOULDBLOCK.
    private static bool IsTaken(IOException error) =>
        error.HResult == (OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsLinux() ? 11 : 35);
}
