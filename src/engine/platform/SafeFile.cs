using System.Text;

namespace Cangming.Engine.Platform;

/// <summary>Writes files that are whole at any moment: the old one stays until the new one is on the disk.</summary>
public static class SafeFile
{
    private const int MostTries = 4;    // the window waits

    public static void Write(string path, string text) => Write(path, Encoding.UTF8.GetBytes(text));

    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        var temporary = path + ".tmp";
        try
        {
            using (var stream = new FileStream(temporary, FileMode.Create, FileAccess.Write))
            {
                stream.Write(bytes);
                stream.Flush(flushToDisk: true);
            }

            Unmark(path);
            NewFile.Settle(() => File.Move(temporary, path, overwrite: true), MostTries);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // What is left over only keeps a full disk full.
            Delete(temporary);
            throw;
        }
    }

    /// <summary>Deletes the file if it is there. Failing is logged, not thrown.</summary>
    public static void Delete(string path)
    {
        try
        {
            Unmark(path);
            File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error(error);
        }
    }

    /// <summary>Windows neither replaces nor deletes what is marked read-only, as all is that comes from a disc.</summary>
    private static void Unmark(string path)
    {
        if (OperatingSystem.IsWindows() && File.Exists(path))
        {
            File.SetAttributes(path, FileAttributes.Normal);
        }
    }
}
