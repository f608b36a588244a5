/*
 * Checks the list of the family's islands, the card of a single island and the window of its
 * dispatch rules. The constructor sets up three islands: the home and Second, both the family's,
 * and Foreign, held by Stranger. Tests change owners, residents or fight teams as the server would
 * and then look at the open views, or type and press and compare the requests. Asked takes the
 * messages it returns out of Sent, so later checks on Sent see only what came after.
 */
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public sealed class IslandListTests : IDisposable
{
    private const int Second = 4;
    private const int Foreign = 5;
    private const int Stranger = 9;

    private readonly TestFamily family = new();

    public IslandListTests()
    {
        // The types are 2, 1 and 3, one for each size tab, so an island that changes hands moves
        // the count of its own tab alone.
        Add(TestFamily.Home, 2, TestFamily.Force.id);
        Add(Second, 1, TestFamily.Force.id);
        Add(Foreign, 3, Stranger);
    }

    private static IEnumerable<int> Listed => IslandListView.islandList.Select(it => it.id);

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void The_list_follows_what_is_won_and_lost_and_where_the_home_is()
    {
        var view = family.Open<IslandListView>();
        Assert.Equal([true, false], Rows().Select(it => it.baseText.IsVisible));
        // The home moves with no island changing hands, so the rows must also follow the force's
        // record for their mark.
        family.ChangeForce(it => it.homeCenterIslandId = Second);
        Assert.Equal([false, true], Rows().Select(it => it.baseText.IsVisible));

        family.ChangeIsland(TestFamily.Home, it => it.hostForce = Stranger);
        Assert.Equal([Second], Listed);
        family.ChangeIsland(Foreign, it => it.hostForce = TestFamily.Force.id);
        // Home, the middle one, is lost and Foreign, the large one, is won: two in all, one small,
        // none middle, one large.
        Assert.Equal(["全部 2", "小岛 1", "中岛 0", "大岛 1"], view.selectTabView.InitTabItems().Select(it => it.Content));
        // Tab 3 leaves only the large island in the list, so there is a single 全部撤下 button to
        // press.
        family.Click(view.selectTabView.GetTabItem(3)!);
        family.Click("全部撤下");
        Assert.Equal(Foreign, Assert.Single(family.Asked<C2S_UnsetBuildAllActor>()).islandId);

        // The query runs anew at each use, so it reads the rows as they are after the latest
        // change.
        IEnumerable<IslandNode> Rows() => Listed.Select((_, i) => (IslandNode)view.listView.GetItemControl(i)!);
    }

    [AvaloniaFact]
    public void A_long_list_opens_at_its_top()
    {
        // Twenty more islands make the list longer than its window; otherwise there would be
        // nothing to scroll.
        for (var id = 100; id < 120; id++)
        {
            Add(id, 1, TestFamily.Force.id);
        }

        var view = family.Open<IslandListView>();
        TestFamily.Pass();
        // Scroll position 0 is the bottom, and reopening has to bring back 1, the top.
        view.listView.SetScrollPosition(0, 0);
        TestFamily.Pass();
        view.Close();
        family.Open<IslandListView>();
        TestFamily.Pass();
        Assert.Equal(1, view.listView.GetScrollPosition().Y);
    }

    [AvaloniaFact]
    public void A_threatened_island_says_so_until_the_army_is_gone()
    {
        var view = family.Open<IslandListView>();
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 1, attackForce = Stranger, defenseIsland = Second });
        TestFamily.Pass();
        Assert.Equal([Second], Threatened());
        family.Tell("S2C_DeleteFightTeam", new S2C_DeleteFightTeam { id = 1 });
        TestFamily.Pass();
        Assert.Empty(Threatened());

        IEnumerable<int> Threatened() => Listed.Select((_, i) => (IslandNode)view.listView.GetItemControl(i)!)
            .Where(it => it.attackText.IsVisible).Select(it => it.island!.id);
    }

    [AvaloniaFact]
    public void The_count_of_the_idle_follows_the_residents()
    {
        family.AddActor(1, "林清月", it => it.state = 5);
        family.ChangeIsland(TestFamily.Home, it => it.actorsCount = 1);
        var count = family.Open<IslandView>(Island(TestFamily.Home)).GetVisualDescendants().OfType<IslandDataAttrLabel>()
            .Single(it => it.dataType == IslandDataAttrLabel.DataType.actorNum);
        // The first number is actorsCount from the island's record, the second counts the
        // residents with state 0. State 5 is not idle, hence 0.
        Assert.Equal("1（0空闲）", count.Text);
        family.ChangeActor(1, it => it.state = 0);
        Assert.Equal("1（1空闲）", count.Text);

        // The world tells of the island first, and then who has died there, or moved.
        family.AddActor(2, "林阿满");
        family.AddActor(3, "林小舟");
        // For a moment the record says 2 while three people still live there. The label is right
        // only if it is refreshed again when the death, or the move, arrives.
        family.ChangeIsland(TestFamily.Home, it => it.actorsCount = 2);
        family.ChangeActor(2, it => it.dead = 1);
        Assert.Equal("2（2空闲）", count.Text);
        family.ChangeIsland(TestFamily.Home, it => it.actorsCount = 1);
        family.ChangeActor(3, it => it.islandId = Second);
        Assert.Equal("1（1空闲）", count.Text);
    }

    [AvaloniaTheory]
    [InlineData(" 一二三四五 ", "一二三四五", null)]
    [InlineData("一二三四五六", null, "岛屿名字最多5个字!")]
    [InlineData("<坏坏", null, "名字[&lt;坏坏]包含敏感字符,无法使用!")]
    [InlineData("  ", null, "名字不能为空")]
    [InlineData("", null, null)]
    public void A_new_name_is_checked(string typed, string? sent, string? message)
    {
        // The word has to be in the filter before the name is checked. The message shows the
        // name's bracket as &lt; so that it is not read as markup.
        ChatFilterConfig.chatWordFilter.AddWord("坏坏");
        // Five characters are the limit after trimming. Spaces alone are answered with a message,
        // while a wholly empty text ends without a message or a request.
        IslandView.OnConfirmRenameIsland(MessageBox.Confirmed, typed, family.Open<IslandView>(Island(Second)));
        Assert.Equal(message, family.Window.TakeMessage());
        Assert.Equal(sent, family.Asked<RenameIsland>().SingleOrDefault()?.name);
    }

    [AvaloniaFact]
    public void An_island_that_is_lost_under_its_views_takes_no_more_orders()
    {
        // Second is the family's but not its home, which is why the button to settle there shows
        // at first.
        var card = family.Open<IslandView>(Island(Second));
        var rules = family.Open<WeirenView>(Island(Second));
        Assert.True(card.btnSetHomeCenter.IsVisible && rules.IsOpened);

        family.ChangeIsland(Second, it => it.hostForce = Stranger);
        Assert.False(card.btnSetHomeCenter.IsVisible || rules.IsOpened);
        family.Click("改名");
        // The card itself stays open after the loss, so its rename button can still be pressed and
        // must refuse by itself.
        Assert.Equal("只能修改自己岛屿的名字!", family.Window.TakeMessage());
        Assert.Empty(family.Sent);
    }

    [AvaloniaFact]
    public void A_foreign_card_lists_those_whom_the_world_named()
    {
        family.AddActor(7, "外人", it => (it.forceId, it.islandId) = (Stranger, Foreign));
        family.Prepare<ActorListView>();
        // The server names 8 and 7, but the client knows no actor 8, so only 7 can be listed.
        var card = family.Open<IslandView>(new S2C_LookIsland { islandId = Foreign, actors = { 8, 7 } });
        Assert.False(card.btnSetHomeCenter.IsVisible);
        family.Click("修士");
        Assert.Equal([7], ActorListView.showActorList.Select(it => it.id));

        // An island the client does not know gives a card without data, whereas an argument of the
        // wrong kind does not open the view at all.
        Assert.Null(family.Open<IslandView>(new S2C_LookIsland { islandId = 77 }).data);
        Assert.False(family.Open<IslandView>("岛").IsOpened);
    }

    [AvaloniaFact]
    public void A_number_goes_to_the_island_it_was_typed_for_and_ahead_of_the_switch()
    {
        var view = family.Open<WeirenView>(Island(Second));
        // The record holds 3, 0, -1, 0 and 0; zero and less are shown as an empty box.
        Assert.Equal(["3", "", "", "", ""], view.lvNumInputs.Select(it => it.Text));
        family.Window.Type(view.lvNumInputs[0], "");
        // Opening the rules for another island ends the typing. The emptied box counts as 0 and
        // must go to Second, whose number it was, not to Home.
        family.Open<WeirenView>(Island(TestFamily.Home));
        Assert.Equal([(Second, 0, 0)], family.Asked<C2S_ChangeAutoDispatchlvNum>().Select(it => (it.islandId, it.index, (int)it.num)));

        family.Window.Type(view.lvNumInputs[1], "70000");
        family.Click("自动调遣");
        family.Click("自动调遣");
        family.Click("收起");
        // 70000 does not fit in a short and is held at 32767. The number comes first in Sent
        // although the box was left only by pressing the switch, which sends true and then false.
        Assert.Equal(short.MaxValue, Assert.IsType<C2S_ChangeAutoDispatchlvNum>(family.Sent[0]).num);
        Assert.Equal([true, false], family.Sent.Skip(1).Cast<C2S_ChangeAutoDispatch>().Select(it => it.auto));
    }

    private static IslandData Island(int id) => DataPool.Instance.TryGetIslandData(id)!;

    /// <summary>
    /// Takes the first template row of the wanted type, so the tests depend on the size and not on
    /// a particular island.
    /// </summary>
    private void Add(int id, int type, int host) => family.ChangeIsland(id, it =>
    {
        (it.tmplId, it.hostForce) = ((short)IslandTmpl.configs.Values.First(row => row.islandType == type).id, host);
        it.GetAutoDispatchLvNum(true).AddRange([3, 0, -1, 0, 0]);
    });
}
