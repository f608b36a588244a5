namespace Cangming.Engine.Bundles;

/// <summary>What was downloaded lies among the player's files, where anything may happen to it.</summary>
public sealed partial class ABLoader
{
    private readonly HashSet<string> wholeDownloads = [];

    /// <summary>Bundles whose shipped files are used instead.</summary>
    private readonly HashSet<string> uselessDownloads = [];

    /// <summary>Deletes the downloads of the manifest in force that are not what their names promise. Gives their bundles.</summary>
    public List<string> DeleteDamagedDownloads()
    {
        var damaged = new List<string>();
        foreach (var (name, file) in abHashDic)
        {
            var path = Path.Combine(downloadPath, file);
            if (streamingABFiles.Contains(file) || wholeDownloads.Contains(file) || !File.Exists(path))
            {
                continue;
            }

            if (BundleFile.IsNamedByDigest(path, file))
            {
                wholeDownloads.Add(file);
            }
            else
            {
                Log.Error($"The download of {name} is damaged.");
                SafeFile.Delete(path);
                damaged.Add(name);
            }
        }

        return damaged;
    }

    /// <summary>Deletes what neither the manifest in force needs nor the copy of it that has this name.</summary>
    public void DeleteOldDownloads(string manifestFile)
    {
        var needed = abHashDic.Values.Append(manifestFile).ToHashSet(StringComparer.OrdinalIgnoreCase);
        foreach (var path in Directory.EnumerateFiles(downloadPath))
        {
            var name = Path.GetFileNameWithoutExtension(path);
            if (IsDigest(name) && !needed.Contains(name))
            {
                SafeFile.Delete(path);
            }
        }
    }

    /// <summary>Has the shipped file of a bundle take the place of a download that is of no use. False when that is no way out.</summary>
    public bool TryUseShipped(string name)
    {
        // Another bundle's shipped file is of as little use: a manifest may mix them up.
        if (GetABFileName(name) is not { } file || streamingAssetsManifest?.Bundles.GetValueOrDefault(name) is not { } shipped
            || shipped.Hash == file || !uselessDownloads.Add(name))
        {
            return false;
        }

        Log.Error($"The file of {name} is of no use. The shipped one takes its place.");
        if (loadedBundles.ContainsKey(name))
        {
            Unload(name);
        }

        return true;
    }

    /// <summary>Puts the shipped manifest in force, whatever was before.</summary>
    public void UseStreamingAssetsManifest() => SetManifest(streamingAssetsManifest);

    /// <summary>A download that is no bundle is deleted, so that the next update misses it.</summary>
    private AssetBundle OpenFile(string path)
    {
        try
        {
            return AssetBundle.Open(path);
        }
        catch (InvalidDataException) when (!streamingABFiles.Contains(Path.GetFileName(path)))
        {
            SafeFile.Delete(path);
            throw;
        }
    }
}
