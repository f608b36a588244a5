using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Engine.UIKit;
using Cangming.Packer;

namespace Cangming.Game.Tests.Bundles;

/// <summary>A small game's bundles in a folder of their own, and a manager over them.</summary>
internal sealed class TestBundles : IDisposable
{
    private readonly string programBefore = Folders.Program;
    private readonly Dictionary<string, AssetBundleManifest.Entry> entries = [];

    public TestBundles()
    {
        Directory.CreateDirectory(Shipped);
        Directory.CreateDirectory(Downloads);
        Folders.Program = Root;
        Reset();
    }

    public string Root { get; } = Directory.CreateTempSubdirectory().FullName;

    public string Shipped => Path.Combine(Root, "ab/windows");

    public string Downloads => Path.Combine(Root, "bundles");

    /// <summary>Every file that the update service offers, by name.</summary>
    public Dictionary<string, byte[]> Service { get; } = [];

    /// <summary>Adds a bundle with these files. Gives its file's name.</summary>
    public string Add(string name, string[]? dependencies = null, params (string File, string Text)[] files) =>
        Add(name, dependencies, files.Select(file => (file.File, Encoding.UTF8.GetBytes(file.Text))));

    /// <summary>Adds a bundle with an atlas of small pictures, one of each colour.</summary>
    public void AddPictures(string name, string atlas, params (string Name, Color Colour)[] pictures)
    {
        const int Size = 8;
        var sheet = new MemoryStream();
        TestPictures.Columns(Size * pictures.Length, Size, [.. pictures.Select(picture => picture.Colour)]).Texture.For(1).Bitmap
            .Save(sheet, new PngBitmapEncoderOptions());
        var places = pictures.Select((picture, i) => (picture.Name, Place: new AtlasFile.Place(i * Size, 0, Size, Size, Size, Size, 0, 0)));
        Add(name, null, [(atlas + ".atlas", new AtlasFile(2, places.ToDictionary()).Write()), (atlas + ".sheet", sheet.ToArray())]);
    }

    public string Add(string name, string[]? dependencies, IEnumerable<(string File, byte[] Bytes)> files)
    {
        var bytes = Pack(name, files);
        var hash = Convert.ToHexStringLower(MD5.HashData(bytes));
        entries[name] = new AssetBundleManifest.Entry(hash, dependencies);
        Service[hash] = bytes;
        return hash;
    }

    /// <summary>Has each of two bundles named with the file of the other from now on.</summary>
    public void Mix(string one, string other) => (entries[one], entries[other]) = (entries[other], entries[one]);

    /// <summary>Ships everything added so far, and puts it in force.</summary>
    public ABManager Ship()
    {
        foreach (var (file, bytes) in Service)
        {
            File.WriteAllBytes(Path.Combine(Shipped, file), bytes);
        }

        File.WriteAllBytes(Path.Combine(Shipped, "windows"), Manifest());
        Start();
        ABManager.Instance.TryUseStreamingAssetsManifest();
        return ABManager.Instance;
    }

    /// <summary>Offers everything added so far on the update service, as of now.</summary>
    public void Publish()
    {
        var manifest = Manifest();
        using var content = new MemoryStream();
        using (var writer = new BinaryWriter(content, Encoding.UTF8, leaveOpen: true))
        {
            writer.Write(Convert.ToHexStringLower(MD5.HashData(manifest)));
            foreach (var (file, bytes) in Service.Where(file => file.Key.Length == 32))
            {
                writer.Write(file);
                writer.Write(bytes.Length);
            }
        }

        Service["manifest"] = manifest;
        Service["ver"] = Package.Compress(content.ToArray());
    }

    /// <summary>As if the game had just been started.</summary>
    public void Start()
    {
        Reset();
        ABConfigPath.InitGlobalInstance("windows", "manifest", "bundles");
        ABManager.InitGlobalInstance(ABConfigPath.Instance!, false);
    }

    public void Dispose()
    {
        Reset();
        Folders.Program = programBefore;
        Directory.Delete(Root, recursive: true);
    }

    public static void Reset()
    {
        ABBackgroundUpdater.Reset();
        ABManager.Reset();
        ABObjectPool.Reset();
        ABConfigPath.Reset();
        SpriteAtlasMgr.Reset();
    }

    public static byte[] Pack(string name, IEnumerable<(string File, byte[] Bytes)> files)
    {
        using var stream = new MemoryStream();
        using (var archive = new ZipArchive(stream, ZipArchiveMode.Create, leaveOpen: true))
        {
            archive.Comment = name;
            foreach (var (file, bytes) in files)
            {
                using var entry = archive.CreateEntry(file).Open();
                entry.Write(bytes);
            }
        }

        return stream.ToArray();
    }

    private byte[] Manifest() => Pack("", [("AssetBundleManifest.json", new AssetBundleManifest(entries).Write())]);
}
