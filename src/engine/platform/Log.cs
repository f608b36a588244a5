using System.Globalization;

namespace Cangming.Engine.Platform;

/// <summary>What the game says about itself. Any thread may write.</summary>
public static class Log
{
    private static readonly Lock gate = new();
    private static StreamWriter? file;

    /// <summary>Raised for every line, on the thread that wrote it.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    public static void Error(Exception error) => Error(error.ToString());

    /// <summary>Writes to the data folder from now on. The log of the run before is kept.</summary>
    public static void Open()
    {
        try
        {
            var path = Path.Combine(Folders.Data, "log.txt");
            if (File.Exists(path))
            {
                var old = Path.Combine(Folders.Data, "log.old.txt");
                SafeFile.Delete(old);
                File.Move(path, old);
            }

            file = new StreamWriter(path) { AutoFlush = true };
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Warning($"There is no log file: {error.Message}");
        }
    }

    /// <summary>Leaves the file to the next run.</summary>
    public static void Close()
    {
        lock (gate)
        {
            file?.Dispose();
            file = null;
        }
    }

    private static void Write(LogLevel level, string text)
    {
        lock (gate)
        {
            var line = string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:HH:mm:ss.fff} {level} {text}");
            try
            {
                file?.WriteLine(line);
            }
            catch (IOException)
            {
                // A full disk must not end the game.
                file = null;
            }

            if (level != LogLevel.Info)
            {
                Console.Error.WriteLine(line);
            }
        }

        Written?.Invoke(level, text);
    }
}
