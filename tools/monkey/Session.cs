/*
 * Plays one seed in a process of its own: it starts the game under the monkey's clock, acts, and
 * finally checks the saves. Play loops over Do, which performs one action, lets a frame pass,
 * writes a diary line and collects new saves; at set intervals it also draws, rests, hurries and
 * looks for a way out. Enter and Leave go in and out of the given family's world, and each waits
 * for the loading screen to go. Logged errors reach Fault, which files them in the report and asks
 * for a photo that Do takes later.
 */
using System.Security.Cryptography;
using Avalonia.Input;
using Avalonia.Media.Imaging;
using Avalonia.Threading;
using Cangming.Game.Display;
using Cangming.Game.UI.Views;
using tovu.CoreModule;

namespace Cangming.Monkey;

/// <summary>One seed's play, from the start of the game to the loading of all that it saved.</summary>
public sealed class Session
{
    private const int DrawEvery = 100;
    private const int HurryEvery = 25;
    /// <summary>
    /// Shares no factor with the other intervals, so the rests fall at changing points between
    /// them.
    /// </summary>
    private const int RestEvery = 97;
    private const int WayOutEvery = 200;
    /// <summary>
    /// Counted in actions: the limit with no world or after the game is over, and below it the one
    /// for a world other than the given family's.
    /// </summary>
    private const int LongestAway = 300;
    private const int LongestInOwnFamily = 500;
    private const int QuestShownFor = 50;

    private static readonly Size[] sizes = [new(1280, 720), new(1024, 768), new(1920, 1080)];

    private readonly Report report = new();
    private readonly int seed;
    private readonly string folder;
    private readonly string family;
    private readonly GameWindow window;
    private readonly Clockwork clock;
    private readonly Eyes eyes;
    private readonly Hands hands;
    private readonly SaveShelf shelf;
    private readonly StreamWriter diary;
    /// <summary>
    /// The uuid of the world that Enter loaded, by which ComeBack tells it from one that the monkey
    /// made.
    /// </summary>
    private string? familyId;
    /// <summary>
    /// Set by Fault, possibly on another thread or in the middle of an action, so the drawing waits
    /// until Do has finished the step.
    /// </summary>
    private bool isPhotoWanted;
    private int away;

    /// <summary>
    /// The order matters: logging is hooked up before the game starts so that faults of the start
    /// count, Peephole is installed before the window opens, and both random sources are seeded
    /// before anything draws from them.
    /// </summary>
    public Session(int seed, string folder, string family)
    {
        (this.seed, this.folder, this.family) = (seed, Directory.CreateDirectory(folder).FullName, family);
        Threads.AwaitLoadsInFrames();
        var windowClock = WindowClock.Install();
        Photo.Start();
        windowClock.TakeOverAnimations();
        Console.SetError(TextWriter.Null);
        Log.Written += OnLogged;
        // Exceptions from forgotten tasks and from the dispatcher go to the log as well, and so
        // take the same path to Fault.
        TaskScheduler.UnobservedTaskException += (_, e) => Log.Error(e.Exception);
        Dispatcher.UIThread.UnhandledException += (_, e) =>
        {
            Log.Error(e.Exception);
            e.Handled = true;
        };
        Peephole.Install();
        var random = new Random(seed);
        Roll.Seed(seed);
        GameApp.Instance.Clock = clock = new Clockwork(report, windowClock);
        // The seed also decides the window's size: seed 10 leaves 1 and gets 1024 by 768.
        window = Studio.StartGame(sizes[seed % sizes.Length], () => clock.Frame(FrameClock.FixedStep));
        Threads.AwaitSavesInSteps();
        windowClock.TakeOverInput(window);
        PlayAudioOnClick.Init();
        eyes = new Eyes(window, random);
        hands = new Hands(window, eyes, clock, random);
        shelf = new SaveShelf(folder);
        // Flushed at each write, so the diary of a process that dies still shows the action it was
        // at.
        diary = new StreamWriter(DiaryFile) { AutoFlush = true };
    }

    /// <summary>Of the young families as of the great ones.</summary>
    private bool IsQuestLineOff => seed % 4 < 2;

    /// <summary>Changes with every draw of chance, and shows at once where two runs part.</summary>
    private static string Mark =>
        $" #{(ushort)(GSWorld.ran.State ^ Roll.GetRandom().State ^ BitConverter.DoubleToInt64Bits(FrameClock.Now) >> 20 ^ GSWorld.NowWorldTime):x4}";

    private string DiaryFile => Path.Combine(folder, "actions.txt");

    public void Play(int actions)
    {
        Enter();
        while (report.Actions < actions)
        {
            var action = ++report.Actions;
            Do(hands.Act);
            if (action % DrawEvery == 0)
            {
                Draw(null);
            }

            // What lies open grows old: people die, armies arrive.
            if (action % RestEvery == 0)
            {
                clock.Pass(3);
            }

            if (action % HurryEvery == 0)
            {
                clock.Hurry();
            }

            if (action % WayOutEvery == 0)
            {
                SeekWayOut();
                // Keeps a recent report on disk in case the process dies before the end.
                report.Write(folder);
            }

            // Nothing else leads to the quest, so now and then the line comes back for a while.
            if (IsQuestLineOff && action % WayOutEvery is (0 or QuestShownFor) and var phase)
            {
                // For such seeds the switch goes off at action 50, on at 200, off at 250, on at
                // 400 and so on.
                FrameClock.Guard(() => SetView.OnQuestSwitchChanged(phase == 0));
            }

            // Of 10,000 actions, the last 1,000 are played after the family's end.
            if (action == actions * 9 / 10)
            {
                EndFamily();
            }

            ComeBack();
        }

        Leave();
        shelf.LoadAll(report);
        diary.Dispose();
        // Read after the diary is closed. The marks in it make the hash depend on the state of
        // chance and time as well as on the actions.
        report.Fingerprint = Convert.ToHexStringLower(SHA256.HashData(File.ReadAllBytes(DiaryFile)))[..8];
        report.Write(folder);
    }

