/*
 * Keeps open bundles in loadedBundles and those being opened in loadingBundles, by name. Load
 * opens on the calling thread; TryStartLoadFromFileAsync leaves it to a worker, whose result
 * counts only when UpdateLoadingBundles collects it. Both ways end in OnBundleLoadFinish, which
 * also queues the bundles that UnloadAllLowLevelBundles may release. These collections have no
 * lock, so the methods that use them belong on one thread.
 */
namespace Cangming.Engine.Bundles;

/// <summary>Opening and releasing.</summary>
public sealed partial class ABLoader
{
    private readonly Dictionary<string, AssetBundle> loadedBundles = [];
    private readonly Dictionary<string, Task<AssetBundle>> loadingBundles = [];
    private readonly Queue<string> needUnloadedBundles = [];

    public int LoadedCount => loadedBundles.Count;

    public bool HasUnloadable => needUnloadedBundles.Count > 0;

    public AssetBundle? TryGet(string name) => loadedBundles.GetValueOrDefault(name);

    /// <summary>Opens at once, without what the bundle depends on.</summary>
    public AssetBundle? Load(string name)
    {
        if (TryGet(name) is { } open)
        {
            return open;
        }

        try
        {
            var bundle = OpenFile(GetABFilePath(name)!);
            OnBundleLoadFinish(name, bundle);
            return bundle;
        }
        catch (Exception error)
        {
            Log.Error(error);
            // Goes at most one level deep, because TryUseShipped refuses a name already in
            // uselessDownloads.
            return TryUseShipped(name) ? Load(name) : null;
        }
    }

    public void TryStartLoadFromFileAsync(string name)
    {
        if (!IsOpening(name) && !loadedBundles.ContainsKey(name) && GetABFilePath(name) is { } path)
        {
            loadingBundles[name] = Task.Run(() => OpenFile(path));
        }
    }

    public bool IsOpening(string name) => loadingBundles.ContainsKey(name);

    public void UpdateLoadingBundles()
    {
        // Copied first, as a retry adds to the dictionary during the loop.
        foreach (var (name, opening) in loadingBundles.Where(pair => pair.Value.IsCompleted).ToArray())
        {
            // Has to come before the retry, which does nothing for a name still listed as opening.
            loadingBundles.Remove(name);
            if (opening.IsCompletedSuccessfully)
            {
                OnBundleLoadFinish(name, opening.Result);
            }
            else
            {
                Log.Error($"The file of {name} can't be opened: {opening.Exception?.InnerException?.Message}");
                if (TryUseShipped(name))
                {
                    TryStartLoadFromFileAsync(name);
                }
            }
        }
    }

    public bool Unload(string name)
    {
        if (!loadedBundles.Remove(name, out var bundle))
        {
            Log.Error($"Unload {name} failed!");
            return false;
        }

        bundle.Dispose();
        return true;
    }

    /// <summary>Releases so many of the bundles that wait for it, all of them below 1. Gives the number released.</summary>
    public int UnloadAllLowLevelBundles(int max)
    {
        // Below 1 the limit becomes the number of open bundles, which is enough: each one counted
        // leaves loadedBundles.
        max = max < 1 ? loadedBundles.Count : max;
        var count = 0;
        while (count < max && needUnloadedBundles.TryDequeue(out var name))
        {
            // A name may have been unloaded since it was queued; it is then skipped and not
            // counted.
            if (loadedBundles.ContainsKey(name))
            {
                Unload(name);
                count++;
            }
        }

        return count;
    }

    private void OnBundleLoadFinish(string name, AssetBundle bundle)
    {
        // Opened at once while the other way was still going on.
        if (!loadedBundles.TryAdd(name, bundle))
        {
            // The first one stays, as it may be in use already.
            bundle.Dispose();
            return;
        }

        // A bundle that abGlobalReference names is not queued, so UnloadAllLowLevelBundles leaves
        // it open.
        if (!abGlobalReference.Contains(name))
        {
            needUnloadedBundles.Enqueue(name);
        }
    }
}
