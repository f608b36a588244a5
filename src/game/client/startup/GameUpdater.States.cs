using System.Diagnostics;

namespace Cangming.Game.Client;

/// <summary>The stages of a start, and the marks on the bar within them.</summary>
partial class GameUpdater
{
    private const double SlowStep = 10; // milliseconds

    public enum Status : byte
    {
        unknow,
        checkNetwork,
        updateConfig,
        updateEngineCode,
        updateAB,
        initGame,
        privacyPolicy,
        exitGame,
    }

    public enum UpdateConfigProcess : byte
    {
        DownloadServerListStart = 1,
        DownloadServerListWait = 20,
        CheckUpdateEngineCode = 22,
        DownloadConfigMD5Start = 25,
        DownloadConfigMD5Wait = 30,
        DownloadConfigBinStart = 35,
        DownloadConfigBinWait = 85,
        Complete = 99,
    }

    public enum GameInitProcess : byte
    {
        InitGameApp = 1,
        LoadGlobalStart = 2,
        LoadGlobalWait = 50,
        InitConfig = 52,
        InitHotFix = 65,
        StartLoadLoginScene = 92,
        Complete = 100,
    }

    public Status mCurrentStatus { get; private set; }

    /// <summary>Begins a stage, which begins the next one when it is done.</summary>
    private async void Enter(Status status, Func<Task> stage)
    {
        (mCurrentStatus, progress) = (status, 0);
        try
        {
            await stage();
        }
        catch (Exception error)
        {
            // Nothing may end in waiting for ever.
            Log.Error(error);
            ShowExitGame(RichText.Escape(error.Message));
        }
    }

    /// <summary>Moves the bar to a mark and does the work there; the log tells of work that holds up a frame.</summary>
    private T Step<T>(Enum mark, Func<T> work)
    {
        Reach(mark);
        var start = Stopwatch.GetTimestamp();
        var result = work();
        if (Stopwatch.GetElapsedTime(start).TotalMilliseconds is > SlowStep and var time)
        {
            Log.Info($"BattleLoader => {mark},time = {time:0}");
        }

        return result;
    }

    private void Step(Enum mark, Action work) => Step(mark, () =>
    {
        work();
        return true;
    });

    private void Reach(Enum mark) => progress = Convert.ToInt32(mark);

    /// <summary>Waits for something while the bar climbs, a point a frame, up to the mark.</summary>
    private async Task<T> Wait<T>(Enum mark, Task<T> task)
    {
        while (!task.IsCompleted)
        {
            await NextFrame();
            progress = Math.Min(progress + 1, Convert.ToInt32(mark));
        }

        return await task;
    }

    private Task NextFrame() => (nextFrame ??= new TaskCompletionSource()).Task;
}
