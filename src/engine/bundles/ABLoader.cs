namespace Cangming.Engine.Bundles;

/// <summary>The manifest in force, the bundles that are open, and those on their way.</summary>
public sealed partial class ABLoader
{
    /// <summary>Bundles of this level, and what they depend on, are never released.</summary>
    private const int HighestReleasedLevel = 4;

    private readonly string downloadPath;
    private readonly string streamingPath;
    private readonly AssetBundleManifest? streamingAssetsManifest;
    private readonly HashSet<string> streamingABFiles = [];
    private readonly Dictionary<string, string> abHashDic = [];
    private readonly Dictionary<string, string[]> abDepsDic = [];
    private readonly HashSet<string> abGlobalReference = [];

    public ABLoader(string downloadPath, string downloadManifestFilePath, string streamingPath, string streamingManifestPath)
    {
        (this.downloadPath, this.streamingPath) = (downloadPath, streamingPath);
        if (File.Exists(streamingManifestPath))
        {
            streamingAssetsManifest = LoadAssetBundleManifestFromFile(streamingManifestPath);
        }

        if (streamingAssetsManifest is { } shipped)
        {
            streamingABFiles.UnionWith(shipped.GetAllAssetBundles().Select(shipped.GetAssetBundleHash));
        }

        if (File.Exists(downloadManifestFilePath))
        {
            SetManifest(LoadAssetBundleManifestFromFile(downloadManifestFilePath));
        }
    }

    public AssetBundleManifest? manifest { get; private set; }

    /// <summary>6 for the folder "global", the number behind "d_" for folders that begin so, else 0.</summary>
    public static int GetCacheLevel(string name)
    {
        if (name.StartsWith("global/") || name.StartsWith("abfixed/global"))
        {
            return 6;
        }

        var slash = name.IndexOf('/');
        return name.StartsWith("d_") && slash > 0 && int.TryParse(name.AsSpan(2, slash - 2), out var level) ? level : 0;
    }

    public bool IsABExist(string name) => abHashDic.ContainsKey(name);

    public bool IsABFileExist(string name) => abHashDic.TryGetValue(name, out var file)
        && (streamingABFiles.Contains(file) || File.Exists(Path.Combine(downloadPath, file)));

    public string? GetABFileName(string name) => abHashDic.GetValueOrDefault(name);

    public string? GetABFilePath(string name) =>
        uselessDownloads.Contains(name) ? Path.Combine(streamingPath, streamingAssetsManifest!.GetAssetBundleHash(name))
        : GetABFileName(name) is { } file ? Path.Combine(streamingABFiles.Contains(file) ? streamingPath : downloadPath, file)
        : null;

    public string[] GetDependencies(string name) => abDepsDic.GetValueOrDefault(name, []);

    /// <summary>The bundles that have no file here, by name.</summary>
    public List<string> GetMissingFileABList() => [.. abHashDic.Keys.Where(name => !IsABFileExist(name)).Order(StringComparer.Ordinal)];

    /// <summary>Puts the manifest in force that a downloaded file holds. Throws when it holds none.</summary>
    public void ReloadManifest(byte[] bytes)
    {
        using var bundle = AssetBundle.Open(bytes);
        SetManifest(ReadManifest(bundle));
    }

    /// <summary>Puts the shipped manifest in force unless there is one.</summary>
    public void TryUseStreamingAssetsManifest()
    {
        if (manifest is null)
        {
            SetManifest(streamingAssetsManifest);
        }
    }

    /// <summary>
    /// Puts a manifest in force; null for none. What it does not list is as it ships: the program counts on it. Bundles
    /// that are open stay so.
    /// </summary>
    public void SetManifest(AssetBundleManifest? value)
    {
        manifest = value;
        abHashDic.Clear();
        abDepsDic.Clear();
        abGlobalReference.Clear();
        uselessDownloads.Clear();
        foreach (var (name, entry) in value is null ? [] : value.Bundles.UnionBy(streamingAssetsManifest?.Bundles ?? [], it => it.Key))
        {
            abHashDic[name] = entry.Hash;
            abDepsDic[name] = entry.Dependencies ?? [];
            if (GetCacheLevel(name) > HighestReleasedLevel)
            {
                abGlobalReference.Add(name);
                abGlobalReference.UnionWith(abDepsDic[name]);
            }
        }
    }

    /// <summary>Whether every file that ships is there in its full length. Reading them all would take too long. Any thread may ask.</summary>
    public bool AreShippedFilesWhole()
    {
        try
        {
            var sizes = ABFileSetting.ReadVersionData(File.ReadAllBytes(Path.Combine(streamingPath, "ver"))).Sizes;
            var damaged = streamingABFiles.Where(file => LengthOf(Path.Combine(streamingPath, file)) != sizes.GetValueOrDefault(file)).ToList();
            damaged.ForEach(file => Log.Error($"The shipped file {file} is missing or cut short."));
            return damaged.Count == 0 && streamingABFiles.Count > 0;
        }
        catch (Exception error)
        {
            Log.Error(error);
            return false;
        }

        // A link would give its own length.
        static long LengthOf(string path) => File.Exists(path) ? ((FileInfo?)File.ResolveLinkTarget(path, true) ?? new FileInfo(path)).Length : -1;
    }

    private static bool IsDigest(string name) => name.Length == 32 && name.All(char.IsAsciiHexDigitLower);

    private static AssetBundleManifest? LoadAssetBundleManifestFromFile(string path)
    {
        try
        {
            using var bundle = AssetBundle.Open(path);
            return ReadManifest(bundle);
        }
        catch (Exception error)
        {
            Log.Info(error.ToString());
            return null;
        }
    }

    private static AssetBundleManifest ReadManifest(AssetBundle bundle)
    {
        var file = bundle.LoadText(nameof(AssetBundleManifest)) ?? throw new InvalidDataException("The bundle holds no manifest.");
        var manifest = AssetBundleManifest.Read(file.Bytes);

        if (manifest.Bundles.Count == 0)
        {
            throw new InvalidDataException("The manifest lists nothing.");
        }

        // These become file names, and the manifest may come from the network.
        return manifest.Bundles.Values.All(entry => IsDigest(entry.Hash))
            ? manifest
            : throw new InvalidDataException("The manifest names files that are no digests.");
    }
}
