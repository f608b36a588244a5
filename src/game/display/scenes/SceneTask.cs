using Cangming.Engine.Bundles;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>
/// Brings a scene on the screen step by step. A step that waits for nothing goes on in the same frame; what is waited
/// for moves the counter past the value at which it stands.
/// </summary>
public abstract class SceneTask(string sceneName) : LoadingView.LoadingTask
{
    protected const int Done = 100;

    // Shows a bar that moves, without a frame for each of a hundred steps.
    private const int StepsOfFrame = 8;

    private bool isStopped;

    protected string SceneName => sceneName;

    /// <summary>The step that comes next.</summary>
    protected int mCurrentProgress { get; set; }

    protected virtual int ShownProgress => mCurrentProgress;

    public void OnTaskUpdate(LoadingView.ProgressInfo progressInfo)
    {
        for (var i = 0; i < StepsOfFrame && !isStopped && mCurrentProgress < Done; i++)
        {
            var before = mCurrentProgress;
            FailOnError(() => Step(progressInfo));
            if (mCurrentProgress == before)
            {
                break;
            }
        }

        if (!isStopped)
        {
            progressInfo.progressValue = ShownProgress;
        }
    }

    /// <summary>Does what belongs to the counter's value and moves it on, or leaves it to wait.</summary>
    protected abstract void Step(LoadingView.ProgressInfo progressInfo);

    /// <summary>Ends the task for good: tells the player why and leads back to the start screen.</summary>
    protected void Fail(string? text)
    {
        isStopped = true;
        Log.Error($"Scene task stopped: {text}");
        LoginReturn.Fail(text);
    }

    protected void FailOnError(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(error);
            Fail(StringConfig.GetFormatValue("E_Client_35", sceneName));
        }
    }

    protected void OpenBundle(string bundle, int next)
    {
        ABManager.Instance.SetNextUnloadWaitTime(10);
        ABManager.Instance.Load(bundle, sceneName, ABLoadType.None, (_, _) =>
        {
            if (ABManager.Instance.TryGet(bundle) is null)
            {
                Fail(StringConfig.GetFormatValue("E_Client_34", sceneName));
            }
            else
            {
                mCurrentProgress = next;
            }
        });
    }
}
