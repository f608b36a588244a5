namespace Cangming.Sim;

/// <summary>What the world's periods cost since the last line.</summary>
sealed class Cost
{
    private readonly List<double> periods = [];

    public void Add(TimeSpan period) => periods.Add(period.TotalMilliseconds);

    public string Line()
    {
        periods.Sort();
        var line = $"cost median {At(0.5):F2} ms, 99th {At(0.99):F2} ms, most {periods[^1]:F1} ms a period, "
            + $"{GC.GetTotalMemory(forceFullCollection: true) / 1_000_000} MB";
        periods.Clear();
        return line;
    }

    private double At(double share) => periods[(int)((periods.Count - 1) * share)];
}
