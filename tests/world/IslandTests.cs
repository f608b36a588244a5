namespace Cangming.World.Tests;

public sealed class IslandTests
{
    private readonly GSWorld world = TestWorld.Create();

    private GSForce Family => world.playerForce!;

    [Fact]
    public void Ores_stay_in_their_range_and_make_room_for_people()
    {
        var island = Family.islands[0];
        for (var i = 0; i < GSIsland.MaxOreLevel; i++)
        {
            island.SetOreCount(i, 0);
        }

        island.SetOreCount(0, 3);
        island.SetOreCount(4, -2);
        island.SetOreCount(5, 7);
        Assert.Equal(3 * IslandResourceTmpl.Find(1)!.fairyNum, island.maxActorNum);
        island.ModOreCount(0, int.MaxValue);
        Assert.Equal((short.MaxValue, short.MaxValue), (island.oreCount[0], island.maxActorNum));
    }

    [Fact]
    public void Mortals_grow_by_twelve_in_a_thousand_up_to_what_the_land_bears()
    {
        var island = Family.islands[0];
        island.SetMortalsCount(-5);
        Assert.Equal(0, island.freeMortalsNum);
        var grown = 0;
        for (var i = 0; i < 1000; i++)
        {
            island.SetMortalsCount(100);
            island.GrowMortalsCount();
            grown += island.freeMortalsNum - 100;
        }

        Assert.InRange(grown, 1140, 1260);
        island.SetMortalsCount(int.MaxValue);
        island.GrowMortalsCount();
        Assert.Equal(island.tmpl.maxPeopleNum, island.freeMortalsNum);
    }

