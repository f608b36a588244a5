/*
 * Drives the game's frames, world updates and clock from the monkey's calls, so that the machine's
 * speed has no say in them. Pass cuts a span into frames, and Frame lives each one: first the
 * world, then the frame clock, pending loads, the window's clock and the dispatcher's jobs. Live
 * takes over a world once its update thread has started, and from then on calls its updates
 * itself.
 */
using Avalonia.Threading;
using Cangming.Config;
using Cangming.Engine.Bundles;

namespace Cangming.Monkey;

/// <summary>Frames, the world's passes and the time of day move only when the monkey says so, all on its thread.</summary>
public sealed class Clockwork(Report report, WindowClock windowClock) : TimeProvider
{
    private const float Speed = 10;

    private static readonly DateTimeOffset morning = new(2025, 1, 1, 8, 0, 0, TimeSpan.Zero);

    private GSWorld? known;
    private bool isTakenOver;
    /// <summary>
    /// Seconds not yet spent on updates. With a pass of 0.1, two frames of 0.06 give no update,
    /// then one, and leave 0.02.
    /// </summary>
    private double owed;

    public override DateTimeOffset GetUtcNow() => morning.AddSeconds(FrameClock.Now);

    /// <summary>Undoes the monkey's pauses and slower speeds.</summary>
    public void Hurry()
    {
        if (isTakenOver && GameApp.Instance.CustomGSWorld is { } world && !Eyes.IsAdvertShown)
        {
            world.AddSuperAccelerationLastTime(world.superAccelerationLastTime < 60 ? 60 : 0);
            GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(Speed);
            GameApp.Instance.ResumeGame();
        }
    }

    public void Pass(double seconds)
    {
        const double LongestFrame = 0.2;
        // Half a second becomes frames of 0.2, 0.2 and 0.1; the small threshold keeps a rounding
        // remainder from becoming one more frame.
        for (; seconds > 1e-6; seconds -= LongestFrame)
        {
            Frame(Math.Min(seconds, LongestFrame));
        }
    }

    public void Frame(double seconds)
    {
        Live(seconds);
        FrameClock.Advance(seconds);

        // Frames of no length load what is left.
        while (ABManager.Instance.IsLoading || ABManager.UIInstance.IsLoading)
        {
            Live(0);
            FrameClock.Advance(0);
        }

        // Notices a world that the frame or the loads have just brought in, and pauses it before
        // the dispatcher's jobs run.
        Live(0);
        windowClock.Follow();
        Dispatcher.UIThread.RunJobs();
    }

    private void Live(double seconds)
    {
        if (GameApp.Instance.CustomGSWorld is not { } world)
        {
            return;
        }

        // A new world waits until its own thread has been started and stopped again.
        if (world != known)
        {
            (known, isTakenOver, owed, world.IsPausingGame) = (world, false, 0, true);
            report.Worlds++;
        }

        if (!isTakenOver)
        {
            // Zero means that the thread has not started yet; the world stays paused and this
            // frame's seconds are not owed.
            if (world.UpdateThreadId == 0)
            {
                return;
            }

            Threads.AwaitAnswers(world.playerForce!);
            world.StopUpdateThread();
            isTakenOver = true;
            // Has an effect only once isTakenOver is set, and lifts the pause set when the world
            // was first seen.
            Hurry();
        }

        var (pass, before) = (1f / GAMECFG.Instance.serverFps, world.passedTime);
        world.WaitForSave();
        for (owed += seconds; owed >= pass; owed -= pass)
        {
            lock (world.lockObject)
            {
                FrameClock.Guard(() => world.Update(pass));
            }

            world.WaitForSave();
        }

        report.Periods += world.passedTime - before;
    }
}
