using System.Diagnostics;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using vrel.game;

namespace Cangming.BenchWindow;

/// <summary>What a crowded replay costs, and whether many of them leave anything behind.</summary>
static class Replays
{
    private const int Fastest = 2;

    public static async Task MeasureAsync(GameWindow window, double seconds)
    {
        Folders.UseTemporaryData();
        window.Top.Children.Add(new AppGUI());
        AppInitialization.InitApplication();
        PlayedFamily.Great.Save(Path.Combine(Folders.Data, "saves"));
        if (GameApp.Instance.LoadSavedWorld(0, out _) is { } fault)
        {
            throw new InvalidDataException(fault);
        }

        GameApp.Instance.PauseGame();
        await Until(() => GameScene.Current is not null && !AppGUI.Instance.DefaultLoadingView.IsVisible);
        var logs = Fights();
        foreach (var name in new[] { "warming up", "ten against ten at 5×" })
        {
            var view = await Open(logs[0]);
            var meter = new FrameMeter(_ => { });
            var start = Stopwatch.GetTimestamp();
            await Until(() => view.isPlayFinished || Stopwatch.GetElapsedTime(start).TotalSeconds > seconds);
            Console.WriteLine($"{name}: {meter.Stop()}");
            Close();
        }

        for (var count = 1; count <= 200; count++)
        {
            await Hurry(await Open(logs[count % logs.Count]));
            Close();
            if (count is 20 or 100 or 200)
            {
                Console.WriteLine($"after {count} replays: {Size()}");
            }
        }
    }

    /// <summary>Ten against ten first; the others bring other figures and effects onto the stage.</summary>
    private static List<S2C_FightResult> Fights()
    {
        var world = GameApp.Instance.CustomGSWorld!;
        lock (world.lockObject)
        {
            var kinds = UnitCreateTmpl.configs.Values.Where(it => it.monsterRes != 0).DistinctBy(it => it.monsterRes).Select(it => it.id);
            return [SampleFights.Between(world, 10), SampleFights.Between(world, 1), .. kinds.Chunk(5).Select(it => SampleFights.Against(world, 5, it))];
        }
    }

    private static async Task<BattleView> Open(S2C_FightResult log)
    {
        GameUI.OpenView(nameof(BattleView), log);
        await Until(() => GameUI.FindOpenView<BattleView>()?.actors.TrueForAll(it => it.baseModel is not null) == true);
        var view = GameUI.FindView<BattleView>()!;
        view.SetPlaySpeedState(Fastest);
        return view;
    }

    /// <summary>Plays to the end, with many steps between two frames that are drawn.</summary>
    private static async Task Hurry(BattleView view)
    {
        while (!view.isPlayFinished)
        {
            for (var step = 0; step < 20; step++)
            {
                FrameClock.Advance(FrameClock.FixedStep);
            }

            await Task.Delay(10);
        }
    }

    private static void Close()
    {
        AppGUI.Instance.MessageBoxView.ClearAll();
        GameUI.CloseAllView();
    }

    private static string Size()
    {
        GC.Collect();
        GC.WaitForPendingFinalizers();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        return $"{Environment.WorkingSet / 1e6:0} MB, {GC.GetTotalMemory(false) / 1e6:0.0} of them objects";
    }

    private static async Task Until(Func<bool> condition)
    {
        while (!condition())
        {
            await Task.Delay(10);
        }
    }
}