    /// <summary>
    /// Doesn't raise the action count, so the steps of a way out appear under the number of the
    /// action before them.
    /// </summary>
    private void Do(Func<string> action)
    {
        // Written before the action runs, so that the line names the situation even if the action
        // never returns.
        diary.Write($"{report.Actions} [{eyes.Situation}] ");
        FrameClock.Guard(() => diary.Write(action()));
        report.Views.UnionWith(Eyes.OpenViews);
        clock.Pass(Eyes.IsAdvertShown ? 1 : FrameClock.FixedStep);
        diary.WriteLine(Mark);
        // Looked at a second time because a view may open or close during the frame.
        report.Views.UnionWith(Eyes.OpenViews);
        shelf.Collect(report.Actions);
        if (isPhotoWanted)
        {
            isPhotoWanted = false;
            Draw($"fault-{report.Actions}.png");
        }
    }

    /// <summary>
    /// Without a file name the picture is dropped, and only the drawing itself is put to the test.
    /// The content is rendered and not the window, whose opacity Peephole sets to 0.
    /// </summary>
    private void Draw(string? file) => FrameClock.Guard(() =>
    {
        using var picture = new RenderTargetBitmap(PixelSize.FromSize(window.ClientSize, 1));
        picture.Render((Control)window.Content!);
        if (file is not null)
        {
            picture.Save(Path.Combine(folder, file), new PngBitmapEncoderOptions());
        }
    });

    /// <summary>Escape, and where that does nothing a little patience and one of the buttons in sight.</summary>
    private void SeekWayOut()
    {
        const int Tries = 80;
        report.WaysOut++;
        for (var i = 0; i < Tries && !eyes.IsOutside; i++)
        {
            var before = eyes.Situation;
            Do(() => $"way out: {hands.Press(PhysicalKey.Escape)}");
            if (eyes.Situation == before && !eyes.IsOutside)
            {
                clock.Pass(0.4);
                // On every fourth try, if Escape changed nothing, a button is used instead of more
                // waiting.
                if (i % 4 == 3)
                {
                    Do(() => $"way out: {hands.Use(eyes.Choose(it => it.Control is Button))}");
                }
            }
        }

        // Being stuck is a fault of its own; the game is then left by force and the family loaded
        // afresh, so the play can go on.
        if (!eyes.IsOutside)
        {
            Fault($"No way out of: {eyes.Situation}");
            Draw($"stuck-{report.Actions}.png");
            Leave();
            Enter();
        }
    }

    /// <summary>The monkey may found a family or load one by itself, but doesn't stay away from the given one for long.</summary>
    private void ComeBack()
    {
        var world = GameApp.Instance.CustomGSWorld;
        // Back to zero as soon as the given family is being played and its game isn't over; Enter
        // resets it too.
        away = world?.uuid == familyId && !GameApp.Instance.IsGameOver ? 0 : away + 1;
        if (away > (world is null || GameApp.Instance.IsGameOver ? LongestAway : LongestInOwnFamily))
        {
            SeekWayOut();
            Leave();
            Enter();
        }
    }

    /// <summary>No monkey is bad enough to bring the end about in time.</summary>
    private static void EndFamily()
    {
        if (GameScene.Current is not null && GameApp.Instance.CustomGSWorld is { } world)
        {
            lock (world.lockObject)
            {
                // FindAll makes a list of its own, so deaths may change the world's actors during
                // the loop. The lock is the one that Clockwork holds for its updates.
                world.actors.FindAll(it => it.force == world.playerForce).ForEach(it => it.OnDead());
            }
        }
    }

    private void Enter()
    {
        // The first slot is laid out anew each time, as the monkey may have saved over it. A load
        // that fails ends the process with an exception.
        shelf.Restore(family);
        if (GameApp.Instance.LoadSavedWorld(0, out _) is { } fault)
        {
            throw new InvalidDataException(fault);
        }

        (familyId, away) = (GameApp.Instance.GetCurrentCustomGSWorldUUID(), 0);
        AwaitScene();
    }

    private void Leave()
    {
        AwaitScene();
        AppGUI.Instance.MessageBoxView.ClearAll();
        if (GameApp.Instance.CustomGSWorld is not null)
        {
            SetView.OnGotoLogin();
            // Picks up a save made on the way out, before the next Enter overwrites the first
            // slot.
            shelf.Collect(report.Actions);
            AwaitScene();
        }
    }

    private void AwaitScene()
    {
        // Each round is one frame of 0.1 seconds, so the limit is about 300 seconds of the
        // monkey's clock, not of real time.
        for (var frames = 0; AppGUI.Instance.Children.Any(it => it is LoadingView { IsVisible: true }); frames++)
        {
            if (frames > 3000)
            {
                throw new TimeoutException($"The loading never ends: {eyes.Situation}");
            }

            clock.Pass(0.1);
        }
    }

    private void OnLogged(LogLevel level, string text)
    {
        // These two only say that the machine is slower than the monkey's clock.
        if (level == LogLevel.Error && !text.StartsWith("已阻塞") && !text.StartsWith("Load And CallBack Time"))
        {
            Fault(text);
        }
    }

    private void Fault(string text)
    {
        // Errors may be logged from other threads, so adding and writing happen under one lock.
        lock (report)
        {
            // Only the first fault of a kind asks for a photo and a write; repeats just raise its
            // count.
            if (report.Add(text, $"seed {seed}, action {report.Actions}"))
            {
                isPhotoWanted = true;
                report.Write(folder);
            }
        }
    }
}
