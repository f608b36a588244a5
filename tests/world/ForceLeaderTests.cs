/*
 * Checks how a force passes from one leader to the next, when it ends and how its generations are
 * counted. Deaths and departures only change the members; it is GSForce.Update that then names the
 * new leader or ends the force, so the tests call it themselves after each change.
 */
namespace Cangming.World.Tests;

public sealed class ForceLeaderTests
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;

    public ForceLeaderTests() => family = world.Family();

    [Fact]
    public void The_eldest_generation_inherits_before_the_highest_realm_and_of_equals_the_latest()
    {
        foreach (var actor in family.actors)
        {
            (actor.generation, actor.realm) = (0, 9);
        }

        // All are equal now, and the last in the list is chosen.
        Assert.Same(family.actors[^1], family.SelectNextLeader());

        // Generation 1 with realm 3 goes before generation 0 with realm 9, so the realm decides
        // only within a generation. Whoever has reached the end of his life is passed over.
        var kin = family.actors[0];
        (kin.generation, kin.realm) = (1, 3);
        Assert.Same(kin, family.SelectNextLeader());

        kin.age = kin.GetLife();
        Assert.NotSame(kin, family.SelectNextLeader());
    }

    [Fact]
    public void A_named_successor_takes_over_from_a_dead_leader()
    {
        var leader = family.ActorLeader!;
        // Leaves out the one who would be chosen anyway, so that only the nomination can explain
        // the result.
        var named = family.actors.First(it => it != leader && it != family.SelectNextLeader());
        int generation = family.leaderGeneration;
        family.SetNextActorLeaderId(named.id);
        leader.OnDying(EventProc.kTrigType_Actor_Dying);

        family.Update(false);

        Assert.Same(named, family.ActorLeader);
        Assert.Equal((generation + 1, 0), (family.leaderGeneration, family.nextLeaderId));
        Assert.Equal(10000, named.loyalty);
    }

    [Fact]
    public void A_family_without_heirs_ends_and_the_window_hears_nothing_more()
    {
        var window = new TestWindow(world);
        // Goes through a copy, as leaving the force takes the actor out of the list.
        foreach (var actor in family.actors.ToArray())
        {
            actor.SetForce(null);
        }

        family.Update(false);
        // A second update and a change of money must send nothing after GS.GameOver, which has to
        // remain the last message.
        family.Update(false);
        family.AddMoney(1);

        Assert.True(family.isDead);
        Assert.Equal("GS.GameOver", window.Received[^1].Route);
    }

    [Fact]
    public void A_force_ends_with_its_last_island()
    {
        var sect = world.forces.Values.First(it => it is { isPlayerForce: false, islands.Count: 1 });
        var island = sect.islands[0];
        island.RemoveAllActor();
        island.SetHostForce(family.id, true);

        sect.Update(false);
        sect.Update(false);

        Assert.True(sect.isDead);
    }

    /// <summary>
    /// Generation 1 covers only times 0 to 35. The second runs from 36 to 1115, which is 1080
    /// periods or 30 years of 36.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(35, 1)]
    [InlineData(36, 2)]
    [InlineData(1115, 2)]
    [InlineData(1116, 3)]
    public void A_generation_lasts_thirty_years(int time, int generation) =>
        Assert.Equal(generation, GSForce.GetFamilyGeneration(time));
}
