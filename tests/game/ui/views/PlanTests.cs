/*
 * Drives the scripture pavilion view and the award view through a headless window and compares the
 * messages that the clicks leave behind. The constructor fills the shared family first, because
 * both views draw their groups and dropdowns from the force's data. Each test then opens a view,
 * chooses or clicks, and reads the outcome through Asked, which also takes those messages out, so
 * that a later look at Sent shows just what came after. The world answers only where a test calls
 * Tell, so until then the views must go by what the player chose.
 */
using Avalonia;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.item;
using vrel.game.skill;

namespace Cangming.Game.Tests.UI;

/// <summary>The scripture pavilion and the awards, while the world has not answered.</summary>
public sealed class PlanTests : IDisposable
{
    /// <summary>
    /// The tests use the ids just above these two as further kinds of book and seed.
    /// </summary>
    private const int Book = 106001;
    private const int Seed = 104011;

    private readonly TestFamily family = new();

    public PlanTests()
    {
        // Group 11 gets root limit 11 % 6 = 5, which the award test later expects to see as 五灵根.
        for (byte group = 0; group < GSConstants.MaxItemAwardGroup; group++)
        {
            TestFamily.Force.AddNewToSkillLearnData();
            family.Tell("GS.ItemAwardData", new ItemAwardData { group = group, rootLimit = (byte)(group % 6) });
        }

        TestFamily.Force.AddNewToPositions();
    }

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Every_choice_is_sent_at_once_and_looking_sends_nothing()
    {
        var groups = family.Open<CangjingGeView>().groups;
        Assert.Empty(family.Sent);
        // The position is sent as its place in the dropdown: 职位1 gives 1, and 无 gives 0, which
        // lifts the limit.
        family.Window.Choose(groups.Dropdown(1, 3), "职位1");
        family.Window.Choose(groups.Dropdown(1, 3), "无");
        Assert.Equal([(1, 1), (1, 0)], family.Asked<C2S_SetSkillLearnPositionLimit>().Select(it => (it.group, (int)it.position)));

        // The wheel over what was just chosen scrolls, and chooses nothing.
        family.Window.MouseWheel(family.Window.MiddleOf(groups.Dropdown(1, 3)), new Vector(0, -1));
        // The name changes without a message, so opening the view again has to read it anew, and
        // refilling the dropdown must not count as a choice.
        TestFamily.Force.positions[0].name = "长老";
        family.Open<CangjingGeView>();
        Assert.Equal(["无", "长老"], groups.Dropdown(1, 3).Items);
        Assert.Empty(family.Sent);
    }

    [AvaloniaFact]
    public void A_group_keeps_its_unanswered_conditions_while_its_block_shows_another()
    {
        // A message carries all four conditions of a group, so each one must include the earlier
        // choices that the world has not confirmed yet.
        var groups = family.Open<AutoRewardView>().groups;
        family.Window.Choose(groups.Dropdown(0, 3), "每20年");
        Scroll(groups, 0);
        Assert.Equal("五灵根", groups.Dropdown(11, 1).SelectedItem);
        family.Window.Choose(groups.Dropdown(11, 0), "渡劫圆满");
        Scroll(groups, 1);
        family.Window.Choose(groups.Dropdown(0, 2), "职位1");
        // The last message still has time 11 for group 0, though the block was scrolled away in
        // between. The 5 in group 11 comes from the constructor.
        Assert.Equal(
            ["0: 0 0 0 11", "11: 30 5 0 0", "0: 0 0 1 11"],
            family.Asked<C2S_ChangeItemAwardLimit>().Select(it => $"{it.group}: {it.lvLimit} {it.rootLimit} {it.positionLimit} {it.timeLimit}"));
    }

    [AvaloniaFact]
    public void Books_are_offered_once_and_go_to_the_group_that_asked()
    {
        // The item ids run from 1 to 5, with 2 and 3 being the same book and 5 a seed.
        foreach (var (id, item) in new[] { Book, Book + 1, Book + 1, Book + 2, Seed }.Index())
        {
            family.AddItem(id + 1, item);
        }

        var held = ItemTmpl.Find(Book)!.skillId;
        TestFamily.Force.skillLearnData[0].skills.Add(held);
        // A group filled to MaxSkillLearn has no free slot, so none of its slots offers to select.
        TestFamily.Force.skillLearnData[1].skills.AddRange(Enumerable.Repeat(held, GSConstants.MaxSkillLearn));
        var picker = family.Prepare<SelectItemView>().ItemContent;
        var groups = family.Open<CangjingGeView>().groups;
        Assert.Equal([false, true], groups.Slots(0).Select(it => it.select.IsVisible));
        Assert.Equal(new bool[GSConstants.MaxSkillLearn], groups.Slots(1).Select(it => it.select.IsVisible));

        family.Click(groups.Slots(1)[9].remove);
        Assert.Equal([(1, held)], family.Asked<C2S_RemoveSkillLearn>().Select(it => (it.group, it.skillTypeId)));

        var slot = groups.Slots(0)[1];
        family.Click(slot.select);
        // Item 1 teaches what the group already has, 3 repeats 2, and 5 is no book, which leaves 4
        // and 2.
        Assert.Equal([4, 2], picker.All<ItemData>().Select(it => it.id));
        ((CangjingGeNode)slot).SetData(7, 0);
        family.Click(picker.GetItemControl(1)!);
        Assert.Equal([(0, 2)], family.Asked<C2S_AddSkillLearn>().Select(it => (it.group, it.itemId)));
    }

    [AvaloniaFact]
    public void Awards_are_picked_from_the_kind_on_the_screen()
    {
        family.AddItem(1, Seed);
        family.AddItem(2, Seed + 1);
        family.AddItem(3, Book);
        var picker = family.Prepare<SelectItemView>().ItemContent;
        var groups = family.Open<AutoRewardView>().groups;
        family.Window.Choose(groups.Dropdown(2, 4), "种子");
        var award = new ItemAwardData { group = 2 };
        award.GetItems(true).Add(Seed);
        family.Tell("GS.ItemAwardData", award);

        family.Click(groups.Slots(2)[0].remove);
        Assert.Equal([(2, Seed)], family.Asked<C2S_RemoveItemAwardItem>().Select(it => ((int)it.group, it.itemTypeId)));
        family.Click(groups.Slots(2)[1].select);
        // Item 1 is already in the award and item 3 is not of the chosen kind. The choice of kind
        // must also outlast the award that was told in between.
        Assert.Equal([2], picker.All<ItemData>().Select(it => it.id));
    }

    /// <summary>
    /// Position 0 is the end of the list and 1 its beginning. Callers use the rows straight away,
    /// so the passes have to run here.
    /// </summary>
    private static void Scroll(ConditionGroups groups, int to)
    {
        groups.list.SetScrollPosition(0, to);
        TestFamily.Pass();
        TestFamily.Pass();
    }
}
