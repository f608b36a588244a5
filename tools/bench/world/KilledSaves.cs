using System.Diagnostics;

namespace Cangming.Bench;

/// <summary>A slot must outlive the death of the game at any moment: it holds the state before the save, or the one after.</summary>
static class KilledSaves
{
    public const string Loop = "save-for-ever";

    private const string Saved = "saved";
    private const int MarkedIsland = 1;
    private const int LongestLife = 60;

    public static bool Run(int times)
    {
        var folder = Directory.CreateTempSubdirectory("killed-saves").FullName;
        var random = new Random();
        var interrupted = 0;
        var broken = 0;
        var withOneBefore = 0;
        var time = 0;
        Mark(Crowd.CreateWorld()).Save(folder);
        for (var i = 0; i < times; i++)
        {
            LetLive(folder, random.Next(LongestLife));
            interrupted += Directory.GetFiles(folder).Any(it => it.EndsWith(".tmp") || it.EndsWith(".new")) ? 1 : 0;
            try
            {
                var world = GSWorld.Load(folder, 0)!;
                var isWhole = IsOneSave(world) && world.nowWorldTime >= time;
                time = world.nowWorldTime;
                if (new SaveSlot(folder, 0).Read(isPrevious: true) != null)
                {
                    var before = GSWorld.Load(folder, 0, isPrevious: true)!;
                    isWhole &= IsOneSave(before) && before.nowWorldTime <= time;
                    withOneBefore++;
                }

                broken += isWhole ? 0 : 1;
            }
            catch (Exception e)
            {
                Console.Error.WriteLine(e);
                broken++;
            }
        }

        Console.WriteLine($"killed {times} times, {interrupted} of them inside a save; {time} saves done; {broken} slots broken; {withOneBefore} held the save before, too");
        Directory.Delete(folder, recursive: true);
        return broken == 0;
    }

    /// <summary>What the victims do.</summary>
    public static void SaveForEver(string folder)
    {
        var world = GSWorld.Load(folder, 0)!;
        while (Mark(world).Save(folder))
        {
            Console.WriteLine(Saved);
            world.PassPeriodWithEvents();
        }
    }

    private static void LetLive(string folder, int milliseconds)
    {
        using var victim = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [Loop, folder])
        {
            RedirectStandardOutput = true,
        })!;
        if (victim.StandardOutput.ReadLine() != Saved)
        {
            throw new InvalidOperationException("The game to be killed does not save.");
        }

        Thread.Sleep(milliseconds);
        victim.Kill();
        victim.WaitForExit();
    }

    // The mark lies in one file and the time in the other, so that a mixture of two saves shows.
    private static GSWorld Mark(GSWorld world)
    {
        world.GetIsland(MarkedIsland)!.ChangeName(MarkOf(world));
        return world;
    }

    private static bool IsOneSave(GSWorld world) => world.GetIslandName(MarkedIsland) == MarkOf(world);

    private static string MarkOf(GSWorld world) => $"第{world.nowWorldTime}旬";
}
