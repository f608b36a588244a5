/*
 * Checks what buildings cost, how they grow, and how they use up the island's reiki. Each test
 * gets its own island, whose force pays from its money and goods. CreateBuild, BuildLevelUp and
 * BuildRepair answer 0 when they succeed and another number for each kind of refusal, so the tests
 * change one condition at a time and watch the number change. Put sets up a building directly
 * where its price is not the point.
 */
namespace Cangming.World.Tests;

public sealed class BuildTests : IDisposable
{
    private readonly GSIsland island = TestBuilds.CreateIsland();

    private GSForce Family => island.force!;

    /// <summary>
    /// The config tables are static, so they are loaded again after each test to keep its rows from
    /// reaching the next one.
    /// </summary>
    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void A_tower_costs_money_and_goods_and_stands_once_on_an_island_and_twice_in_a_force()
    {
        GSIsland[] islands = [island, .. island.world.islands.Values.Where(it => it.force == null).Take(2)];
        islands[1].SetHostForce(Family.id, false);
        islands[2].SetHostForce(Family.id, false);
        Assert.Equal(1, island.CreateBuild(94009, 1, 1, false, true));
        // The swords are still missing, which gives 5. The refusal must leave money and herbs as
        // they were.
        Assert.Equal(5, TryBuild(0));
        Assert.Equal((1000, 100), (Family.money, Family.itemMgr.GetItemNum(TestItems.Herb)));

        Family.itemMgr.Add(TestItems.Sword);
        Family.itemMgr.Add(TestItems.Sword);
        // A tower takes 100 money, 10 herbs and one sword. The second sword goes into the tower on
        // the next island.
        Assert.Equal(0, TryBuild(0));
        Assert.Equal((900, 90, 200), (Family.money, Family.itemMgr.GetItemNum(TestItems.Herb), Family.itemMgr.maxSize));
        Assert.Equal(6, TryBuild(0));
        Assert.Equal(0, TryBuild(1));
        Assert.Equal(7, TryBuild(2));

        var tower = island.buildMgr.GetTypeBuild(94)!;
        // Two towers left 800 money, and pulling one down returns 60. It also frees a place in the
        // force, so the third island no longer answers 7. With 99 money it answers 3 although
        // swords are missing too, so money is checked before goods.
        Family.RemoveBuild(island.id, tower.buildId);
        Assert.Equal(860, Family.money);
        Assert.Equal(3, TryBuild(2, 99));
        Assert.Equal(5, TryBuild(2));

        // A given sum of money holds for this one call, and the old balance is put back
        // afterwards. With -1 the force pays from what it has, and the price stays spent.
        int TryBuild(int index, int money = -1)
        {
            var before = Family.money;
            Family.money = money < 0 ? before : money;
            var error = islands[index].CreateBuild(TestBuilds.Tower, 1, 1, false, true);
            Family.money = money < 0 ? Family.money : before;
            return error;
        }
    }

    [Fact]
    public void A_level_needs_ore_money_and_goods_and_takes_them_only_together()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        Family.money = 299;
        Assert.Equal(1, LevelUp(-1));
        Assert.Equal(3, LevelUp(kitchen.buildId));
        Family.money = 300;
        island.SetOreCount(1, 9);
        Assert.Equal(4, LevelUp(kitchen.buildId));
        island.SetOreCount(3, 1);
        Assert.Equal(5, LevelUp(kitchen.buildId));
        // None of the refusals so far may have taken a part of the price.
        Assert.Equal((300, 100), (Family.money, Family.itemMgr.GetItemNum(TestItems.Herb)));
        Family.itemMgr.Add(TestItems.Sword);
        Assert.Equal(0, LevelUp(kitchen.buildId));
        Assert.Equal((0, 90, TestBuilds.BigKitchen), (Family.money, Family.itemMgr.GetItemNum(TestItems.Herb), kitchen.typeId));
        // The money is at 0 by now, yet the answer is 2 and not 3: that there is no next level is
        // found out before the price.
        Assert.Equal(2, LevelUp(kitchen.buildId));

