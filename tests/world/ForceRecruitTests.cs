/*
 * Checks how outsiders come into the family and whom members marry. Candidate has the world create
 * an outsider for the family, and the recruiting settings in force at that moment decide whether
 * he is accepted or has to wait. Both kinds stand in waitRecruitActors until the next update,
 * which takes in the accepted. A test must therefore set its switches and filters before it calls
 * Candidate.
 */
namespace Cangming.World.Tests;

public sealed class ForceRecruitTests
{
    private const int Outsider = 1;

    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;

    public ForceRecruitTests() => family = world.Family();

    [Fact]
    public void An_accepted_candidate_joins_at_the_next_update_and_a_refused_one_is_gone()
    {
        var window = new TestWindow(world);
        var accepted = Candidate();
        // The switch is turned off between the two, so the first is already accepted while the
        // second waits for the player's word.
        family.ChangeAutoRecruit(false);
        var refused = Candidate();
        Assert.Equal([accepted, refused], family.waitRecruitActors);

        family.Update(false);
        Assert.Contains(accepted, family.actors);
        Assert.Same(family.GetHomeCenterIsland(), accepted.island);

        // Actor id 0 means all who still wait, here only the refused one. He is also removed from
        // the world, and the window is told his id.
        window.Ask("C2S_RecruitActor", new C2S_RecruitActor { actorId = 0, agree = false });
        Assert.Empty(family.waitRecruitActors);
        Assert.Null(world.FindActor(refused.id));
        Assert.Equal(refused.id, window.One<S2C_RemoveActor>("S2C_RemoveActor").actorId);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_was_to_join_when_the_game_was_left_joins_when_it_goes_on(bool auto)
    {
        family.ChangeAutoRecruit(auto);
        var candidate = Candidate();
        var folder = Directory.CreateTempSubdirectory("recruits").FullName;
        Assert.True(world.Save(folder));
        var loaded = GSWorld.Load(folder, world.recordIndex)!;
        Directory.Delete(folder, recursive: true);

        loaded.PassPeriodWithEvents();

        // The two checks exclude each other: the candidate is either a member with an island or
        // still on the waiting list, as the switch stood when the game was saved.
        Assert.Equal(auto, loaded.playerForce!.FindActor(candidate.id) is { island: not null });
        Assert.Equal(!auto, loaded.playerForce.FindRecruitActor(candidate.id) is not null);
    }

    [Fact]
    public void The_filters_let_through_only_whom_the_player_wants()
    {
        family.ChangeAutoRecruit(false);
        var candidate = Candidate();
        // Sets the field itself, because ChangeAutoRecruit(true) would also look again at those
        // who wait and could take the candidate in.
        family.autoRecruit = true;

        Assert.True(Passes());
        family.ChangeRecruitFlair((short)(candidate.flair + 1));
        Assert.False(Passes());
        family.ChangeRecruitFlair(candidate.flair);
        Assert.True(Passes());
        // The switches for roots are indexed by their number less one, so a candidate with three
        // roots is let in or kept out by entry 2.
        family.ChangeAutoRecruitRoot(candidate.GetRootAttrCount() - 1, false);
        Assert.False(Passes());

        bool Passes()
        {
            family.autoRecruitActorList.Clear();
            family.CheckAutoRecruitActor(candidate);
            return family.autoRecruitActorList.Count == 1;
        }
    }

    [Fact]
    public void Who_was_not_wanted_waits_until_the_switch_is_turned_on_anew()
    {
        family.ChangeRecruitFlair(short.MaxValue);
        var candidate = Candidate();
        // Lowering the filter does not look at the waiting again, so the update leaves the
        // candidate where he is. Only the call of ChangeAutoRecruit further down does that.
        family.ChangeRecruitFlair(0);
        family.GetHomeCenterIsland()!.SetOreCount(0, 100);
        family.Update(false);
        Assert.Contains(candidate, family.waitRecruitActors);

        family.ChangeAutoRecruit(true);
        family.Update(false);
        Assert.Contains(candidate, family.actors);
    }

    [Fact]
    public void People_marry_whoever_is_nearest_in_age_but_no_kin()
    {
        var sect = world.forces.Values.First(it => !it.isPlayerForce && it.actors.Count > 4);
        var actor = sect.actors[0];
        // Puts everybody out of reach at the age of 500, so that only the two partners given a
        // fitting age can be chosen.
        foreach (var other in sect.actors)
        {
            (other.age, other.generation) = (500, 0);
        }

        GSActor[] partners = [.. sect.actors.Where(it => it.sex != actor.sex).Take(2)];
        // Against 30, the ages 25 and 33 are 5 and 3 years away, so the second partner is nearer.
        // He or she drops out once the actor is listed among the children, and the first drops out
        // when the generations differ, which leaves nobody.
        actor.age = 30;
        (partners[0].age, partners[1].age) = (25, 33);
        Assert.Same(partners[1], sect.RandomDistributionSpouse(actor));

        partners[1].children.Add(actor.id);
        Assert.Same(partners[0], sect.RandomDistributionSpouse(actor));

        (actor.generation, partners[0].generation) = (1, 2);
        Assert.Null(sect.RandomDistributionSpouse(actor));
    }

    private GSActor Candidate() => world.AddOutsiderDiscipleActor(family, Outsider);
}
