using System.Collections.Concurrent;
using System.Text;
using System.Text.Json.Nodes;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;
using Cangming.Game.Tests.Bundles;
using Cangming.Packer;

namespace Cangming.Game.Tests.Startup;

/// <summary>Serves the shipped game again, with the number of an edition in its texts and in one of its bundles.</summary>
internal sealed class UpdateService : IDisposable
{
    public const string Bundle = "ui/appgui";

    public static readonly string Config = $"/vrel/{GameVersion.engineVersion}/config";

    private static readonly string bundles = $"/vrel/{GameVersion.engineVersion}/ab/windows/";
    private static readonly ConcurrentDictionary<string, byte[]> compressed = [];

    private readonly string shipped;

    public UpdateService(string shipped)
    {
        this.shipped = shipped;
        Server = new SmallServer(path => Page ?? Files.GetValueOrDefault(path));
    }

    public SmallServer Server { get; }

    public string Url => Server.Url + "/";

    public ConcurrentDictionary<string, byte[]> Files { get; } = new() { ["/"] = """{"servs":[]}"""u8.ToArray() };

    /// <summary>Answers everything.</summary>
    public byte[]? Page { get; set; }

    /// <summary>Has the manifest name the shipped file of another bundle for that of the edition.</summary>
    public string? MixedUpWith { get; set; }

    /// <summary>Makes the edition's own bundle larger.</summary>
    public byte[] Ballast { get; set; } = [];

    /// <summary>The file of the edition's own bundle.</summary>
    public string BundleFile { get; private set; } = "";

    /// <summary>Offers tables and bundles. The texts take the place of the shipped files of their names.</summary>
    public void Publish(string edition, params (string Name, string Text)[] texts)
    {
        var files = Directory.GetFiles(Path.Combine(shipped, "configs")).AsParallel().ToDictionary(
            file => Path.GetFileName(file), file => compressed.GetOrAdd(file, path => Package.Compress(File.ReadAllBytes(path))));
        var allTexts = File.ReadAllText(Path.Combine(shipped, "configs/textConfig.txt")) + $"\nEdition:{edition}\nOnlyIn{edition}:yes";
        foreach (var (name, text) in texts.Append(("textConfig.txt", allTexts)))
        {
            files[name] = Package.Compress(Encoding.UTF8.GetBytes(text));
        }

        Offer(Config, Package.OfCompressed([.. files.Select(file => (file.Key, file.Value))]));
        PublishBundles(edition, null);
    }

    /// <summary>A shipped table without its first rows.</summary>
    public (string Name, string Text) Shorten(string table, int rows)
    {
        var json = JsonNode.Parse(File.ReadAllText(Path.Combine(shipped, "configs", table + ".json")))!;
        json["data"]!.AsArray().RemoveRange(0, rows);
        return (table + ".json", json.ToJsonString());
    }

    public void Offer(string path, byte[] package) =>
        (Files[path + ".bin"], Files[path + ".md5"]) = (package, Encoding.UTF8.GetBytes(Package.DigestOf(package).ToUpperInvariant() + "\n"));

    /// <summary>The manifest that it offers.</summary>
    public byte[] Manifest => Files[bundles + "windows"];

    public void Dispose() => Server.Dispose();

    /// <summary>Offers bundles, and of them only those that the list names.</summary>
    public void PublishBundles(string edition, params string[]? only)
    {
        var folder = Path.Combine(shipped, "ab/windows");
        var loader = new ABLoader("", "", folder, Path.Combine(folder, "windows"));
        loader.UseStreamingAssetsManifest();
        var bundle = TestBundles.Pack(Bundle, [("AppGUI.class", Encoding.UTF8.GetBytes(typeof(Game.UI.AppGUI).FullName!)), ("edition.txt", Encoding.UTF8.GetBytes(edition)), ("ballast", Ballast)]);
        BundleFile = Package.DigestOf(bundle);
        loader.manifest!.Bundles[Bundle] = loader.manifest.Bundles[Bundle] with { Hash = MixedUpWith is null ? BundleFile : loader.manifest.Bundles[MixedUpWith].Hash };
        foreach (var name in only is null ? [] : loader.manifest.Bundles.Keys.Except(only).ToList())
        {
            loader.manifest.Bundles.Remove(name);
        }

        var manifest = TestBundles.Pack("", [("AssetBundleManifest.json", loader.manifest.Write())]);

        using var version = new MemoryStream();
        using var writer = new BinaryWriter(version);
        writer.Write(Package.DigestOf(manifest));
        writer.Write(BundleFile);
        writer.Write(bundle.Length);
        (Files[bundles + BundleFile], Files[bundles + "windows"], Files[bundles + "ver"]) = (bundle, manifest, Package.Compress(version.ToArray()));
    }
}
