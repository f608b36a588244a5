/*
 * Carries one bundle request from the opening of the file to the callbacks. Start takes a task
 * from Pool or makes one, and has the loader open the bundle; Done is then to be called once a
 * frame until it gives true, and Release puts the task back. Done first waits for the bundle and
 * its dependencies, then for the asset, and ends in Finish, which passes on the request, or null
 * after a failure. When either stage fails, the shipped file may be tried before giving up.
 */
namespace Cangming.Engine.Bundles;

/// <summary>One request: opens a bundle with all it depends on, takes the asset out, and tells everybody who waits.</summary>
public sealed class ABLoadTask
{
    private const double LongestWaitForDependencies = 20;
    private const double SlowLoad = 30;

    private readonly List<ABManager.ILoadCallback> callbackList = new(8);
    private ABLoader loader = null!;
    private AssetBundleRequest? loadAsset;
    private double passedTime;
    private bool isFinishing;

    public static Stack<ABLoadTask> Pool { get; } = new(32);

    public ABLoadType loadType { get; private set; }

    public string abName { get; private set; } = "";

    /// <summary>Filled in from the bundle's name when the asset is asked for.</summary>
    public string? assetName { get; private set; }

    public static ABLoadTask Start(ABLoader loader, string abName, string? assetName, ABLoadType loadType)
    {
        var task = Pool.TryPop(out var pooled) ? pooled : new ABLoadTask();
        (task.loader, task.abName, task.assetName, task.loadType) = (loader, abName, assetName, loadType);
        // Opens only this bundle; its dependencies are merely waited for in TryGetCompleteBundle.
        loader.TryStartLoadFromFileAsync(abName);
        return task;
    }

    /// <summary>Not once it calls back: what is asked for then would come too late.</summary>
    public bool Matches(string abName, string? assetName, ABLoadType loadType) =>
        !isFinishing && this.loadType == loadType && this.abName == abName && this.assetName == assetName;

    public void Add(ABManager.ILoadCallback? callback)
    {
        if (callback is not null)
        {
            callbackList.Add(callback);
        }
    }

    /// <summary>One frame of work; true at the end.</summary>
    public bool Done()
    {
        try
        {
            passedTime += FrameClock.RealDelta;
            if (loadAsset is null)
            {
                // True only for ABLoadType.None; otherwise StartAsset gives false and the next
                // frame looks at the asset.
                return TryGetCompleteBundle() is { } bundle && StartAsset(bundle);
            }

            if (!loadAsset.isDone)
            {
                return false;
            }

            if (passedTime > SlowLoad)
            {
                Log.Error($"Load And CallBack Time = [{passedTime}], ab = {abName}");
            }

            // Reading it now brings out what went wrong on the other thread.
            if (loadAsset.asset is null && TryAgainAsShipped())
            {
                return false;
            }

            Finish(loadAsset);
        }
        catch (Exception error)
        {
            Log.Error($"Load [{abName}] failed!{error}");
            if (TryAgainAsShipped())
            {
                return false;
            }

            Finish(null);
        }

        return true;
    }

    /// <summary>
    /// Clears what Start does not set, above all passedTime and isFinishing, or the next request
    /// would inherit them.
    /// </summary>
    public void Release()
    {
        (abName, assetName, loader, loadAsset, passedTime, isFinishing) = ("", null, null!, null, 0, false);
        callbackList.Clear();
        Pool.Push(this);
    }

    private bool StartAsset(AssetBundle bundle)
    {
        if (loadType == ABLoadType.None)
        {
            Finish(null);
            return true;
        }

        // Without a name, ui/login.ab is asked for login.
        assetName ??= Path.GetFileNameWithoutExtension(abName);
        loadAsset = new AssetBundleRequest(bundle, loadType, assetName);
        return false;
    }

    /// <summary>
    /// TryUseShipped refuses a name that is already in uselessDownloads, which keeps a task from
    /// retrying without end.
    /// </summary>
    private bool TryAgainAsShipped()
    {
        if (!loader.TryUseShipped(abName))
        {
            return false;
        }

        // Sends Done back to the bundle stage, since the old request belongs to the bundle given
        // up. passedTime runs on.
        loadAsset = null;
        loader.TryStartLoadFromFileAsync(abName);
        return true;
    }

    private AssetBundle? TryGetCompleteBundle()
    {
        if (loader.TryGet(abName) is not { } bundle)
        {
            // Neither open nor opening means that waiting would not end; the exception takes Done
            // to its catch.
            return loader.IsOpening(abName) ? null : throw new FileNotFoundException("The bundle's file is missing or damaged.");
        }

        var missing = loader.GetDependencies(abName).Where(name => loader.TryGet(name) is null).Reverse().ToList();
        // Waits only while a missing dependency is still opening: with passedTime at 5 it does, at
        // 20.1 the bundle is used without it.
        if (passedTime <= LongestWaitForDependencies && missing.Exists(loader.IsOpening))
        {
            return null;
        }

        foreach (var name in missing)
        {
            Log.Error($"load ab[{abName}] depend[{name}] not complete! ignore it!");
        }

        return bundle;
    }

    private void Finish(AssetBundleRequest? request)
    {
        isFinishing = true;
        if (loadType == ABLoadType.PoolTemplate)
        {
            ABObjectPool.Instance.OnAssetBundleLoad(request, abName);
        }

        OnLoadCallback(request);
    }

    private void OnLoadCallback(AssetBundleRequest? request)
    {
        // The copy lets a callback change the list through Add without breaking the loop.
        foreach (var callback in callbackList.ToArray())
        {
            FrameClock.Guard(() => callback.OnAssetBundleLoad(request, abName, assetName));
        }

        callbackList.Clear();
    }
}