        int LevelUp(int buildId) => island.buildMgr.BuildLevelUp(Family, buildId);
    }

    [Fact]
    public void The_dead_raise_a_building_whose_buffs_outlast_the_change()
    {
        var bed = island.Put(TestBuilds.Bed);
        var sleeper = island.AddWorker();
        bed.SetTeamActor(sleeper.id, -1, false);
        GSActor[] dead = [island.AddWorker(), island.AddWorker(), island.AddWorker()];
        // The type is checked before each death is counted, so the bed must stay as it is after
        // one and two deaths and change with the third.
        foreach (var actor in dead)
        {
            actor.realm = 1;
            Assert.Equal(TestBuilds.Bed, bed.typeId);
            island.buildMgr.CheckActorDead(actor);
        }

        Assert.Equal((TestBuilds.BetterBed, 0), (bed.typeId, bed.lvPoints));
        Assert.True(sleeper.IsHaveBuff(TestBuilds.Cheer) && sleeper.IsHaveBuff(TestBuilds.Comfort));
        Assert.Equal(95, sleeper.state);
        // Six more calls, two for each of the dead, leave the better bed at 3 points and do not
        // change its type.
        Array.ForEach([.. dead, .. dead], island.buildMgr.CheckActorDead);
        Assert.Equal((TestBuilds.BetterBed, 3), (bed.typeId, bed.lvPoints));

        island.RemoveBuild(bed, BuildingInfo.Find(bed.typeId));
        Assert.False(sleeper.IsHaveBuff(TestBuilds.Cheer) || sleeper.IsHaveBuff(TestBuilds.Comfort));
        Assert.Equal(0, sleeper.state);
    }

    [Fact]
    public void A_dry_spring_stops_the_work_until_it_is_repaired()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        kitchen.SetTeamActor(island.AddWorker().id, 0, false);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        // Emptied before the spring is put up, so that the 1000 below are the spring's alone.
        island.reiki = island.reikiMax = 0;
        var spring = island.Put(TestBuilds.Spring);
        // Otherwise UpdateReiki could buy what is missing, and the spring would not run dry.
        spring.autoSupplyReiki = false;
        Assert.Equal((1000, 1000), (island.reiki, island.reikiMax));
        Assert.Equal(8, island.buildMgr.BuildRepair(Family, spring.buildId));

        island.reiki = 1;
        island.reikiRecover = 0;
        island.UpdateReiki();
        island.UpdateReiki();
        Assert.Equal((0, 0), (island.reiki, kitchen.Team().endTime));
        Assert.Equal(8, island.buildMgr.BuildRepair(Family, kitchen.buildId));
        // The repair costs 45 and fills the store again. The kitchen's work resumes by itself,
        // without a call to the kitchen.
        Assert.Equal(0, island.buildMgr.BuildRepair(Family, spring.buildId));
        Assert.Equal((1000, 955), (island.reiki, Family.money));
        Assert.NotEqual(0, kitchen.Team().endTime);
    }

    [Fact]
    public void Reiki_is_bought_by_the_hundred_as_far_as_the_money_goes()
    {
        var spring = island.Put(TestBuilds.Spring);
        Assert.True(spring.autoSupplyReiki);
        (island.reikiMax, island.reiki, island.reikiRecover) = (1000, 840 + island.reikiCost, 10);
        // The cost cancels out: 840 + 10 = 850, and one hundred for 1 money makes 950. Another
        // hundred would exceed the maximum of 1000.
        island.UpdateReiki();
        Assert.Equal((950, 999), (island.reiki, Family.money));

        Family.money = 3;
        island.reiki = 100;
        // Recovery equal to the cost leaves the 100 as they are, so 3 money buy 300 more and the
        // store ends at 400.
        island.reikiRecover = island.reikiCost;
        island.UpdateReiki();
        Assert.Equal((400, 0), (island.reiki, Family.money));
    }

    [Fact]
    public void The_reiki_cost_follows_realms_work_and_retreat()
    {
        var before = island.reikiCost;
        var actor = island.AddWorker();
        actor.realm = 11;
        var breath = RoleState.GetRealm(actor.realm)!.reikiCost;
        // If this realm cost nothing, the sums below would hold without proving anything.
        Assert.True(breath > 0);
        Assert.Equal(before + breath, island.reikiCost);

        var kitchen = island.Put(TestBuilds.Kitchen);
        kitchen.SetTeamActor(actor.id, 0, false);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        Assert.Equal(before + breath + 5, island.reikiCost);
        kitchen.SetTeamActor(0, 0, false);
        Assert.Equal(before + breath, island.reikiCost);

        var cave = island.Put(22001);
        cave.SetTeamActor(actor.id, 0, false);
        // In the cave the actor's own cost is dropped altogether, and CancelActor brings it back.
        Assert.Equal(before, island.reikiCost);
        island.buildMgr.CancelActor(actor);
        Assert.Equal(before + breath, island.reikiCost);
    }
}
