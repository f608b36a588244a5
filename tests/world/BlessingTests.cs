using Cangming.Player;

namespace Cangming.World.Tests;

/// <summary>What the buildings of an island do for those who are at home there, and for nobody else.</summary>
public sealed class BlessingTests : IDisposable
{
    private const int Spring = 18001;

    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly GSIsland home;

    public BlessingTests()
    {
        family = world.Family();
        home = family.GetHomeCenterIsland()!;
        family.money = 100000;
        foreach (var build in home.buildMgr.buildMap.Values.ToArray())
        {
            home.RemoveBuild(build, BuildingInfo.Find(build.typeId));
        }

        Assert.Equal(0, home.CreateBuild(Spring, 1, 1, false, true));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void A_spring_does_good_while_it_runs()
    {
        home.AddAttValue(GSIsland.kAttrType_reikiCount, -home.reiki - 1500);
        Assert.Equal(0, home.reiki);
        var newcomer = world.AddNewActor(UnitCreateTmpl.Find(1)!, family);
        Expect(false);
        home.reiki = -1500;     // as older saves have it
        Assert.True(world.Save(folder));
        Assert.Equal(0, GSWorld.Load(folder, 0)!.GetIsland(home.id)!.reiki);
        home.reiki = 0;

        home.AddAttValue(GSIsland.kAttrType_reikiCount, 2500);
        Assert.Equal(2500, home.reiki);
        Expect(true);

        home.SetAttValue(GSIsland.kAttrType_reikiCount, 0);
        Assert.Equal(0, home.buildMgr.BuildRepair(family, home.buildMgr.GetTypeBuild(BuildingKind.Spring)!.buildId));
        Expect(true);

        void Expect(bool does)
        {
            Assert.Equal(does, newcomer.IsHaveBuff(BuildingInfo.Find(Spring)!.islandBuff));
            Assert.Null(WorldCheck.FindFault(world));
            Assert.True(world.Save(folder));
            Assert.Null(WorldCheck.FindFault(GSWorld.Load(folder, 0)!));
        }
    }

    [Theory]
    [InlineData("raid")]
    [InlineData("exploration")]
    public void Who_is_away_does_without_until_the_way_home_is_over(string party)
    {
        var member = family.actors[^1];
        if (party == "raid")
        {
            Assert.True(world.StartExpedition(family, world.forces.Values.Last().islands[0], null, [member], false));
        }
        else
        {
            family.SetExploreActor(member.id, 0);
            family.SetExploreId(ExpeditionTmpl.configs.Values.First(it => it.needState <= member.realm).id);
            family.StartExplore();
        }

        var better = BuildingInfo.Find(Spring + 1)!;
        home.buildMgr.BuildLevelUpEffect(home.buildMgr.GetTypeBuild(BuildingKind.Spring)!, BuildingInfo.Find(Spring)!, better);
        Assert.Equal((true, false), (family.ActorLeader!.IsHaveBuff(better.islandBuff), member.IsHaveBuff(better.islandBuff)));
        Assert.Null(WorldCheck.FindFault(world));

        // Whoever joins another force on the way is at home there at once.
        var other = world.forces.Values.First(it => !it.isPlayerForce && it.islands[0].buildMgr.buildMap.Count > 0);
        member.SetIsland(other.islands[0]);
        member.SetForce(other);
        Assert.Null(WorldCheck.FindFault(world));
    }
}
