/*
 * Checks parties on their way to an island: arrival, conquest, return, and members lost in
 * between. SetOut sends three people of a force and returns their team, and PassUntil moves the
 * time to the moment a test needs. Then the tests look at the islands, at the state of the people,
 * and at what the window was told.
 */
namespace Cangming.World.Tests;

public sealed class ExpeditionTests
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly GSForce raider;
    private readonly GSIsland home;
    private readonly TestWindow window;

    public ExpeditionTests()
    {
        family = world.Family();
        home = family.islands[0];
        // SetOut sends three, so the raider needs at least that many.
        raider = world.forces.Values.First(it => !it.isPlayerForce && it.actors.Count >= 3);
        window = new TestWindow(world);
        window.Received.Clear();
    }

    [Fact]
    public void Who_takes_an_island_stays_there()
    {
        var target = world.islands.Values.First(it => it.force == null);
        var team = SetOut(raider, target);
        PassUntil(team.endTime);

        Assert.Same(raider, target.force);
        Assert.Empty(world.mapFight);
        Assert.Equal(team.id, window.One<S2C_DeleteFightTeam>("S2C_DeleteFightTeam").id);
        Assert.All(team.actorList, id => Assert.Equal((target, 0), (world.FindActor(id)!.island, world.FindActor(id)!.state)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]      // the way home does not depend on when the world was saved
    public void The_way_home_is_as_long_as_the_way_out(bool isSaved)
    {
        var team = SetOut(family, raider.islands[0]);
        var start = world.nowWorldTime;
        PassUntil(start + 4);
        if (isSaved)
        {
            // These two are called in the middle of the way, and the result must be the same as
            // without them.
            world.UpdateFightTeamCostTime(team);
            world.UpdateFightTeamEndTime(team);
        }

        PassUntil(start + 6);
        // Six periods out mean six back, so the team is home at start + 12. The second call must
        // change nothing, neither turn the team round again nor move its end.
        world.CancelExpedition(family, team.id);
        world.CancelExpedition(family, team.id);

        Assert.Equal((true, start + 12), (team.isBack, team.endTime));
        PassUntil(start + 12);
        Assert.All(team.actorList, id => Assert.Equal((home, 0), (world.FindActor(id)!.island, world.FindActor(id)!.state)));
    }

    [Fact]
    public void The_family_loses_goods_but_not_its_last_island()
    {
        family.money = 1000;
        family.actors.ForEach(it => it.SetState(GSConstants.EAST_Explore));     // nobody is at home
        PassUntil(SetOut(raider, home).endTime);

        // The defence fails for want of defenders, and a fifth of the 1000 is lost, but the island
        // stays with the family.
        Assert.Same(family, home.force);
        Assert.Equal(800, family.money);
        Assert.Equal(-200, world.GetForcesFriendship(family.id, raider.id));
        var mail = window.One<FightMailData>("GS.AddFightMail");
        Assert.Equal((false, $"守卫{home.name}战报"), (mail.win, mail.title));
        Assert.Equal($"守卫{home.name}失败,敌人无阵亡,我方无阵亡，我方失去：灵石*200", mail.content);
    }

    [Fact]
    public void The_window_sees_a_party_lose_its_last()
    {
        var team = SetOut(family, raider.islands[0]);
        // The list shrinks as members leave, so the loop walks over a copy.
        foreach (var id in team.actorList.ToArray())
        {
            world.FindActor(id)!.SetForce(null);
        }

        var told = window.All<FightTeamData>("GS.AddOrUpdateFightTeam");
        var kept = told[0];
        Assert.Equal(3, kept.actors.Count);
        // The messages are applied in order to the first one, as a window would do it. The last
        // has to empty the party, not just leave out the change.
        told.ForEach(kept.Update);
        Assert.Empty(kept.actors);
    }

    [Fact]
    public void Who_dies_on_the_way_is_no_longer_on_board()
    {
        var team = SetOut(family, raider.islands[0]);
        var dead = world.FindActor(team.actorList[0])!;
        window.Received.Clear();

        dead.OnDying(EventProc.kTrigType_Actor_Dying);
        // The death is only complete once the period has passed and its events were worked off.
        world.PassPeriodWithEvents();

        Assert.DoesNotContain(dead.id, team.actorList);
        Assert.DoesNotContain(dead.id, window.All<FightTeamData>("GS.AddOrUpdateFightTeam").Last().actors.Select(static it => it.actorId));
    }

    private GSFightTeamData SetOut(GSForce force, GSIsland target)
    {
        // The party must start from one island, that of the first actor, and state 0 makes its
        // members free to go.
        List<GSActor> party = [.. force.actors.Where(it => it.island == force.actors[0].island).Take(3)];
        party.ForEach(it => it.state = 0);
        Assert.True(world.StartExpedition(force, target, null, party, true));
        // The new team is the last one in mapFight.
        return world.mapFight.Values.Last();
    }

    // Only time and the teams move: nothing else shall come between.
    private void PassUntil(int time)
    {
        // Time goes on by single steps, so the teams are updated at each one and no arrival is
        // skipped. If the time has already come, nothing happens.
        while (world.nowWorldTime < time)
        {
            world.SetWorldStartTime(world.worldStartTime + 1);
            world.UpdateExpeditionFight();
        }
    }
}
