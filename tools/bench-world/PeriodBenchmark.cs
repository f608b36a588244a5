namespace Cangming.Bench;

/// <summary>The periods of a full world. Whoever dies is replaced at the end of each year.</summary>
static class PeriodBenchmark
{
    private const int YearsOfWarmUp = 10;

    public static void Run(int years)
    {
        GSWorld world = Crowd.Create();
        var window = new DeafWindow(world);
        var periods = new Timings();
        for (int year = 0; year < YearsOfWarmUp + years; year++)
        {
            for (int period = 0; period < GSWorld.PeriodsOfYear; period++)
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
        }

        Console.WriteLine($"{world.actors.Count} people, {world.playerForce!.actors.Count} in the family, "
            + $"{window.Messages / (YearsOfWarmUp + years)} messages a year");
        Console.WriteLine($"period: {periods}");
    }
}
