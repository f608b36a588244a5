namespace Cangming.World.Tests;

public sealed class AttributeTests
{
    private const int Share = AttrHelper.PercentageAttValue;

    private readonly GSActor actor = TestWorld.Create().playerForce!.ActorLeader!;

    [Theory]
    [InlineData(AttrShowType.attr_wuli, 100, new[] { 50, -20 }, 130)]
    [InlineData(AttrShowType.attr_wuli, 100, new[] { 50, Share + 2500, -Share - 500 }, 170)]
    [InlineData(AttrShowType.attr_wuli, 100, new[] { -200 }, -100)]
    [InlineData(AttrShowType.attr_hp_add, 100, new[] { -200 }, 0)]
    [InlineData(AttrShowType.attr_level_prob, 9000, new[] { 2000 }, 10000)]
    public void Amounts_and_shares_are_added_to_the_base(int index, int baseValue, int[] changes, int expected)
    {
        actor.CancelAttMod(index, false);
        foreach (var change in changes)
        {
            actor.ModAttModValue(index, change);
        }

        Assert.Equal(expected, actor.CalAttMod(baseValue, index));
    }

    [Fact]
    public void What_a_group_changes_is_taken_back_with_it()
    {
        RoleAttributeUp.AddConfigsByJson($$"""
            {"data":[{"id":900001,"attributeType":[6,17,12,11],"attributeValue":[{{Share + 1000}},{{-Share - 700}},40,-{{Share + 1000}}]}]}
            """);
        int[] before = [.. actor.attValue];
        var share = actor.baseAttPct[6];

        actor.CalcAttGroupEffect(900001, true, true, 3);
        Assert.Equal(before[12] + 120, actor.attValue[12]);
        Assert.Equal(share + 3000, actor.baseAttPct[6]);
        Assert.True(actor.attValue[11] < before[11]);

        actor.CalcAttGroupEffect(900001, false, true, 3);
        before[11] = actor.attValue[11];
        Assert.Equal(before, actor.attValue);
    }

    [Fact]
    public void Vitals_stay_within_their_bounds()
    {
        actor.ChangeHP(-1_000_000);
        actor.ChangeMP(int.MaxValue);
        actor.ChangeDurg(-5);
        Assert.Equal((0, actor.attValue[15], 0), (actor.attValue[11], actor.attValue[14], actor.attValue[46]));

        actor.UpdateRecover();
        Assert.Equal(Math.Min(actor.attValue[13], actor.attValue[12]), actor.attValue[11]);
    }

    [Fact]
    public void Fighting_levels_rise_one_at_a_time_and_end()
    {
        var first = FightingLvTmpl.Find(actor.fightLevel)!;
        actor.AddFightExp(first.fightingExp * 50 + 3);
        Assert.Equal((1, first.fightingExp * 49 + 3), (actor.fightLevel - first.id, actor.fightExp));

        var last = FightingLvTmpl.configs.Values.Last();
        actor.fightLevel = (short)last.id;
        actor.AddFightExp(last.fightingExp * 2);
        Assert.Equal((last.id, last.fightingExp), (actor.fightLevel, actor.fightExp));
    }
}
