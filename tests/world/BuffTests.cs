/*
 * Checks how an actor takes, stacks, prolongs, refuses and loses buffs, using five made-up buffs
 * that the constructor puts into the config tables. xunit builds the class anew for each test, so
 * each starts with its own world and the first two actors of the family. One actor carries the
 * buffs, and the other serves as the stranger who gives them. Their numbers start at 900001, which
 * lets Added leave out buffs with lower numbers.
 */
namespace Cangming.World.Tests;

public sealed class BuffTests
{
    private const int Poison = 900001;  // a wound at once and one each round, for two rounds
    private const int Zeal = 900002;    // stacks to three, 10 attack each
    private const int Calm = 900003;    // prolonged by 6 periods
    private const int Own = 900004;     // only from oneself, even when dizzy
    private const int Draught = 900005; // works at once

    private readonly GSActor actor;
    private readonly GSActor other;
    private readonly GSWorld world;

    // The island has buffs of its own for everybody who lives there.
    private IEnumerable<int> Added => actor.mapBuff.Keys.Where(static it => it >= Poison);

    public BuffTests()
    {
        world = TestWorld.Create();
        // This 900001 is not Poison but a row of another table. Zeal names it in
        // continuousAttribute, and its 10 is what one stack adds to attr_wuli.
        RoleAttributeUp.AddConfigsByJson("""{"data":[{"id":900001,"attributeType":[6],"attributeValue":[10]}]}""");
        BuffInfo.AddConfigsByJson("""
            {"data":[{"id":900001,"roundTimes":2,"targetLimit":131,"hp":[0,-20,-5,0]},
            {"id":900002,"time":-1,"maxNum":3,"targetLimit":3,"useful":1,"continuousAttribute":900001,"isStorageBuff":1},
            {"id":900003,"time":6,"isAddTime":1,"targetLimit":3,"useful":1,"upgradeClear":1},
            {"id":900004,"time":6,"targetLimit":1,"targetAddStateLimit":1},
            {"id":900005,"targetLimit":3,"hp":[0,100001000,0,0]}]}
            """);
        var family = world.Family();
        (actor, other) = (family.actors[0], family.actors[1]);
    }

    [Fact]
    public void A_buff_of_rounds_acts_in_each_and_ends()
    {
        actor.SetFightTeam(1);
        other.SetFightTeam(2);
        var life = actor.attValue[AttrShowType.attr_hp];
        Assert.True(actor.TryAddBuff(other, Poison));

        // Poison must still be there when the third round begins and be gone when it ends. The
        // loss is 20 + 3 * 5 = 35.
        for (var round = 1; round <= 3; round++)
        {
            Assert.True(actor.IsHaveBuff(Poison));
            actor.UpdateRoundBuff();
            actor.UpdateDelRoundBuff();
        }

        Assert.False(actor.IsHaveBuff(Poison));
        Assert.Equal(life - 35, actor.attValue[AttrShowType.attr_hp]);
        Assert.Equal([-20, -5, -5, -5], actor.listFightBuff.Select(it => it.changeHP));
        Assert.Equal([Poison], actor.listFightDelBuff);
    }

    [Fact]
    public void Stacks_go_one_by_one_or_all_at_once()
    {
        var attack = actor.attValue[AttrShowType.attr_wuli];
        // The fourth is accepted too, but maxNum keeps the stacks at 3, so attack rises by 3 * 10
        // = 30.
        for (var i = 0; i < 4; i++)
        {
            Assert.True(actor.TryAddBuff(actor, Zeal));
        }

        Assert.Equal(attack + 30, actor.attValue[AttrShowType.attr_wuli]);
        // True takes off one stack, false the other two together. After that there is nothing to
        // remove and the answer is false.
        Assert.True(actor.RemoveBuff(Zeal, true));
        Assert.Equal(attack + 20, actor.attValue[AttrShowType.attr_wuli]);
        Assert.True(actor.RemoveBuff(Zeal, false));
        Assert.Equal(attack, actor.attValue[AttrShowType.attr_wuli]);
        Assert.False(actor.RemoveBuff(Zeal, false));
    }

    [Fact]
    public void Time_runs_out_unless_it_is_prolonged()
    {
        actor.TryAddBuff(actor, Zeal);
        actor.TryAddBuff(actor, Calm);
        actor.TryAddBuff(actor, Calm);

        // Twice 6 periods make 12, and Calm still holds at exactly 12. One more ends it, while
        // Zeal with its time of -1 stays.
        world.SetWorldStartTime(world.nowWorldTime + 12);
        actor.UpdateAllBuff();
        Assert.True(actor.IsHaveBuff(Calm));

        world.SetWorldStartTime(world.nowWorldTime + 1);
        actor.UpdateAllBuff();
        Assert.Equal([Zeal], Added);
    }

    [Fact]
    public void Buffs_ask_who_gives_them_and_in_what_condition()
    {
        Assert.False(actor.TryAddBuff(other, Own));
        GSBuff.CalBuffEffect(actor, EBuffEffectType.EBET_Dizzy, true);
        Assert.False(actor.TryAddBuff(actor, Calm));
        Assert.True(actor.TryAddBuff(actor, Own));
        GSBuff.CalBuffEffect(actor, EBuffEffectType.EBET_Dizzy, false);
        Assert.True(actor.TryAddBuff(other, Calm));

        // Own is not marked useful and goes, Calm is and stays. Calm then goes with the realm,
        // because of its upgradeClear.
        GSBuff.CalBuffEffect(actor, EBuffEffectType.EBET_RemoveDebuff, true);
        Assert.Equal([Calm], Added);
        actor.ChangeRealmEffect(1);
        Assert.Empty(Added);
    }

    [Fact]
    public void A_draught_heals_at_once_and_leaves_nothing()
    {
        var most = actor.attValue[AttrShowType.attr_hp_max];
        // With the whole maximum taken off first, the life left at the end is what the draught
        // gave.
        actor.ChangeHP(-most);

        Assert.True(actor.TryAddBuff(other, Draught));

        Assert.Equal(most / 10, actor.attValue[AttrShowType.attr_hp]);
        Assert.Empty(Added);
    }

    /// <summary>
    /// Types 1 and 2 want life strictly below or above the parameter. With a maximum of 100,
    /// PercentageAttValue + 5000 means half, so 49 passes and 50 does not.
    /// </summary>
    [Theory]
    [InlineData(1, AttrHelper.PercentageAttValue + 5000, 49, true)]
    [InlineData(1, AttrHelper.PercentageAttValue + 5000, 50, false)]
    [InlineData(2, 50, 51, true)]
    [InlineData(2, 50, 50, false)]
    [InlineData(9, Zeal, 100, false)]
    [InlineData(12, 0, 100, false)]
    [InlineData(0, 0, 100, true)]
    public void Triggers_ask_for_a_condition(int stateType, int param, int life, bool expected)
    {
        actor.attValue[AttrShowType.attr_hp_max] = 100;
        actor.attValue[AttrShowType.attr_hp] = life;

        Assert.Equal(expected, actor.TestStateTrigger(null, new TriggerInfo { stateType = stateType, stateParam1 = param }));
    }
}
