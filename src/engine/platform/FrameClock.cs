using System.Diagnostics;
using Avalonia.Controls;

namespace Cangming.Engine.Platform;

/// <summary>
/// Drives everything that moves. A frame does the work of other threads, then the fixed steps that are due, then
/// <see cref="Update"/> and <see cref="LateUpdate"/>. The window calls <see cref="Advance"/>, or a test does.
/// </summary>
public static class FrameClock
{
    /// <summary>Seconds of real time between two fixed steps.</summary>
    public const double FixedStep = 0.02;

    /// <summary>After a pause no more than this is caught up.</summary>
    private const double LongestFrame = 0.2;

    private static double lag;

    /// <summary>Every <see cref="FixedStep"/> of real time.</summary>
    public static event Action? FixedUpdate;

    /// <summary>Once a frame.</summary>
    public static event Action? Update;

    /// <summary>Once a frame, after every <see cref="Update"/> and before the layout.</summary>
    public static event Action? LateUpdate;

    /// <summary>How many frames have begun.</summary>
    public static long Frame { get; private set; }

    /// <summary>Real seconds since the start.</summary>
    public static double Now { get; private set; }

    /// <summary>Real seconds that this frame took.</summary>
    public static double RealDelta { get; private set; }

    /// <summary>Seconds that this frame took, times <see cref="TimeScale"/>.</summary>
    public static double Delta => RealDelta * TimeScale;

    /// <summary>How fast animations play. The fixed steps keep to real time.</summary>
    public static double TimeScale { get; set; } = 1;

    /// <summary>A window draws no more frames a second than this; 0 for as many as the screen shows.</summary>
    public static int TargetFrameRate { get; set; }

    /// <summary>Lets the window drive the clock until it closes.</summary>
    public static void Follow(TopLevel window)
    {
        var last = Stopwatch.GetTimestamp();
        var pace = new FramePace();
        window.RequestAnimationFrame(Next);

        void Next(TimeSpan time)
        {
            window.RequestAnimationFrame(Next);

            // Skipping the frame would not do: the window would still run its animations and be sent to the screen.
            if (pace.Wait((double)Stopwatch.GetTimestamp() / Stopwatch.Frequency, TargetFrameRate) is > 0 and var wait)
            {
                Thread.Sleep(TimeSpan.FromSeconds(wait));
            }

            var now = Stopwatch.GetTimestamp();
            var elapsed = Stopwatch.GetElapsedTime(last, now);
            last = now;
            Advance(elapsed.TotalSeconds);
        }
    }

    /// <summary>One frame that took so many real seconds.</summary>
    public static void Advance(double seconds)
    {
        Frame++;
        Now += seconds;
        RealDelta = Math.Min(seconds, LongestFrame);
        MainThread.WorkOff();

        // A little tolerance, so that twenty frames of 1 ms make one step in spite of rounding.
        for (lag += RealDelta; lag > FixedStep - 1e-9; lag -= FixedStep)
        {
            Raise(FixedUpdate);
        }

        Raise(Update);
        Raise(LateUpdate);
    }

    /// <summary>Runs an action and logs what it throws.</summary>
    public static void Guard(Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    private static void Raise(Action? handlers)
    {
        foreach (var handler in Delegate.EnumerateInvocationList(handlers))
        {
            Guard(handler);
        }
    }
}
