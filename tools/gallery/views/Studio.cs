using System.Collections.Concurrent;
using System.Diagnostics;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Cangming.Engine.Bundles;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Gallery;

/// <summary>The whole game in a window without a display, where views are opened as the game opens them.</summary>
public sealed class Studio(Size size, string folder)
{
    private static readonly TimeSpan patience = TimeSpan.FromMinutes(1);

    private readonly ConcurrentQueue<string> errors = [];
    private GameWindow? window;

    /// <summary>How many faults the photographs so far had: texts and rows that can't be read, and errors that the game logged.</summary>
    public int Faults { get; private set; }

    /// <summary>Starts the game in a new window, and waits for the start screen. Frames pass one by one, or as the caller lets them.</summary>
    public static GameWindow StartGame(Size size, Action? frame = null)
    {
        AppInitialization.InitApplication();
        var start = new UpdaterView();
        var window = new GameWindow(start) { Width = size.Width, Height = size.Height };
        window.Show();
        window.Top.Children.Add(new AppGUI());
        start.Start();
        Until(() => IsShown<LoginScene>() && !IsShown<LoadingView>(), frame);
        return window;
    }

    /// <summary>Lets so many seconds of frames pass, without waiting for them.</summary>
    public static void Pass(double seconds)
    {
        for (var time = 0.0; time < seconds; time += FrameClock.FixedStep)
        {
            Frame();
        }
    }

    /// <summary>Waits until the world has answered, and all that was asked for is loaded.</summary>
    public static void Settle()
    {
        for (var round = 0; round < 3; round++)
        {
            Pass(0.06);
            if (GameApp.Instance.CustomGSWorld is { } world)
            {
                lock (world.lockObject)
                {
                    world.playerForce!.ProcCustomChannelMessageQueue();
                }
            }

            Until(() => !ABManager.Instance.IsLoading && !ABManager.UIInstance.IsLoading);
        }

        Pass(0.06);
    }

    /// <summary>Photographs in a family, or without one on the start screen.</summary>
    public void Take(IEnumerable<Shot> shots, PlayedFamily? family)
    {
        var isFresh = false;
        Log.Written += Note;
        foreach (var shot in shots)
        {
            if (!isFresh)
            {
                Begin(family);
            }

            Open(shot);
            var file = Path.Combine(folder, family is null ? $"{shot.Name}.png" : $"{shot.Name}-{family.Name}.png");
            Photo.Save(window!, file);
            Console.WriteLine(file);
            foreach (var fault in Leafing.ReadAll(window!).Concat(errors))
            {
                Console.WriteLine($"  {fault}");
                Faults++;
            }

            errors.Clear();
            GameUI.CloseAllView();
            AppGUI.Instance.MessageBoxView.ClearAll();
            isFresh = shot is { Arrange: null, Show: null, Then: null };
        }

        End();
        Log.Written -= Note;
    }

    // A great family's events can wait for a year at 10×, which the world logs as an error.
    private void Note(LogLevel level, string text)
    {
        if (level == LogLevel.Error && !text.StartsWith("已阻塞"))
        {
            errors.Enqueue($"error: {text}");
        }
    }

    private static void Frame()
    {
        FrameClock.Advance(FrameClock.FixedStep);
        Dispatcher.UIThread.RunJobs();
    }

    public static void Until(Func<bool> condition, Action? frame = null)
    {
        var start = Stopwatch.GetTimestamp();
        while (!condition())
        {
            if (Stopwatch.GetElapsedTime(start) > patience)
            {
                throw new TimeoutException("The game did not get there.");
            }

            (frame ?? Frame)();
            Thread.Sleep(1);
        }
    }

    private void Open(Shot shot)
    {
        if (shot.ArrangeWorld())
        {
            Settle();
        }

        shot.Open();
        Settle();
        if (shot.Show is null && !GameUI.IsViewOpened(shot.View))
        {
            throw new InvalidOperationException($"{shot.Name} stayed closed.");
        }

        shot.Then?.Invoke(window!);
        Settle();

        // Controls fade in real time.
        Thread.Sleep(200);
        Avalonia.Headless.AvaloniaHeadlessPlatform.ForceRenderTimerTick();
    }

    private void Begin(PlayedFamily? family)
    {
        End();
        window = StartGame(size);
        if (family is null)
        {
            return;
        }

        var saves = Directory.CreateDirectory(Path.Combine(Folders.Data, "saves")).FullName;
        foreach (var file in Directory.GetFiles(Path.Combine(folder, family.Name, "saves")))
        {
            File.Copy(file, Path.Combine(saves, Path.GetFileName(file)), overwrite: true);
        }

        if (GameApp.Instance.LoadSavedWorld(0, out _) is { } fault)
        {
            throw new InvalidDataException(fault);
        }

        GameApp.Instance.PauseGame();
        Until(() => GameScene.Current is not null && !IsShown<LoadingView>());
        Settle();

        // The warning of whatever was under way in the save.
        GameUI.Instance!.HideRedBox();
    }

    private void End()
    {
        GameUI.CloseAllView();
        GameApp.Instance.ClearCurrentCustomWorld();
        window?.Close();
    }

    private static bool IsShown<T>() where T : Control =>
        GameWindow.Current!.GetVisualDescendants().OfType<T>().Any(it => it.IsEffectivelyVisible);
}
