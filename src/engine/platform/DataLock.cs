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
            held = new FileStream(Path.Combine(Folders.Data, "lock"), FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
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

    // ERROR_SHARING_VIOLATION, or EWOULDBLOCK.
    private static bool IsTaken(IOException error) =>
        error.HResult == (OperatingSystem.IsWindows() ? unchecked((int)0x80070020) : OperatingSystem.IsLinux() ? 11 : 35);
}
