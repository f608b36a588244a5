namespace Cangming.Bench;

/// <summary>Creating, saving and loading.</summary>
static class SaveBenchmark
{
    private const int Times = 20;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("bench-world").FullName;
        try
        {
            Console.WriteLine($"create: {Timings.Of(Times, () => Crowd.CreateWorld())}");
            var world = Crowd.Create();
            Console.WriteLine($"save {world.actors.Count} people: {Timings.Of(Times, () => world.Save(folder))}");
            Console.WriteLine($"load {world.actors.Count} people: {Timings.Of(Times, () => GSWorld.Load(folder, 0))}");
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
