using System.Diagnostics;

namespace Cangming.Bench;

/// <summary>How long something took each time: by the clock, and of the processor, which other programs disturb less.</summary>
sealed class Timings
{
    private readonly List<double> clock = [];
    private readonly List<double> processor = [];

    public static Timings Of(int times, Action action)
    {
        var timings = new Timings();
        for (var i = 0; i < times; i++)
        {
            timings.Measure(action);
        }

        return timings;
    }

    public void Measure(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        var used = Environment.CpuUsage.TotalTime;
        action();
        processor.Add((Environment.CpuUsage.TotalTime - used).TotalMilliseconds);
        clock.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }

    public override string ToString() => $"{clock.Count} times; clock {Describe(clock)}; processor {Describe(processor)}";

    private static string Describe(List<double> milliseconds)
    {
        double[] sorted = [.. milliseconds.Order()];
        return $"median {At(0.5):F2} ms, 99th {At(0.99):F1} ms, most {At(1):F1} ms";

        double At(double share) => sorted[(int)((sorted.Length - 1) * share)];
    }
}
