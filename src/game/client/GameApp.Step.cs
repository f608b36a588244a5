using System.Collections.Concurrent;
using Cangming.Game.Display;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What happens fifty times a second.</summary>
partial class GameApp
{
    /// <summary>The names that came in one step, so that the map relabels just those.</summary>
    public sealed class UpdateContext
    {
        public HashSet<int> updatedActorName { get; } = [];

        public HashSet<int> updatedForceName { get; } = [];

        public HashSet<int> updatedIslandName { get; } = [];

        public void Clear()
        {
            updatedActorName.Clear();
            updatedForceName.Clear();
            updatedIslandName.Clear();
        }
    }

    private static readonly int kCustomGSWorldErrorMessageBoxId = (int)CRC32.GetCRC32ASCII("CustomGSWorldErrorMessageBoxId");

    private readonly ConcurrentQueue<Action> callInMainThread = [];
    private readonly UpdateContext frameUpdateContext = new();

    private void FixedUpdate()
    {
        if (callInMainThread.TryDequeue(out var action))
        {
            FrameClock.Guard(action);
        }

        TellUnwrittenSettings();
        if (GameScene.Current is not { } scene)
        {
            return;
        }

        scene.UpdateSceneCamera();
        if (customChannel is not null)
        {
            DataPool.Instance.RequestUpdatePool();
            ProcCustomChannelMessageQueue();
        }

        var dt = (float)FrameClock.FixedStep;
        if (CustomGSWorld is { } world)
        {
            DifficultyManager.Instance.TrySave();
            if (!MessageBox.IsShowing(kCustomGSWorldErrorMessageBoxId) && world.ErrorInfoQue.TryDequeue(out var error))
            {
                MessageBox.Show(Shorten(error), kCustomGSWorldErrorMessageBoxId);
            }

            OnUpdateAutoSaveGameWorld();
            dt *= world.RunningSpeed;
        }

        scene.DoUpdate(frameUpdateContext, (float)FrameClock.Now, dt, CustomGSWorld?.passedTime ?? 0);
        frameUpdateContext.Clear();
    }

    /// <summary>What went wrong, without the places in the code: the log has them.</summary>
    private static string Shorten(string error) =>
        $"出了差错，有件事没能做成。详情写在日志里。\n<size=14>{RichText.Escape(error.Split('\n')[0].Trim())}</size>";
}
