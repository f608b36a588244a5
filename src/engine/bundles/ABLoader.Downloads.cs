namespace Cangming.Engine.Bundles;

/// <summary>What was downloaded lies among the player's files, where anything may happen to it.</summary>
public sealed partial class ABLoader
{
    private readonly HashSet<string> wholeDownloads = [];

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
