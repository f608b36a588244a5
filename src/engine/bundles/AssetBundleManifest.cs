using System.Text.Json;
using System.Text.Json.Serialization;

namespace Cangming.Engine.Bundles;

/// <summary>Lists all bundles, with the digest that names the file of each and everything it depends on.</summary>
public sealed record AssetBundleManifest(Dictionary<string, AssetBundleManifest.Entry> Bundles)
{
    public IEnumerable<string> GetAllAssetBundles() => Bundles.Keys;

    public string GetAssetBundleHash(string name) => Bundles[name].Hash;

    public static AssetBundleManifest Read(ReadOnlySpan<byte> json) =>
        JsonSerializer.Deserialize(json, ManifestJson.Default.AssetBundleManifest)!;

    public byte[] Write() => JsonSerializer.SerializeToUtf8Bytes(this, ManifestJson.Default.AssetBundleManifest);

    public sealed record Entry(string Hash, string[]? Dependencies = null);
}

[JsonSerializable(typeof(AssetBundleManifest))]
[JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull)]
internal sealed partial class ManifestJson : JsonSerializerContext;
