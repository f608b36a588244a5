/*
 * Checks how a family's exploration is timed, interrupted, finished and started again. The
 * constructor adds an expedition of its own, 901 with a needTime of 30, picks a party of two and
 * chooses that expedition. SetOut then fills the slots and starts, and PassUntil moves the clock.
 * The expedition tables are shared with other tests, so Dispose loads them afresh.
 */
namespace Cangming.World.Tests;

public sealed class ExploreTests : IDisposable
{
    private readonly GSWorld world;
    private readonly GSForce family;
    private readonly GSActor[] party;

    public ExploreTests()
    {
        TestWorld.LoadTables();
        ExpeditionTmpl.AddConfigsByJson("""
            {"data":[{"id":901,"name":"试航","needTime":30,"needState":1,"otherText":[7],"fightText":[8],"rewardText":[9]}]}
            """);
        world = TestWorld.Create();
        family = world.Family();
        // Both have a search value of exactly 10000, so only the size of the party decides the
        // pace: the 30 take one person 30 periods and two people 15.
        party = [.. family.actors.Where(static it => it.attValue[AttrShowType.attr_search] == 10000).TakeLast(2)];
        family.SetExploreId(901);
    }

    public void Dispose() => TestWorld.LoadTables();

    [Theory]
    [InlineData(1, 30)]
    [InlineData(2, 15)]
    public void A_larger_party_is_faster(int size, int periods)
    {
        SetOut(size);
        Assert.Equal(world.nowWorldTime + periods, family.exploreEndTime);
    }

    [Fact]
    public void Work_done_before_a_save_is_kept()
    {
        SetOut(2);
        var end = family.exploreEndTime;
        PassUntil(5);
        // Two people have done 10 of the 30 after 5 periods. The 20 left take them 10 more, so the
        // end worked out anew is still 15.
        family.UpdateExploreCostTime();
        family.LoadInitExploreTime();

        Assert.Equal((10, end), (family.exploreCostTime, family.exploreEndTime));
    }

    [Fact]
    public void The_party_comes_home_with_a_story_and_stays_together()
    {
        var window = new TestWindow(world);
        SetOut(2);
        PassUntil(14);
        family.UpdateExploreResult();
        Assert.NotEqual(0, family.exploreEndTime);

        PassUntil(15);
        family.UpdateExploreResult();
        Assert.Equal(0, family.exploreEndTime);
        Assert.Equal(7, window.One<S2C_ExploreResult>("S2C_ExploreResult").otherStr);
        Assert.Equal(party.Select(it => it.id), family.exploreActorList);

        family.SetAutoExplore(true);
        // A single lost point of health holds the automatic start back. Once it is healed, at time
        // 15, the two set out again and are due at 15 + 15 = 30.
        party[1].ChangeHP(-1);
        family.UpdateAutoExplore();
        Assert.Equal(0, family.exploreEndTime);
        party[1].ChangeHP(1);
        family.UpdateAutoExplore();
        Assert.Equal(30, family.exploreEndTime);
    }

    [Fact]
    public void The_window_hears_that_the_last_one_has_left_the_party()
    {
        family.SetExploreActor(party[0].id, 0);
        var window = new Player.Window(family);
        // The first merge must bring the filled slot into the copy, or the second could not show
        // that the emptying arrives too.
        window.Copy.Merge();
        Assert.Equal([party[0].id], window.Copy.Force.exploreActors);

        family.SetExploreActor(0, 0);
        window.Copy.Merge();

        Assert.Empty(window.Copy.Force.exploreActors);
    }

    [Fact]
    public void A_death_ends_the_exploration()
    {
        SetOut(2);
        party[0].OnDying(EventProc.kTrigType_Actor_Dying);

        Assert.Equal(0, family.exploreEndTime);
        Assert.Equal([party[1].id], family.exploreActorList);
    }

    private void SetOut(int size)
    {
        for (var i = 0; i < size; i++)
        {
            family.SetExploreActor(party[i].id, i);
        }

        family.StartExplore();
    }

    private void PassUntil(int time) => world.SetWorldStartTime(time);
}
