namespace Cangming.Engine.Bundles;

/// <summary>Everything that is not code comes out of bundles, through this.</summary>
public sealed partial class ABManager
{
    private readonly List<ABLoadTask> loadingTasks = new(64);

    private ABManager(string abManageName) => this.abManageName = abManageName;

    public interface ILoadCallback
    {
        /// <summary>Without a request the load failed, or there was nothing to take out of the bundle.</summary>
        void OnAssetBundleLoad(AssetBundleRequest? request, string assetBundleName, string? assetName);
    }

    /// <summary>There from the start of the game on.</summary>
    public static ABManager Instance { get; private set; } = null!;

    /// <summary>For the interface's bundles; the same one unless <see cref="InitGlobalInstance"/> was asked for two.</summary>
    public static ABManager UIInstance { get; private set; } = null!;

    public static bool HadInstance => Instance is not null;

    public string abManageName { get; }

    /// <summary>Something that was asked for is still on its way.</summary>
    public bool IsLoading => loadingTasks.Count > 0;

    public ABLoader loader { get; private set; } = null!;

    public static void InitGlobalInstance(ABConfigPath cp, bool isUseSeparate)
    {
        if (HadInstance)
        {
            return;
        }

        UIInstance = Instance = new ABManager("scn");
        Instance.Init(cp.downloadPath, cp.downloadManifestFilePath, cp.streamingPath, cp.streamingManifestPath);
        FrameClock.Update += Instance.OnUpdate;
        if (isUseSeparate)
        {
            UIInstance = new ABManager("ui");
            UIInstance.Init(cp.downloadUIPath, cp.downloadUIManifestFilePath, cp.streamingUIPath, cp.streamingUIManifestPath);
            FrameClock.Update += UIInstance.OnUpdate;
        }
    }

    public void Init(string downloadPath, string downloadManifestFilePath, string streamingPath, string streamingManifestPath) =>
        loader = new ABLoader(downloadPath, downloadManifestFilePath, streamingPath, streamingManifestPath);

    public void TryUseStreamingAssetsManifest() => loader.TryUseStreamingAssetsManifest();

    /// <summary>Calls back when the asset is there, or at once, without a request, when no such bundle is listed.</summary>
    public void Load(string abName, string? assetName, ABLoadType loadType, ILoadCallback? cb)
    {
        if (!ExistAB(abName))
        {
            Log.Error($"load {abName} failed!");
            cb?.OnAssetBundleLoad(null, abName, assetName);
            return;
        }

        foreach (var dependency in loader.GetDependencies(abName))
        {
            loader.TryStartLoadFromFileAsync(dependency);
        }

        var task = loadingTasks.FindLast(task => task.Matches(abName, assetName, loadType));
        if (task is null)
        {
            task = ABLoadTask.Start(loader, abName, assetName, loadType);
            loadingTasks.Add(task);
        }

        task.Add(cb);
    }

    public void Load(string abName, string? assetName, ABLoadType loadType, Action<AssetBundleRequest?, object?>? func, object? param = null) =>
        Load(abName, assetName, loadType, func is null ? null : new LoadCallback(func, param));

    public void Load(string abName, ABLoadType loadType, Action<AssetBundleRequest?, object?>? func, object? param = null) =>
        Load(abName, null, loadType, func, param);

    /// <summary>Opens the bundle at once; none when it is not listed or can't be opened.</summary>
    public AssetBundle? Load(string abName) => ExistAB(abName) ? loader.Load(abName) : null;

    /// <summary>Opens the bundle at once and takes something out of it: out of the shipped file when another lacks it.</summary>
    public T? Load<T>(string abName, Func<AssetBundle, T?> take) where T : class =>
        Load(abName) is { } bundle && take(bundle) is { } asset ? asset
        : loader.TryUseShipped(abName) ? Load(abName, take)
        : null;

    /// <summary>The bundle if it is open.</summary>
    public AssetBundle? TryGet(string abName) => ExistAB(abName) ? loader.TryGet(abName) : null;

    public bool ExistAB(string abName) => loader.IsABExist(abName);

    public bool ExistABFile(string abName) => loader.IsABFileExist(abName);

    internal static void Reset()
    {
        if (HadInstance)
        {
            FrameClock.Update -= Instance.OnUpdate;
            FrameClock.Update -= UIInstance.OnUpdate;
            UIInstance = Instance = null!;
        }
    }

    private sealed record LoadCallback(Action<AssetBundleRequest?, object?> func, object? param) : ILoadCallback
    {
        public void OnAssetBundleLoad(AssetBundleRequest? request, string assetBundleName, string? assetName) => func(request, param);
    }
}
