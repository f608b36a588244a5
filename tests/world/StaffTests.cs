/*
 * Checks who may work, sleep or stand guard in the buildings of an island, by hand and through the
 * family's automatic staffing. TestBuilds.CreateIsland provides a home island cleared of buildings
 * and loads the tests' own rows, so Dispose has to load the tables again. A place in a team and an
 * actor's state must agree: giving a place sets the state, and losing it brings the state back to
 * 0. SetTeamActor takes an actor id and a place, where -1 lets the building choose and id 0
 * empties the place.
 */
namespace Cangming.World.Tests;

public sealed class StaffTests : IDisposable
{
    private readonly GSIsland island = TestBuilds.CreateIsland();

    private GSForce Family => island.force!;

    public void Dispose() => TestWorld.LoadTables();

    [Fact]
    public void Only_idle_members_who_live_here_get_a_place()
    {
        var kitchen = island.Put(TestBuilds.Kitchen);
        var member = island.AddWorker();
        var busy = island.AddWorker();
        busy.SetState(GSConstants.EAST_Explore);
        var away = island.AddWorker();
        away.SetIsland(island.world.islands.Values.First(it => it.force == null));
        var stranger = island.world.actors.First(it => it.force is { isPlayerForce: false });
        // In turn: away exploring, living on another island, belonging to another force, and two
        // ids that nobody has.
        foreach (var id in new[] { busy.id, away.id, stranger.id, -1, int.MaxValue })
        {
            kitchen.SetTeamActor(id, -1, true);
        }

        kitchen.SetTeamActor(member.id, 3, true);
        // Of the negative numbers only -1 asks for a free place. Others are refused, as is 3,
        // which lies past the end of the array.
        kitchen.SetTeamActor(member.id, int.MinValue, true);
        Assert.Equal([0, 0, 0], kitchen.Team().actorId);

        kitchen.SetTeamActor(member.id, -1, true);
        // Asking again must not give the same member a second place.
        kitchen.SetTeamActor(member.id, -1, true);
        Assert.Equal([member.id, 0, 0], kitchen.Team().actorId);
    }

    [Fact]
    public void The_last_place_changes_hands_when_all_are_taken()
    {
        var bed = island.Put(TestBuilds.Bed);
        var first = island.AddWorker();
        var second = island.AddWorker();
        bed.SetTeamActor(first.id, -1, false);
        Assert.True(bed.IsFullActor());
        // The bed takes one person although its array has three entries, so a newcomer replaces
        // the sleeper, who loses both state and buff.
        bed.SetTeamActor(second.id, -1, false);

        Assert.Equal([second.id, 0, 0], bed.Team().actorId);
        Assert.Equal((0, false), (first.state, first.IsHaveBuff(TestBuilds.Cheer)));
        Assert.Equal((95, true), (second.state, second.IsHaveBuff(TestBuilds.Cheer)));
    }

    [Fact]
    public void Who_goes_away_leaves_place_and_post_behind()
    {
        var mill = island.Put(TestBuilds.Mill);
        var bed = island.Put(TestBuilds.Bed);
        var worker = island.AddWorker();
        var guard = island.AddWorker();
        mill.SetTeamActor(worker.id, 0, false);
        island.buildMgr.ChangeGuard(Family, bed.buildId, guard.id);
        // Refused, because the worker has a place in the mill. The next call is refused too,
        // because the guard already has a post at the bed.
        island.buildMgr.ChangeGuard(Family, mill.buildId, worker.id);
        island.buildMgr.ChangeGuard(Family, mill.buildId, guard.id);
        Assert.Equal((guard.id, 95, 0), (bed.guardId, guard.state, mill.guardId));

        // Leaving the family and dying take different paths, and each must clear what the building
        // remembers.
        Assert.True(worker.LeaveForce());
        guard.OnDead();
        Assert.Equal((0, 0), (mill.Team().actorId[0], bed.guardId));
        Assert.Equal(GSConstants.EAST_Dispatch, worker.state);
    }

