namespace Cangming.BenchWindow;

/// <summary>What it took to open a view: ms by the clock, ms of work and MB of garbage on the window's thread.</summary>
readonly record struct Opening(double Time, double Work, double Garbage)
{
    public static Opening Average(IEnumerable<Opening> all) =>
        new(all.Average(it => it.Time), all.Average(it => it.Work), all.Average(it => it.Garbage));

    public override string ToString() => $"{Time:0} ms ({Work:0} of work, {Garbage:0.0} MB of garbage)";
}
