namespace Cangming.Game.UI;

/// <summary>Covers the window while a long task runs over many frames, and shows how far it is.</summary>
public abstract class LoadingView : LiveControl
{
    /// <summary>Work that is done frame by frame.</summary>
    public interface LoadingTask
    {
        /// <summary>Goes on with the work and says how far it is; above 99 it is done.</summary>
        void OnTaskUpdate(ProgressInfo progressInfo);
    }

    public sealed class ProgressInfo
    {
        public string? background { get; set; } = "default";

        public string? tipsInfo { get; set; }

        /// <summary>Percent; -1 before the start.</summary>
        public int progressValue { get; set; }
    }

    private LoadingTask? mLoadingTask;

    protected LoadingView() => NeedsFrames = true;

    protected ProgressInfo mShowProgressInfo { get; } = new();

    /// <summary>Begins a task, or with none ends the running one. False when another still runs.</summary>
    public bool StartLoadingTask(LoadingTask? task)
    {
        if (task is not null && mLoadingTask is not null)
        {
            Log.Error("LoadingView StartLoadingTask Failed!");
            return false;
        }

        mLoadingTask = task;
        mShowProgressInfo.tipsInfo = null;
        mShowProgressInfo.progressValue = -1;
        IsVisible = task is not null;
        return true;
    }

    public void InitShowProgressInfo(string? background, string? tipsInfo)
    {
        mShowProgressInfo.progressValue = 0;
        mShowProgressInfo.background = background;
        mShowProgressInfo.tipsInfo = tipsInfo;
        UpdateUIShow();
    }

    public void Close() => StartLoadingTask(null);

    protected abstract void UpdateUIShow();

    protected override void OnFrame()
    {
        if (mLoadingTask is { } task)
        {
            task.OnTaskUpdate(mShowProgressInfo);
            UpdateUIShow();
            if (mShowProgressInfo.progressValue > 99)
            {
                Close();
            }
        }
    }
}
