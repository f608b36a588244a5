using Avalonia.Platform;

namespace Cangming.Engine.Platform;

/// <summary>Files built into the program, there before any is read from the disk. A name is a path without its extension.</summary>
public static class Resources
{
    private const string Folder = "/resources/";

    /// <summary>Null when there is none.</summary>
    public static string? Text(string name)
    {
        using var reader = Open(name) is { } stream ? new StreamReader(stream) : null;
        return reader?.ReadToEnd();
    }

    /// <inheritdoc cref="Text"/>
    public static byte[]? Bytes(string name)
    {
        using var stream = Open(name);
        if (stream is null)
        {
            return null;
        }

        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    private static Stream? Open(string name)
    {
        var found = AssetLoader.GetAssets(new Uri($"avares://{Host.Assembly.GetName().Name}{Folder}"), null)
            .FirstOrDefault(uri => Path.ChangeExtension(Uri.UnescapeDataString(uri.AbsolutePath), null) == Folder + name);
        return found is null ? null : AssetLoader.Open(found);
    }
}
