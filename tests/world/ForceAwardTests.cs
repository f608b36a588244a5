/*
 * Checks when the family hands an item from its bag to a member under an award rule. The
 * constructor makes room, removes the pills already there and puts in exactly two, then enters the
 * pill in award row 11. Each test sets the limits of that row and calls TryAwardItem, so the
 * counts show whether a pill has moved.
 */
namespace Cangming.World.Tests;

public sealed class ForceAwardTests
{
    private const int Pill = 101101;

    private readonly GSWorld world = TestWorld.Create();
    private readonly GSForce family;

    public ForceAwardTests()
    {
        family = world.Family();
        family.itemMgr.AddSpaceSize(100);
        family.itemMgr.RemoveItemTypeId(Pill, family.itemMgr.GetItemNum(Pill));
        family.itemMgr.AddNewItem(Pill, 2);
        family.AddItemAwardItem(11, family.itemMgr.GetBagTypeIdItem(Pill)!.id);
    }

    /// <summary>
    /// Rule 0 pays at a breakthrough and at no other time; rule 2 goes by the year and ignores
    /// breakthroughs. Years count from 0, so year 1 is the second and year 19 the twentieth.
    /// </summary>
    [Theory]
    [InlineData(0, 0, true, 1)]
    [InlineData(0, 0, false, 0)]
    [InlineData(2, 1, false, 1)]    // the second year
    [InlineData(2, 2, false, 0)]
    [InlineData(2, 1, true, 0)]
    [InlineData(11, 19, false, 1)]
    public void An_award_comes_when_its_time_rule_says(byte timeLimit, int year, bool isBreak, int expected)
    {
        var actor = family.actors[0];
        family.ChangeItemAwardLimit(11, 0, 0, 0, timeLimit, 0);
        world.nowWorldTimeYear = year;
        var before = actor.itemMgr.GetItemNum(Pill);

        family.TryAwardItem(actor, isBreak);

        Assert.Equal(before + expected, actor.itemMgr.GetItemNum(Pill));
        Assert.Equal(2 - expected, family.itemMgr.GetItemNum(Pill));
    }

    [Fact]
    public void Only_members_who_meet_the_limits_get_something()
    {
        var actor = family.actors[0];
        // One realm above the actor's own shuts him out. The limit set further down equals his
        // realm and lets him in, so it is inclusive.
        family.ChangeItemAwardLimit(11, (byte)(actor.realm + 1), 0, 0, 0, 0);
        family.TryAwardItem(actor, true);
        Assert.Equal(2, family.itemMgr.GetItemNum(Pill));

        family.ChangeItemAwardLimit(11, (byte)actor.realm, 0, 0, 12, 0);    // no such time: refused
        family.ChangeItemAwardLimit(11, (byte)actor.realm, 0, 0, 0, 0);
        family.TryAwardItem(actor, true);
        Assert.Equal(1, family.itemMgr.GetItemNum(Pill));
    }
}
