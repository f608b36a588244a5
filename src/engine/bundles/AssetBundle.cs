using System.IO.Compression;

namespace Cangming.Engine.Bundles;

/// <summary>An open bundle: a zip file whose comment is the bundle's name. Any thread may take assets from it.</summary>
public sealed partial class AssetBundle : IDisposable
{
    /// <summary>Of all files in it together, once they are unpacked.</summary>
    private const long LargestBundle = 64 << 20;

    private readonly Lock gate = new();
    private readonly ZipArchive archive;
    private readonly Dictionary<string, ZipArchiveEntry> files;
    private readonly string? path;

    private AssetBundle(Stream stream, string? path = null)
    {
        this.path = path;
        archive = new ZipArchive(stream, ZipArchiveMode.Read);
        files = archive.Entries.ToDictionary(entry => entry.FullName, StringComparer.OrdinalIgnoreCase);
        if (archive.Entries.Sum(entry => entry.Length) > LargestBundle)
        {
            throw new InvalidDataException($"The bundle {Name} is too large.");
        }
    }

    public string Name => archive.Comment;

    /// <summary>Throws when the file is missing, cut short or no bundle.</summary>
    public static AssetBundle Open(string path)
    {
        // Else Windows would not let an update of the program rename a bundle that the first screen shows.
        var stream = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.Read | FileShare.Delete);
        try
        {
            return new AssetBundle(stream, path);
        }
        catch
        {
            stream.Dispose();
            throw;
        }
    }

    public static AssetBundle Open(byte[] bytes) => new(new MemoryStream(bytes));

    /// <summary>Throws when a picture would be too large to load. None is unpacked for that.</summary>
    public void CheckPictures()
    {
        lock (gate)
        {
            foreach (var sheet in files.Values.Where(entry => Path.GetExtension(entry.Name) == SheetExtension))
            {
                using var stream = sheet.Open();
                Texture.CheckSize(stream);
            }
        }
    }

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

            using var stream = entry.Open();
            var bytes = new byte[entry.Length];
            stream.ReadExactly(bytes);
            return bytes;
        }
    }
}
