using System.Diagnostics;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.BenchWindow;

/// <summary>Lets a great family live at full speed, and opens every view there is.</summary>
static class FamilyLife
{
    private const float FullSpeed = 10;

    public static async Task MeasureAsync(GameWindow window, string? view, double seconds)
    {
        Folders.UseTemporaryData();
        window.Top.Children.Add(new AppGUI());
        AppInitialization.InitApplication();
        GreatFamily.Save(Path.Combine(Folders.Data, "saves"));
        if (GameApp.Instance.LoadSavedWorld(0, out _) is { } fault)
        {
            throw new InvalidDataException(fault);
        }

        await Until(() => GameScene.Current is not null && !AppGUI.Instance.DefaultLoadingView.IsVisible);
        GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(FullSpeed);
        await MeasureFrames("warming up", 15, Wander);
        await MeasureFrames("sea alone", seconds, Wander);
        foreach (var (name, param) in Views().Where(it => view is null || char.IsDigit(view[0]) || it.Name == view))
        {
            var first = await Open(name, param());
            if (GameUI.IsViewOpened(name))
            {
                GameUI.CloseView(name);
                Console.WriteLine($"{name}: {first} at first, {await Open(name, param())} again");
                await MeasureFrames("  open", seconds / 3, _ => { });
            }
            else
            {
                Console.WriteLine($"{name}: stays closed");
            }

            GameUI.CloseAllView();
            AppGUI.Instance.MessageBoxView.ClearAll();
        }
    }

    /// <summary>Every view that the game has, with what it is opened for.</summary>
    private static IEnumerable<(string Name, Func<object?> Param)> Views() =>
        from type in typeof(GameView).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(GameView)) && !type.IsAbstract && type != typeof(GameOverView)
        orderby type.Name
        select (type.Name, new Func<object?>(() => GetParam(type.Name)));

    private static object? GetParam(string view)
    {
        var actor = DataCache.Instance.TryGetLeaderActor()!;
        var family = DataCache.Instance.playerForceData;
        SelectRoleListView.SetData(DataCache.Instance.GetActorList(), null, null);
        SelectItemView.SetData(family.items, null, null);
        return view switch
        {
            "RoleInfoView" => actor,
            "IslandDetailView" => DataPool.Instance.TryGetIslandData(family.homeCenterIslandId),
            "RewardView" => new S2C_ShowRewardItem { money = 12 },
            "QuestView" => DataCache.Instance.quest,
            _ => null,
        };
    }

    /// <summary>The time from the click to the first frame that shows the view, and how much of it was work.</summary>
    private static async Task<string> Open(string name, object? param)
    {
        await Frame();
        var (start, work) = (Stopwatch.GetTimestamp(), FrameMeter.ThreadTime);
        GameUI.OpenView(name, param);
        for (var i = 0; i < 100 && !GameUI.IsViewOpened(name); i++)
        {
            await Frame();
        }

        // The frame that shows it has been laid out and handed over when the next one begins.
        await Frame();
        return $"{Stopwatch.GetElapsedTime(start).TotalMilliseconds:0} ms ({FrameMeter.ThreadTime - work:0} of work)";
    }

    private static async Task MeasureFrames(string name, double seconds, Action<double> move)
    {
        var meter = new FrameMeter(move);
        await Task.Delay(TimeSpan.FromSeconds(seconds));
        Console.WriteLine($"{name}: {meter.Stop()}");
    }

    private static void Wander(double time) => GameScene.Current?.MoveLookAtPoint(Math.Cos(time) * 0.1, Math.Sin(time) * 0.1);

    private static async Task Until(Func<bool> condition)
    {
        while (!condition())
        {
            await Frame();
        }
    }

    private static Task Frame()
    {
        var passed = new TaskCompletionSource();
        FrameClock.Update += Pass;
        return passed.Task;

        void Pass()
        {
            FrameClock.Update -= Pass;
            passed.SetResult();
        }
    }
}
