using System.Diagnostics;
using Avalonia.Rendering.Composition;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using static Cangming.Gallery.Subjects;

namespace Cangming.BenchWindow;

/// <summary>Lets a great family live at full speed, and opens every view there is.</summary>
static class FamilyLife
{
    private const float FullSpeed = 10;

    private static string Size =>
        $"{Environment.WorkingSet >> 20} MB, of these {GC.GetGCMemoryInfo().TotalCommittedBytes >> 20} for {GC.GetTotalMemory(false) >> 20} of objects; "
        + $"{Family.actorsCount} members in year {GameScene.Current!.nowWorldTime / 36 + 1}";

    public static async Task MeasureAsync(GameWindow window, string? view, double seconds)
    {
        Folders.UseTemporaryData();
        window.Top.Children.Add(new AppGUI());
        AppInitialization.InitApplication();
        await Found(Path.Combine(Folders.Data, "saves"));
        if (GameApp.Instance.LoadSavedWorld(0, out _) is { } fault)
        {
            throw new InvalidDataException(fault);
        }

        await Until(() => GameScene.Current is not null && !AppGUI.Instance.DefaultLoadingView.IsVisible);
        GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(FullSpeed);
        await MeasureFrames("warming up", 15, Wander);
        if (view == "war")
        {
            using var war = new SeaAtWar();
            await MeasureFrames("setting out", 5, Wander);
            await MeasureFrames("sea at war", seconds, Wander);
            await MeasureSeaFromAfar(seconds / 2);
            Console.WriteLine(war);
            return;
        }

        if (view == "evening")
        {
            await SpendEvening(TimeSpan.FromSeconds(seconds));
            return;
        }

        await MeasureFrames("sea alone", seconds, Wander);
        await MeasureSeaFromAfar(seconds / 2);
        Console.WriteLine(Size);
        var openings = new List<(Opening First, Opening Again)>();
        foreach (var name in Views().Where(it => view is null || char.IsDigit(view[0]) || it == view))
        {
            var first = await Open(name);
            if (GameUI.IsViewOpened(name))
            {
                GameUI.CloseView(name);
                openings.Add((first, await Open(name)));
                Console.WriteLine($"{name}: {first} at first, {openings[^1].Again} again");
                await MeasureFrames("  open", seconds / 3, _ => { });
                if (name == nameof(IslandDetailView))
                {
                    await MeasureIsland(seconds / 3);
                }
            }
            else
            {
                Console.WriteLine($"{name}: stays closed");
            }

            GameUI.CloseAllView();
            AppGUI.Instance.MessageBoxView.ClearAll();
        }

        if (openings.Count > 0)
        {
            Console.WriteLine($"on average: {Opening.Average(openings.Select(it => it.First))} at first, {Opening.Average(openings.Select(it => it.Again))} again");
        }

        Console.WriteLine(Size);
    }

    /// <summary>A process of its own leads the family there, so that the one that is measured holds only what the game holds.</summary>
    private static async Task Found(string folder)
    {
        using var founding = Process.Start(Environment.ProcessPath!, ["found", folder]);
        await founding.WaitForExitAsync();
        if (founding.ExitCode != 0)
        {
            throw new InvalidOperationException("The family could not be founded.");
        }
    }

    /// <summary>Opens every view again and again, and tells after each round how large the process is.</summary>
    private static async Task SpendEvening(TimeSpan length)
    {
        for (var watch = Stopwatch.StartNew(); watch.Elapsed < length;)
        {
            Console.WriteLine($"minute {watch.Elapsed.TotalMinutes:0}: {Size}");
            foreach (var name in Views())
            {
                await Open(name);
                await Task.Delay(TimeSpan.FromSeconds(2));
                GameUI.CloseAllView();
                AppGUI.Instance.MessageBoxView.ClearAll();
            }

            var world = GameApp.Instance.CustomGSWorld!;
            lock (world.lockObject)
            {
                // Nobody looks after it, so it would dwindle.
                GreatFamily.Grow(world, world.playerForce!);
            }

            await Task.Delay(TimeSpan.FromSeconds(1));
            GameApp.Instance.ResumeGame();
            await MeasureFrames("  sea", 30, Wander);
        }

        Console.WriteLine($"in the end: {Size}");
    }

