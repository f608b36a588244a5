using Cangming.Checker.Assets;
using Cangming.Player;

namespace Cangming.World.Tests;

/// <summary>A family that is played: it thrives, and its window always knows it as it is, also after a load.</summary>
public sealed class ScriptedPlayerTests : IDisposable
{
    private const int Years = 25;

    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_played_family_grows_and_its_window_knows_everything_about_it()
    {
        var world = TestWorld.Create(seed: 3, difficulty: 1);
        var family = world.playerForce!;
        Play(world, Years);

        Assert.InRange(family.actors.Count, 10, 500);
        Assert.True(family.completeQuest.Count >= 10, $"{family.completeQuest.Count} quests are done.");
        Assert.Contains(family.islands, static island => island.buildMgr.buildMap.Values.Any(static build => build.produceMap.Values.Any(build.IsProducing)));
        Assert.All(family.islands, StandsOnFreeGround);

        Assert.True(world.Save(folder));
        var loaded = GSWorld.Load(folder, 0)!;
        Assert.Null(WorldCheck.FindFault(loaded));
        Assert.Equal(family.money, loaded.playerForce!.money);
        Play(loaded, 3);
    }

    [Fact]
    public void Care_brings_the_head_further_but_no_golden_core_within_a_generation()
    {
        const int Generation = 30;
        const int GoldenCore = 15;
        var plain = RealmOfHead(isCareful: false, Generation);
        Assert.InRange(RealmOfHead(isCareful: true, Generation), plain + 1, GoldenCore - 1);
    }

    private static int RealmOfHead(bool isCareful, int years)
    {
        var world = TestWorld.Create(seed: 3, difficulty: 1);
        var player = new ScriptedPlayer(new Window(world.playerForce!), isCareful: isCareful);
        for (var period = 0; period < years * GSWorld.PeriodsOfYear; period++)
        {
            player.Play();
            world.PassPeriodWithEvents();
        }

        return world.playerForce!.ActorLeader!.realm;
    }

    private static void StandsOnFreeGround(GSIsland island)
    {
        var plan = Path.Combine(TestWorld.ContentFolder, IslandPlan.FileOf(island.tmpl.staticRes));
        var free = IslandPlan.Parse(File.ReadAllBytes(plan))!.ToGrid();
        foreach (var build in island.buildMgr.buildMap.Values.Where(it => !island.tmpl.buildingConcealId.Any(id => BuildingKind.Of(id) == it.GetBuildType())))
        {
            var row = BuildingInfo.Find(build.typeId)!;
            foreach (var cell in free.BottomCell((build.x, build.y), row.width, row.height)!.Value.Footprint(row.width, row.height))
            {
                Assert.True(free[cell], $"{row.name} stands on {cell}, which is blocked or taken.");
                free[cell] = false;
            }
        }
    }

    private static void Play(GSWorld world, int years)
    {
        var window = new Window(world.playerForce!);
        var player = new ScriptedPlayer(window);
        for (var period = 0; period < years * GSWorld.PeriodsOfYear; period++)
        {
            player.Play();
            world.PassPeriodWithEvents();
            window.Copy.Merge();
            Assert.Null(CopyComparison.FindDifference(world.playerForce!, window.Copy));
        }
    }
}
