using System.Runtime.CompilerServices;
using Cangming.Player;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Cangming.World.Tests;

/// <summary>Makes real worlds from the game's own content, the same for the same seed.</summary>
static class TestWorld
{
    public static string ContentFolder { get; } = Path.GetFullPath(Path.Combine(SourceFolder(), "../../content"));

    private static bool hasTables;

    /// <summary>Brings the real tables back after a test that loaded its own.</summary>
    public static void LoadTables()
    {
        GameTables.Load(new FolderFileProvider(ContentFolder));
        hasTables = true;
    }

    public static GSWorld Create(long seed = 1, byte difficulty = 0)
    {
        // Not again for a test that has added rows of its own.
        if (!hasTables)
        {
            LoadTables();
        }

        Roll.Seed(seed);
        return GSWorld.Create(SceneTmpl.Find(1)!, 0, Founder.Make(difficulty));
    }

    /// <summary>The player's family, a founder with so many followers.</summary>
    public static GSForce Family(this GSWorld world, int followers = 5)
    {
        var family = world.playerForce!;
        while (family.actors.Count <= followers)
        {
            world.AddNewActor(UnitCreateTmpl.Find(1)!, family);
        }

        return family;
    }

    /// <summary>Lets whole years pass, events included, without a clock.</summary>
    public static void PassYears(this GSWorld world, int years)
    {
        for (var i = 0; i < years * GSWorld.PeriodsOfYear; i++)
        {
            world.PassPeriodWithEvents();
        }
    }

    /// <summary>Lets whole years pass in which the family is played.</summary>
    public static void PlayYears(this GSWorld world, int years)
    {
        var player = new ScriptedPlayer(new Window(world.playerForce!));
        for (var i = 0; i < years * GSWorld.PeriodsOfYear; i++)
        {
            player.Play();
            world.PassPeriodWithEvents();
        }
    }

    private static string SourceFolder([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
