using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Display;
using Cangming.Game.Tests.UI;
using Cangming.Game.UI;
using vrel.game;

namespace Cangming.Game.Tests.Display;

/// <summary>The interface without a world, in which logs are replayed.</summary>
internal sealed class Theatre : IDisposable
{
    public Theatre()
    {
        Photo.UseShippedBundles();
        Family = new TestFamily();
        Log.Written += Note;
    }

    public TestFamily Family { get; }

    public List<string> Errors { get; } = [];

    public BattleView View => GameUI.FindView<BattleView>()!;

    public static Task Loaded() => Frames.Until(() => !ABManager.Instance.IsLoading);

    /// <summary>Fighters 1 and 2 with 100 life each, and one round of these actions.</summary>
    public static S2C_FightResult Duel(params FightData[] actions)
    {
        var log = new S2C_FightResult();
        log.GetActors1(true).Add(new FightActorData { id = 1, name = "<甲", sex = 1, realm = 1, hp = 100, hpMax = 100, x = -200 });
        log.GetActors2(true).Add(new FightActorData { id = 2, name = "乙", sex = 2, realm = 1, hp = 100, hpMax = 100, x = 200, y = 50 });
        log.AddNewToSInfo().GetData(true).AddRange(actions);
        return log;
    }

    /// <summary>Opens the view and waits for the figures, without letting its time pass.</summary>
    public async Task Open(S2C_FightResult log)
    {
        AppGUI.Instance.MessageBoxView.ClearAll();
        if (GameUI.FindView<BattleView>() is null)
        {
            Family.Open<BattleView>(log);
        }

        GameUI.OpenView(nameof(BattleView), log);
        if (View.actors.Exists(it => it.baseModel is null))
        {
            await Loaded();
            GameUI.OpenView(nameof(BattleView), log);
        }
    }

    /// <summary>The real seconds until something has happened.</summary>
    public static double PlayUntil(Func<bool> condition, Func<double>? frame = null)
    {
        var start = FrameClock.Now;
        while (!condition())
        {
            Assert.True(FrameClock.Now - start < 10_000, "It did not happen.");
            FrameClock.Advance(frame?.Invoke() ?? 0.01);
        }

        return FrameClock.Now - start;
    }

    public void PlayToEnd(Func<double>? frame = null)
    {
        var view = View;
        PlayUntil(() => view.isPlayFinished, frame);
    }

    public void Dispose()
    {
        Log.Written -= Note;
        Family.Dispose();
    }

    private void Note(LogLevel level, string text)
    {
        // The clock runs far ahead of the disk here, which makes every load look slow.
        if (level == LogLevel.Error && !text.StartsWith("Load And CallBack Time"))
        {
            Errors.Add(text);
        }
    }
}
