using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Cangming.BenchWindow;

/// <summary>Takes note of every frame until it is stopped.</summary>
sealed partial class FrameMeter
{
    private const int ProcessCpu = 2;
    private const int ThreadCpu = 3;

    private readonly Action<double> move;
    private readonly List<double> work = [];
    private readonly long start = Stopwatch.GetTimestamp();
    private readonly TimeSpan paused = GC.GetTotalPauseDuration();
    private long lastFrame = Stopwatch.GetTimestamp();
    private double longest;
    private double last = ProcessorTime(ProcessCpu);

    public FrameMeter(Action<double> move)
    {
        this.move = move;
        FrameClock.Update += OnFrame;
    }

    /// <summary>How long this thread has worked, in ms, whatever else the machine does.</summary>
    public static double ThreadTime => ProcessorTime(ThreadCpu);

    public string Stop()
    {
        FrameClock.Update -= OnFrame;
        var seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        work.Sort();
        return $"{work.Count / seconds:0} frames a second; work {Share(0.5):0.0} in the median, {Share(0.95):0.0} in 95 of 100, {work[^1]:0.0} at most; "
            + $"longest frame {longest:0} ms by the clock, {(GC.GetTotalPauseDuration() - paused).TotalMilliseconds:0} ms stopped for garbage in all";

        double Share(double share) => work[(int)(share * (work.Count - 1))];
    }

    private void OnFrame()
    {
        var now = ProcessorTime(ProcessCpu);
        work.Add(now - last);
        last = now;
        longest = Math.Max(longest, Stopwatch.GetElapsedTime(lastFrame).TotalMilliseconds);
        lastFrame = Stopwatch.GetTimestamp();
        move(Stopwatch.GetElapsedTime(start).TotalSeconds);
    }

    // In ms; .NET's own clocks are only as fine as the scheduler's tick.
    private static double ProcessorTime(int clock)
    {
        _ = GetTime(clock, out var time);
        return time.Seconds * 1e3 + time.Nanoseconds / 1e6;
    }

    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static partial int GetTime(int clock, out TimeSpec time);

    private readonly record struct TimeSpec(nint Seconds, nint Nanoseconds);
}
