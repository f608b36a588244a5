using System.Text;

namespace Cangming.Engine.Bundles;

/// <summary>What the update service offers: the manifest's digest and the size of each file. And what the game can do without.</summary>
public sealed class ABFileSetting
{
    private const int LargestVersionFile = 16 << 20;

    private readonly Dictionary<string, int> fileSizeDic = [];
    private readonly HashSet<string> nonessential = [];

    public static ABFileSetting Instance => field ??= new ABFileSetting();

    public string ManifestFileMD5 { get; private set; } = "";

    /// <summary>The manifest's digest and the size of each file, by name. Throws when the version file can't be read.</summary>
    public static (string Digest, Dictionary<string, int> Sizes) ReadVersionData(byte[] bytes)
    {
        if (LZMAHelper.SizeOf(bytes) > LargestVersionFile)
        {
            throw new InvalidDataException("The version file is too large.");
        }

        using var reader = new BinaryReader(new MemoryStream(LZMAHelper.Decompress(bytes)), Encoding.UTF8);
        var digest = reader.ReadString();
        var sizes = new Dictionary<string, int>();
        while (reader.BaseStream.Position < reader.BaseStream.Length)
        {
            sizes[reader.ReadString()] = reader.ReadInt32();
        }

        return (digest, sizes);
    }

    /// <summary>Takes over a version file. Throws, and changes nothing, when it can't be read.</summary>
    public void LoadVersionData(byte[] bytes)
    {
        var (digest, sizes) = ReadVersionData(bytes);
        ManifestFileMD5 = digest;
        fileSizeDic.Clear();
        foreach (var (file, size) in sizes)
        {
            fileSizeDic[file] = size;
        }
    }

    /// <summary>One bundle name a line.</summary>
    public void LoadNonessentialConfig(string? text) =>
        nonessential.UnionWith((text ?? "").Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));

    public void ClearNonessentialConfig() => nonessential.Clear();

    /// <summary>0 when the version file does not list it.</summary>
    public int TryGetFileSize(string file) => fileSizeDic.GetValueOrDefault(file);

    public bool IsBasisBundle(string abName) => !nonessential.Contains(abName);
}
