using System.Runtime.CompilerServices;
using Cangming.Engine.Bundles;
using tovu.CoreModule;

namespace Cangming.Monkey;

/// <summary>Waits for what other threads have begun, so that it is always done by the same frame.</summary>
public static class Threads
{
    /// <summary>To be called before the application starts, so that this comes just before the game looks what has loaded.</summary>
    public static void AwaitLoadsInFrames() => FrameClock.Update += () =>
    {
        AwaitLoading(ABManager.Instance);
        AwaitLoading(ABManager.UIInstance);
    };

    /// <summary>To be called once the game has started, so that this comes just after the step in which it began to save.</summary>
    public static void AwaitSavesInSteps() => FrameClock.FixedUpdate += static () => GameApp.Instance.CustomGSWorld?.WaitForSave();

    /// <summary>Until the world's own thread has answered all that the window asked for.</summary>
    public static void AwaitAnswers(GSForce force) => SpinWait.SpinUntil(() => Questions(force).Count == 0);

    private static void AwaitLoading(ABManager manager) => SpinWait.SpinUntil(() =>
        Opening(manager.loader).Values.All(it => it.IsCompleted) && Loading(manager).All(it => Asset(it) is null or { isDone: true }));

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "loadingBundles")]
    private static extern ref Dictionary<string, Task<AssetBundle>> Opening(ABLoader loader);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "loadingTasks")]
    private static extern ref List<ABLoadTask> Loading(ABManager manager);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "loadAsset")]
    private static extern ref AssetBundleRequest? Asset(ABLoadTask task);

    [UnsafeAccessor(UnsafeAccessorKind.Field, Name = "msgQue")]
    private static extern ref Queue<(string Route, DataObject? Record)> Questions(GSForce force);
}