    [Fact]
    public void A_conquered_island_takes_its_buildings_with_it_and_loses_its_staff()
    {
        var island = GetSecondIsland();
        var other = world.forces.Values.First(it => !it.isPlayerForce);
        var altar = Build(24001);
        var actor = world.AddSupplementaryActor(UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), 1)!, Family, island);
        altar.SetTeamActor(actor.id, 0, false);
        Build(11001);
        Assert.Equal(Warehouses(), Family.itemMgr.spaceSizeList.Count);

        var window = new TestWindow(world);
        window.Received.Clear();
        island.SetHostForce(other.id, true);
        Assert.Equal((other, other.id), (island.force, window.All<IslandData>("GS.AddOrUpdateIsland").Last().hostForce));
        Assert.Equal(Warehouses(), Family.itemMgr.spaceSizeList.Count);
        Assert.Equal((0, false), (altar.Team().actorId[0], actor.canReborn));
        Assert.DoesNotContain(island, Family.islands);
        Assert.Contains(island, other.islands);

        int Warehouses() => Family.islands.Sum(it => it.buildMgr.buildMap.Values.Count(build => build.GetBuildType() == 11));

        GSBuild Build(int typeId)
        {
            Family.money = 100000;
            Assert.Equal(0, island.CreateBuild(typeId, 1, 1, false, true));
            return island.buildMgr.buildMap.Values.Last();
        }
    }

    [Fact]
    public void The_living_of_a_lost_island_go_home()
    {
        var island = GetSecondIsland();
        GSActor[] people = [.. Family.GetHomeCenterIsland()!.actors.Where(it => it != Family.ActorLeader).Take(3)];
        Array.ForEach(people, it => it.SetIsland(island));
        island.MoveActorToOther(null);
        Assert.Empty(island.actors);
        Assert.All(people, it => Assert.Equal(Family.GetHomeCenterIsland(), it.island));
    }

    [Fact]
    public void An_overrun_island_loses_its_people_for_good()
    {
        var island = GetSecondIsland();
        GSActor[] people = [.. Family.GetHomeCenterIsland()!.actors.Where(it => it != Family.ActorLeader).Take(2)];
        Array.ForEach(people, it => it.SetIsland(island));
        island.RemoveAllActor();
        Assert.Empty(island.actors);
        Assert.All(people, it => Assert.True(world.FindActor(it.id) == null && !Family.actors.Contains(it)));
    }

    [Fact]
    public void Dispatch_keeps_whom_the_island_wants_and_fetches_whom_it_lacks()
    {
        var home = Family.GetHomeCenterIsland()!;
        var island = GetSecondIsland();
        GSActor[] settled = [.. Enumerable.Range(0, 6).Select(_ => Create(island, 1))];
        settled[3].SetState(GSConstants.EAST_Explore);
        GSActor[] masters = [Create(home, 11), Create(home, 11), Create(home, 11)];
        masters[0].rootAttr.Clear();
        masters[0].rootAttr[1] = masters[0].rootAttr[2] = 50;
        Array.ForEach(home.actors.Except(masters).ToArray(), it => it.SetState(GSConstants.EAST_Explore));

        Array.Fill(island.autoDispatchRootLimit, true);
        island.ChangeAutoDispatchRoot(1, false);
        island.ChangeAutoDispatchLv(0, 3);
        island.ChangeAutoDispatchLv(1, 1);
        Assert.Equal(0, settled[5].state);
        island.ChangeAutoDispatch(true);

        var travelling = GSConstants.EAST_Dispatch;
        Assert.Equal([0, 0, 0, GSConstants.EAST_Explore, travelling, travelling], settled.Select(it => it.state));
        Assert.Equal(0, masters[0].state);
        Assert.Equal(1, masters.Count(it => it.state == travelling));
    }

    [Fact]
    public void Other_forces_fill_their_gaps_from_their_own_then_with_a_few_new_people()
    {
        var other = world.forces.Values.First(it => !it.isPlayerForce && it.islands.Count > 1);
        var island = other.islands[1];
        Array.ForEach(other.actors.ToArray(), it => it.SetIsland(other.islands[0]));
        var before = other.actors.Count;
        Array.ForEach(other.actors.ToArray(), it => it.realm = 0);
        Assert.Equal(1, island.TrySupplementaryNpcActor());
        Assert.Equal((before + 1, 1), (other.actors.Count, island.actors.Count));

        var band = island.tmpl.SupplementConfigs[0];
        for (var i = 0; i < 40; i++)
        {
            Create(other.islands[0], band.minRealm);
        }

        var missing = band.minCount - 1;
        Assert.Equal(0, island.TrySupplementaryNpcActorFromDispatch(band.minRealm, band.maxRealm, missing));
        Assert.Equal(missing, other.islands[0].actors.Count(it => it.state == GSConstants.EAST_Dispatch));
    }

    [Fact]
    public void An_island_comes_back_as_it_was_saved()
    {
        var island = Family.GetHomeCenterIsland()!;
        Family.money = 100000;
        var worker = island.actors[0];
        island.CreateBuild(27001, 5, 6, false, true);
        var pans = island.buildMgr.buildMap.Values.Last();
        pans.SetTeamActor(worker.id, 1, true);
        island.ChangeAutoDispatchLv(2, 7);
        island.ChangeAutoDispatch(true);
        world.SetWorldStartTime(5);
        var folder = Directory.CreateTempSubdirectory().FullName;
        try
        {
            Assert.True(world.Save(folder), world.ErrorInfoQue.FirstOrDefault());
            var loaded = GSWorld.Load(folder, 0)!.GetIsland(island.id)!;
            var same = loaded.buildMgr.FindBuild(pans.buildId)!;
            Assert.Equal((27, same.isLand), (loaded.actors.Single(it => it.id == worker.id).state, loaded));
            Assert.Equal(pans.Team().endTime, same.Team().endTime);
            Assert.Equal((island.reikiMax, island.reikiRecover, island.reikiCost), (loaded.reikiMax, loaded.reikiRecover, loaded.reikiCost));
            Assert.Equal(Bytes(island), Bytes(loaded));
        }
        finally
        {
            Directory.Delete(folder, true);
        }

        static byte[] Bytes(GSIsland it)
        {
            var buffer = new ByteBuffer(10000, 1000);
            it.SaveStableData(buffer);
            it.SaveVolatileData(buffer);
            return [.. buffer.GetReadableBuff()];
        }
    }

    private GSIsland GetSecondIsland()
    {
        var island = Family.islands.Find(it => it.id != Family.homeCenterIslandId)
            ?? world.islands.Values.First(it => it.force == null);
        island.SetHostForce(Family.id, false);
        return island;
    }

    private GSActor Create(GSIsland island, int realm) =>
        world.AddSupplementaryActor(UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), realm)!, island.force!, island);

    [Fact]
    public void Its_people_are_counted_by_stage()
    {
        var home = world.Family(7).GetHomeCenterIsland()!;
        foreach (var (actor, realm) in Family.actors.Zip([0, 1, 10, 11, 18, 19, 23, 30]))
        {
            actor.SetIsland(home);
            actor.realm = realm;
        }

        Assert.Equal($"岛屿(基地):{home.name},凡人-1,练气-2,筑基-1,金丹-1,元婴-1,化神-2,岛屿模板[{home.tmpl.id}]", home.GetAllActorsRealmInfo());
    }
}