    private static async Task MeasureSeaFromAfar(double seconds)
    {
        var camera = GameScene.Current!.mSceneCamera;
        var size = camera.curSize;
        camera.ChangeDistanceByPercent(1);
        await MeasureFrames("sea from afar", seconds, Wander);
        await MeasureFrames("sea zoomed in and out", seconds, time => camera.ChangeDistanceByPercent(Swing(time)));
        camera.SetCameraSize(size);
    }

    private static async Task MeasureIsland(double seconds)
    {
        var island = GameUI.FindView<IslandDetailView>()!.GetVisualDescendants().OfType<IslandDetailScrollView>().Single();
        var panel = island.buildingPanel;
        await MeasureFrames("  zoomed in and out", seconds, time => panel.SetZoomValue(Swing(time)));

        // From afar there is no room to drag it.
        panel.SetZoomValue(0.7f);
        await MeasureFrames("  dragged", seconds, time =>
            island.LookAt(new Point(panel.Size.Width / 2 + 250 * Math.Cos(2 * time), panel.Size.Height / 2 + 150 * Math.Sin(2 * time))));
        panel.SetZoomValue(0);
        Console.WriteLine($"  BuildGradeView above it: {await Open(nameof(BuildGradeView), Workshop)}");
        await MeasureFrames("  both open", seconds, _ => { });

        var others = DataPool.Instance.GetBuildMap().Values.Select(it => DataPool.Instance.TryGetIslandData(it.islandId)!)
            .Where(it => it.hostForce == Home.hostForce).Prepend(Home).DistinctBy(it => IslandTmpl.Find(it.tmplId)!.staticRes).Skip(1).Take(3).ToList();
        foreach (var other in others)
        {
            GameUI.CloseAllView();
            Console.WriteLine($"  an island of another shape: {await Open(nameof(IslandDetailView), other)}");
        }
    }

    private static float Swing(double time) => (float)(0.5 - Math.Cos(2 * time) / 2);

    private static IEnumerable<string> Views() =>
        from type in typeof(GameView).Assembly.GetTypes()
        where type.IsSubclassOf(typeof(GameView)) && !type.IsAbstract && type != typeof(GameOverView)
        orderby type.Name
        select type.Name;

    /// <summary>A view is opened as for its first photograph.</summary>
    private static async Task<Opening> Open(string view)
    {
        var shot = Shot.All.First(it => it.View == view);
        if (shot.ArrangeWorld())
        {
            await Task.Delay(TimeSpan.FromSeconds(0.3));
        }

        return await Open(view, shot.Open);
    }

    private static Task<Opening> Open(string name, object param) => Open(name, () => GameUI.OpenView(name, param));

    /// <summary>From the click until the view has been painted with all its pictures.</summary>
    private static async Task<Opening> Open(string name, Action open)
    {
        await Frame();
        var (window, start, work, garbage) =
            (GameWindow.Current!, Stopwatch.GetTimestamp(), FrameMeter.ThreadTime, GC.GetAllocatedBytesForCurrentThread());
        open();
        for (var i = 0; i < 100 && !IsComplete(); i++)
        {
            await Frame();
        }

        var painted = ElementComposition.GetElementVisual(window)!.Compositor.RequestCompositionBatchCommitAsync().Rendered;
        var time = await painted.ContinueWith(_ => Stopwatch.GetElapsedTime(start), TaskContinuationOptions.ExecuteSynchronously);
        return new(time.TotalMilliseconds, FrameMeter.ThreadTime - work, (GC.GetAllocatedBytesForCurrentThread() - garbage) / 1e6);

        // Rows ask for their pictures when they are laid out, and only what is laid out will be painted.
        bool IsComplete()
        {
            window.UpdateLayout();
            return GameUI.IsViewOpened(name) && !ABManager.Instance.IsLoading;
        }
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
