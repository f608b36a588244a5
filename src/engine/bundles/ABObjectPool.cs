namespace Cangming.Engine.Bundles;

/// <summary>Lends out instances of the nodes that bundles hold, and keeps them for the next who asks.</summary>
public sealed class ABObjectPool
{
    private readonly Dictionary<string, ABObjectCacheNode> cacheNodes = [];
    private readonly Dictionary<string, List<ILoadObjectCallback>> callbacks = [];

    private ABObjectPool()
    {
    }

    public interface ILoadObjectCallback
    {
        /// <summary>
        /// Offers an instance, or none when the load failed. True accepts it: the receiver owns it now and puts it where
        /// it belongs. False refuses it, and another one may follow.
        /// </summary>
        bool OnLoadFinish(Node? go, string abName);
    }

    public static ABObjectPool Instance { get; private set; } = new();

    public ABObjectCacheSetting cacheSetting { get; } = new();

    public Node CacheRoot { get; } = new() { Name = "ABObjectPool.CacheNode", IsActive = false };

    /// <summary>Now, if the bundle was used before; else when it has loaded.</summary>
    public void Load(string abName, ILoadObjectCallback receiver)
    {
        if (GetCacheNode(abName) is { } store)
        {
            store.Aquire(receiver);
            return;
        }

        if (!callbacks.TryGetValue(abName, out var waiting))
        {
            callbacks[abName] = waiting = [];
        }

        waiting.Add(receiver);
        ABManager.Instance.Load(abName, ABLoadType.PoolTemplate, null);
        if (!ABManager.Instance.ExistAB(abName))
        {
            // No load was started, so nothing else would ever answer.
            OnAssetBundleLoad(null, abName);
        }
    }

    /// <summary>Gives an instance back. What did not come from here is destroyed.</summary>
    public void TryRecycleOrDestory(Node? go)
    {
        // It may have ended together with what it belonged to.
        if (go is null or { IsDestroyed: true })
        {
            return;
        }

        FrameClock.Guard(() =>
        {
            if (go.Get<ABObject>() is { } mark)
            {
                mark.OnRecycle();
            }
            else
            {
                go.Destroy();
            }
        });
    }

    /// <summary>Called by a load for the pool when it ends.</summary>
    public void OnAssetBundleLoad(AssetBundleRequest? request, string abName)
    {
        if (request is not null && GetCacheNode(abName) is null)
        {
            AddCacheNode(abName, request.asset);
        }

        if (!callbacks.Remove(abName, out var waiting))
        {
            return;
        }

        foreach (var receiver in Enumerable.Reverse(waiting))
        {
            FrameClock.Guard(() =>
            {
                if (GetCacheNode(abName) is { } store)
                {
                    store.Aquire(receiver);
                }
                else
                {
                    receiver.OnLoadFinish(null, abName);
                }
            });
        }
    }

    public ABObjectCacheNode? AddCacheNode(string abName, object? asset)
    {
        if (cacheNodes.ContainsKey(abName))
        {
            Log.Error($"AddCacheNode [{abName}] , error duplicate add!");
            return null;
        }

        var store = new ABObjectCacheNode(abName, cacheSetting.GetRule(abName), asset as Template) { Name = abName };
        return cacheNodes[abName] = CacheRoot.Add(store);
    }

    public ABObjectCacheNode? GetCacheNode(string abName) => cacheNodes.GetValueOrDefault(abName);

    /// <summary>Drops the stores above this priority and trims the others.</summary>
    public void OptimizeCache(ABObjectCacheRule.Priority priority)
    {
        foreach (var (name, store) in cacheNodes.ToArray())
        {
            if (store.Rule.priority > priority)
            {
                cacheNodes.Remove(name);
                store.Destroy();
            }
            else
            {
                store.Trim();
            }
        }

        Memory.FreeUnused();
        ABManager.Instance.ResetNeedUnloadUnusedNum();
    }

    public void DefaultCleanCache() => OptimizeCache(ABObjectCacheRule.Priority.Low);

    internal static void Reset() => Instance = new ABObjectPool();
}
