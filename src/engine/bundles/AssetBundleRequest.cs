namespace Cangming.Engine.Bundles;

/// <summary>Takes an asset out of a bundle, on a thread of its own.</summary>
public sealed class AssetBundleRequest
{
    private readonly Task<object?> task;

    internal AssetBundleRequest(AssetBundle bundle, ABLoadType type, string name) => task = Task.Run(() => bundle.Load(type, name));

    public bool isDone => task.IsCompleted;

    /// <summary>The asset, or none when the bundle lacks it. Throws what went wrong while it was read.</summary>
    public object? asset => task.GetAwaiter().GetResult();

    /// <summary>All assets, for the load types that ask for them.</summary>
    public object[] allAssets => asset as object[] ?? [];
}