    [Fact]
    public void Those_who_await_rebirth_may_work_elsewhere()
    {
        Family.money = 20000;
        var altar = island.Put(24001);
        var mill = island.Put(TestBuilds.Mill);
        var actor = island.AddWorker();
        altar.SetTeamActor(actor.id, 0, false);
        // Waiting at the altar doesn't count as being busy, so the actor keeps that place while he
        // works in the mill.
        mill.SetTeamActor(actor.id, 0, false);
        Assert.Equal((91, true), (actor.state, actor.canReborn));

        island.buildMgr.RemoveAllBuildActor();
        // Clearing the buildings ends the work but not the wait for rebirth; only removing the
        // altar ends that.
        Assert.Equal((0, true, actor.id), (actor.state, actor.canReborn, altar.Team().actorId[0]));
        mill.SetTeamActor(actor.id, 0, false);
        island.RemoveBuild(altar, BuildingInfo.Find(altar.typeId));
        Assert.Equal((91, false), (actor.state, actor.canReborn));
    }

    [Fact]
    public void The_family_staffs_by_office_realm_roots_and_skill()
    {
        // Takes everybody already here out of the choice, so that only the five new workers can be
        // picked.
        Array.ForEach(island.actors.ToArray(), it => it.SetState(GSConstants.EAST_Explore));
        var idle = island.Put(TestBuilds.Kitchen);
        var kitchen = island.Put(TestBuilds.Kitchen);
        kitchen.SetTeamProduce(TestBuilds.Soup);
        var orchard = island.Put(23001);
        orchard.SetTeamProduce(0);
        GSActor[] people = [.. Enumerable.Range(0, 5).Select(_ => island.AddWorker())];
        foreach (var actor in people)
        {
            (actor.realm, actor.position) = (1, 1);
            // All five start equal, with the same medicine skill from AddWorker and no roots, so
            // each change below is the only thing that sets a person apart.
            actor.attValue[AttrShowType.attr_plant] = 9000;
            actor.rootAttr.Clear();
        }

        people[0].position = 0;
        people[1].realm = 11;
        people[2].attValue[AttrShowType.attr_plant] = 12000;
        Array.Fill(Family.positionProduces[0].produce, true);
        Family.ChangeAutoProduceLv(0, true);
        Family.ChangeAutoProduceBuild(0, true);
        Family.ChangeAutoProduceBuild(2, true);
        // There is no such kind of building, and the call must do no harm.
        Family.ChangeAutoProduceBuild(9, true);
        Family.ChangeAutoProduceTime(1);

        // The first two people are passed over for their position and realm. The one with 12000
        // goes to the orchard, and the other two fill the kitchen's two places. The second kitchen
        // has no recipe and gets nobody.
        Assert.Equal([people[3].id, people[4].id, 0], kitchen.Team().actorId);
        Assert.Equal([people[2].id, 0, 0], orchard.Team().actorId);
        Assert.Equal([0, 0, 0], idle.Team().actorId);
        Assert.Equal([0, 0], people[..2].Select(it => it.state));
    }

    [Theory]
    [InlineData(1, 6)]
    [InlineData(2, 2)]
    [InlineData(3, 1)]
    [InlineData(9, 0)]
    public void The_staff_is_renewed_every_year_every_five_or_every_ten(byte setting, int rounds)
    {
        var orchard = island.Put(23001);
        var actor = island.AddWorker();
        (actor.realm, actor.position) = (1, 1);
        actor.rootAttr.Clear();
        Array.ForEach(island.actors.ToArray(), it => it.SetState(it == actor ? 0 : GSConstants.EAST_Explore));
        Array.Fill(Family.positionProduces[0].produce, true);
        Family.ChangeAutoProduceLv(0, true);
        Family.ChangeAutoProduceBuild(2, true);
        // Set directly, because ChangeAutoProduceTime may staff the buildings at once, before the
        // count begins.
        Family.autoProduceTime = setting;
        var staffed = 0;
        // Years 5 to 10 give six rounds when staffing is yearly, two when it falls on years 5 and
        // 10, and one when only year 10 counts. An unknown setting gives none.
        for (var year = 5; year <= 10; year++)
        {
            island.world.SetWorldStartTime(year * GSWorld.PeriodsOfYear);
            Family.UpdateActorAutoProduce();
            staffed += actor.state == 0 ? 0 : 1;
            // Empties the place so that the actor is idle again and next year's staffing can be
            // seen.
            orchard.SetTeamActor(0, 0, false);
        }

        Assert.Equal(rounds, staffed);
    }
}
