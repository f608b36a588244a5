using System.IO.Compression;

namespace Cangming.Engine.Bundles;

/// <summary>An open bundle: a zip file whose comment is the bundle's name. Any thread may take assets from it.</summary>
public sealed partial class AssetBundle : IDisposable
{
    private const int LargestFile = 256 << 20;

    private readonly Lock gate = new();
    private readonly ZipArchive archive;
    private readonly Dictionary<string, ZipArchiveEntry> files;

    private AssetBundle(Stream stream)
    {
        archive = new ZipArchive(stream, ZipArchiveMode.Read);
        files = archive.Entries.ToDictionary(entry => entry.FullName, StringComparer.OrdinalIgnoreCase);
    }

    public string Name => archive.Comment;

    /// <summary>Throws when the file is missing, cut short or no bundle.</summary>
    public static AssetBundle Open(string path)
    {
        // Else Windows would not let an update of the program rename a bundle that the first screen shows.
        var stream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        try
        {
            return new AssetBundle(stream);
        }
        catch
        {
            stream.Dispose();
            throw;
        }
    }

    public static AssetBundle Open(byte[] bytes) => new(new MemoryStream(bytes));

    public void Dispose()
    {
        lock (gate)
        {
            archive.Dispose();
        }
    }

    private byte[]? Read(string file)
    {
        lock (gate)
        {
            if (!files.TryGetValue(file, out var entry))
            {
                return null;
            }

            if (entry.Length > LargestFile)
            {
                throw new InvalidDataException($"{file} is too large.");
            }

            using var stream = entry.Open();
            var bytes = new byte[entry.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }
}
