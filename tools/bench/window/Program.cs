using Cangming.BenchWindow;

// bench-window [family [VIEW] | replay] [SECONDS]: measures in a real window what a frame costs, each scene for so many seconds.
// It founds the family that it measures with: bench-window found FOLDER
if (args is ["found", var folder])
{
    Photo.Start();
    GreatFamily.Save(folder);
    return;
}

var seconds = args is [.., var last] && double.TryParse(last, out var number) ? number : 10;
Cangming.Game.Program.Build().Start((_, _) => Run(), args);

void Run()
{
    Photo.UseShippedBundles();
    using var end = new CancellationTokenSource();
    var window = new GameWindow();
    window.Show();
    FrameClock.Follow(window);
    _ = MeasureAsync(window, end);
    Avalonia.Threading.Dispatcher.UIThread.MainLoop(end.Token);
}

async Task MeasureAsync(GameWindow window, CancellationTokenSource end)
{
    try
    {
        Console.WriteLine($"{window.Bounds.Width} × {window.Bounds.Height}; work: processor time of all threads together, in ms a frame");
        await (args is ["replay", ..] ? Replays.MeasureAsync(window, seconds)
            : args is ["family", ..] ? FamilyLife.MeasureAsync(window, args.ElementAtOrDefault(1), seconds) : MeasureScenesAsync(window));
    }
    catch (Exception error)
    {
        Console.Error.WriteLine(error);
        Environment.ExitCode = 1;
    }
    finally
    {
        end.Cancel();
    }
}

async Task MeasureScenesAsync(GameWindow window)
{
    foreach (var scene in new Scene[] { new Sea(7.2, 21.6), new Sea(21.6, 43.2), new LongList(), new ViewOverSea() })
    {
        window.Stage.Children.Clear();
        window.Stage.Children.Add(scene.View);

        // The first seconds are the compiler's.
        var warmUp = new FrameMeter(scene.Move);
        await Task.Delay(TimeSpan.FromSeconds(5));
        warmUp.Stop();
        var meter = new FrameMeter(scene.Move);
        await Task.Delay(TimeSpan.FromSeconds(seconds));
        Console.WriteLine($"{scene.Name}: {meter.Stop()}{scene.Result()}");
    }
}
