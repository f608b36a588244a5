namespace Cangming.Bench;

/// <summary>The periods of a full world. Whoever dies is replaced at the end of each year.</summary>
static class PeriodBenchmark
{
    private const int YearsOfWarmUp = 10;

    public static void Run(int years)
    {
        var world = Crowd.Create();
        var window = new DeafWindow(world);
        var periods = new Timings();
        for (var year = 0; year < YearsOfWarmUp + years; year++)
        {
            for (var period = 0; period < GSWorld.PeriodsOfYear; period++)
            {
                if (year < YearsOfWarmUp)
                {
                    world.PassPeriodWithEvents();
                }
                else
                {
                    periods.Measure(world.PassPeriodWithEvents);
                }
            }

            Crowd.Fill(world);
            if (year == YearsOfWarmUp)
            {
                Console.WriteLine(Describe(world));
            }
        }

        Console.WriteLine(Describe(world));
        Console.WriteLine($"period: {periods}; {window.Messages / (YearsOfWarmUp + years)} messages a year");
    }

    private static string Describe(GSWorld world) =>
        $"year {world.nowWorldTimeYear}: {world.actors.Count} people, {world.playerForce!.actors.Count} in the family, "
        + $"{world.existedActorId.Count} ever, {GC.GetTotalMemory(forceFullCollection: true) / 1_000_000.0:F1} MB";
}
