/*
 * Checks gifts and marriages between the family and another force. The family's leader serves as
 * envoy, and ForeignGift and ForeignMarry act at once on money, friendship and spouses. The tests
 * read the outcome there and in what the window received. Where chance decides, they repeat the
 * call and count, or go on until it succeeds.
 */
namespace Cangming.World.Tests;

public sealed class DiplomacyTests
{
    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;
    private readonly GSForce other;
    private readonly GSActor envoy;
    private readonly TestWindow window;

    public DiplomacyTests()
    {
        family = world.Family(20);
        other = world.forces.Values.Last();
        envoy = family.ActorLeader!;
        window = new TestWindow(world);
        // What came in while the window opened is dropped, so the tests see only the answers to
        // their own calls.
        window.Received.Clear();
    }

    [Fact]
    public void A_trifle_is_an_insult()
    {
        var money = family.money;
        family.ForeignGift(other.id, envoy.id, 1);

        // The gift is refused, so the money stays, but the friendship still falls.
        Assert.Equal((money, -GAMECFG.Instance.foreignInsultFriendship), (family.money, world.GetForcesFriendship(family.id, other.id)));
        Assert.StartsWith($"赠礼失败，{other.name}对于你赠送的灵石数量感受到了侮辱", window.One<S2C_ShowTip>("S2C_ShowTip").str);
    }

    [Fact]
    public void A_fortune_pleases_everybody()
    {
        const int Fortune = 1_000_000_000;
        family.money = Fortune;
        var wealth = other.money;
        family.ForeignGift(other.id, envoy.id, Fortune);

        Assert.Equal((0, wealth + Fortune), (family.money, other.money));
        // The friendship stops at the largest short instead of overflowing, though the whole sum
        // changes hands.
        Assert.Equal(short.MaxValue, world.GetForcesFriendship(family.id, other.id));
    }

    /// <summary>
    /// The gift is a multiple of transitionLingShi for the level of the receiver. The bounds are
    /// wide because chance decides: 70 to 130 of 200 is about half, 170 and more is nearly always.
    /// </summary>
    [Theory]
    [InlineData(10, 70, 130)]
    [InlineData(100, 170, 200)]
    public void Between_equals_a_fair_gift_wins_half_the_time_and_a_princely_one_nearly_always(int timesInsult, int least, int most)
    {
        const int FirstFoundation = 11;
        for (var level = 2; level <= 10; level++)
        {
            // Set before the levels, since the envoy's power counts towards the force and SetLevel
            // leaves his realm alone.
            envoy.realm = FirstFoundation;
            SetLevel(family, level);
            SetLevel(other, level);
            var money = ForcesLvTmpl.GetPowerLvTmpl(other.GetPower())!.transitionLingShi * timesInsult;
            var won = 0;
            for (var i = 0; i < 200; i++)
            {
                // Money and friendship start afresh in each try, so an earlier gift can't
                // influence the next.
                family.money = money;
                world.SetForcesFriendship(family.id, other.id, 0);
                family.ForeignGift(other.id, envoy.id, money);
                won += world.GetForcesFriendship(family.id, other.id) > 0 ? 1 : 0;
            }

            Assert.True(won >= least && won <= most, $"level {level}: {won} of 200");
        }
    }

    [Fact]
    public void An_ended_force_leaves_no_envoy_without_an_answer()
    {
        // The loop walks over a copy, so it can go on even if the dead leave the list.
        foreach (var actor in other.actors.ToArray())
        {
            actor.OnDead();
        }

        other.Update(false);
        Assert.True(other.isDead);
        family.ForeignGift(other.id, envoy.id, 100);
        Assert.Single(window.All<S2C_ShowTip>("S2C_ShowTip"));
    }

    [Fact]
    public void A_bride_goes_to_live_with_her_husband()
    {
        // She is made as desirable as possible, because the offer is made only once and has to be
        // accepted.
        var bride = family.actors.Last(it => it.sex == GSConstants.ES_Woman);
        (bride.age, bride.realm, bride.flair) = (18, 30, short.MaxValue);
        family.ForeignMarry(other.id, envoy.id, bride.id);

        var husband = world.FindActor(bride.spouse)!;
        Assert.Equal((other, other, bride.id), (husband.force, bride.force, husband.spouse));
        Assert.Same(husband.island, bride.island);
        Assert.True(world.GetForcesFriendship(family.id, other.id) > 0);
        Assert.DoesNotContain(bride, family.actors);
    }

    [Fact]
    public void A_paused_window_hears_at_once_who_has_married()
    {
        var groom = family.actors.Last(it => it.sex == GSConstants.ES_Man && it != envoy);
        (groom.age, groom.realm, envoy.realm) = (18, 30, 30);
        // An offer can be refused by chance, so it is repeated until the groom has a spouse. The
        // limit keeps a failure from running forever.
        for (var i = 0; i < 200 && groom.spouse == 0; i++)
        {
            family.ForeignMarry(other.id, envoy.id, groom.id);
        }

        Assert.NotEqual(0, groom.spouse);
        Assert.Contains(window.All<ActorData>("GS.AddOrUpdateActor"), it => it.id == groom.id && it.spouse == groom.spouse);
    }

    /// <summary>
    /// Each row breaks one rule only: 17 is too young though unmarried, and 18 is old enough but
    /// has a spouse.
    /// </summary>
    [Theory]
    [InlineData(17, 0)]
    [InlineData(18, 1)]
    public void Nobody_offers_a_child_or_the_married(int age, int spouse)
    {
        var candidate = family.actors.Last();
        (candidate.age, candidate.spouse) = (age, spouse);
        family.ForeignMarry(other.id, envoy.id, candidate.id);

        Assert.Empty(window.Received);
    }

    /// <summary>Gives the members realms that make the force just as strong as that level wants it.</summary>
    private void SetLevel(GSForce force, int level)
    {
        while (force.actors.Count < 12)
        {
            world.AddNewActor(UnitCreateTmpl.Find(1)!, force);
        }

        List<GSActor> others = [.. force.actors.Where(it => it != envoy)];
        others.ForEach(static it => it.realm = 0);
        // The power has to exceed the value in the row at level - 2, which is row 0 for level 2.
        var missing = ForcesLvTmpl.configs[level - 2].powerValue - force.GetPower();
        // TakeWhile reads missing anew before each actor, so it stops as soon as the sum is
        // passed. An actor gets the first realm worth more than what is missing, or realm 30 if
        // none is, and then the next one helps.
        foreach (var actor in others.TakeWhile(_ => missing >= 0))
        {
            actor.realm = (RoleState.configs.Values.FirstOrDefault(it => it.forcesIntegral > missing) ?? RoleState.GetRealm(30)!).id;
            missing -= actor.GetRealmPower();
        }

        Assert.Equal(level, ForcesLvTmpl.GetPowerLvTmpl(force.GetPower())!.id);
    }
}
