namespace Cangming.Engine.Bundles;

/// <summary>Bundles are released one by one while nothing is loaded. What was taken out of them stays.</summary>
public sealed partial class ABManager
{
    private const double ReleaseGap = 0.5;

    /// <summary>After more than so many releases the memory is tidied up.</summary>
    private const int ReleasesBeforeTidying = 25;

    private double unloadInterval = 2;
    private double unloadWait = 2;
    private bool needUnloadAll;
    private int needUnloadUnusedNum;

    /// <summary>Seconds after the last load until bundles are released; with 0 they never are.</summary>
    public void SetUnloadInterval(float seconds) => unloadInterval = seconds;

    public void SetNextUnloadWaitTime(float seconds) => unloadWait = seconds;

    public void ResetNeedUnloadUnusedNum() => needUnloadUnusedNum = 0;

    public bool UnloadAB(string abName) => ExistAB(abName) && loader.Unload(abName);

    /// <summary>Releases everything as soon as nothing is loaded.</summary>
    public void UnloadAll() => needUnloadAll = true;

    public void UnloadAllAnGC()
    {
        needUnloadAll = false;
        loader.UnloadAllLowLevelBundles(0);
        needUnloadUnusedNum = 0;
        Memory.FreeUnused();
    }

    private void OnUpdate()
    {
        loader.UpdateLoadingBundles();
        if (loadingTasks.Count > 0)
        {
            WorkOnTasks();
            unloadWait = Math.Max(unloadInterval, unloadWait);
        }
        else if (unloadInterval > 0)
        {
            Release();
        }
    }

    private void WorkOnTasks()
    {
        for (var i = loadingTasks.Count - 1; i >= 0; i--)
        {
            var task = loadingTasks[i];
            if (task.Done())
            {
                loadingTasks.Remove(task);
                task.Release();
            }
        }
    }

    private void Release()
    {
        if (needUnloadAll)
        {
            UnloadAllAnGC();
            return;
        }

        if (unloadWait > 0)
        {
            unloadWait -= FrameClock.RealDelta;
            return;
        }

        if (loader.HasUnloadable)
        {
            needUnloadUnusedNum += loader.UnloadAllLowLevelBundles(1);
            if (needUnloadUnusedNum > ReleasesBeforeTidying)
            {
                Memory.FreeUnused();
                needUnloadUnusedNum = 0;
            }
        }

        unloadWait = ReleaseGap;
    }
}
