using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.UI;

public sealed class ActorListTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Each_tab_counts_whom_the_drop_downs_keep()
    {
        for (var i = 0; i < 8; i++)
        {
            family.AddActor(i + 1, $"弟子{i}", it =>
            {
                it.realm = new[] { 1, 9, 11, 12, 15, 19, 30, 5 }[i];
                it.rootType.AddRange(Enumerable.Range(1, i % 2 + 1));
                it.flair = (short)(i * 10);
            });
        }

        family.AddActor(9, "来客", it => it.islandId = 0);
        var view = family.Open<ActorListView>();
        Assert.Equal("全部 8,炼气 3,筑基 2,金丹 1,元婴 1,化神以上 1", Tabs(view));
        Assert.Equal([7, 6, 5, 4, 3, 2, 8, 1], Shown());

        view.dropdown.SelectedIndex = 1;
        view.actorFilterTabView.SelectedIndex = 1;
        Assert.Equal("全部 4,炼气 1,筑基 1,金丹 1,元婴 0,化神以上 1", Tabs(view));
        Assert.Equal([1], Shown());

        view.dropdown.SelectedIndex = 7;
        view.actorFilterTabView.SelectedIndex = 0;
        Assert.Equal([8, 7, 6, 5, 4, 3, 2, 1], Shown());
    }

    [AvaloniaFact]
    public void The_roster_names_the_grade_that_somebody_has_risen_to()
    {
        family.AddActor(1, "丹师", it => it.produceProfessionId.AddRange([1002, 2000, 3001, 4000, 5000]));
        var cells = family.Open<RoleListView>().GetVisualDescendants().OfType<ActorSkillCells>().Single();
        Assert.Equal([null, "学徒", "丹师", null, null, null, null, null],
            cells.GetVisualDescendants().OfType<TextBlock>().Where(it => it.Classes.Contains("faint")).Select(it => it.Text));
    }

    [AvaloniaFact]
    public void An_open_list_stays_as_it_is_and_newcomers_follow()
    {
        foreach (var id in new[] { 1, 2, 3 })
        {
            family.AddActor(id, $"弟子{id}", it => (it.realm, it.flair) = (10 - id, (short)id));
        }

        var view = family.Open<ActorListView>();
        family.AddActor(4, "新人", it => (it.realm, it.flair, it.islandId) = (30, 9, 0));
        TestFamily.Pass();
        Assert.Equal([1, 2, 3], Shown());
        family.ChangeActor(4, it => it.islandId = TestFamily.Home);
        Assert.Equal([1, 2, 3, 4], Shown());

        // An order that the player chose waits for the pointer to leave.
        view.dropdown.SelectedIndex = 7;
        family.Window.MouseMove(family.Window.MiddleOf(view.actorList));
        family.AddActor(5, "来客", it => it.flair = 5);
        TestFamily.Pass();
        Assert.Equal([4, 3, 2, 1, 5], Shown());
        family.Window.MouseMove(new Avalonia.Point(1, 1));
        family.ChangeActor(5, it => it.realm = 2);
        TestFamily.Pass();
        Assert.Equal([4, 5, 3, 2, 1], Shown());
    }

    [AvaloniaFact]
    public void No_list_opens_on_an_empty_tab()
    {
        const int GoldenCore = 3;
        var elder = family.AddActor(1, "长老", it => it.realm = 15);
        var child = family.AddActor(2, "晚辈");
        var view = family.Open<ActorListView>(new Opener([elder, child]));
        view.actorFilterTabView.SelectedIndex = GoldenCore;
        family.Open<ActorListView>(new Opener([elder]));
        Assert.Equal(GoldenCore, view.actorFilterTabView.SelectedIndex);
        family.Open<ActorListView>(new Opener([child]));
        Assert.Equal([2], Shown());

        var picker = family.Prepare<SelectRoleListView>();
        Ask(elder);
        picker.tabView.SelectedIndex = GoldenCore;
        Ask(child);
        Assert.Equal(1, picker.roleListView.ItemCount);
        Assert.Contains(2, SelectRoleListView.selectRole);

        void Ask(ActorData candidate)
        {
            SelectRoleListView.Ask([candidate], new SelectRolePost("", "", null), candidate.id, _ => { });
            TestFamily.Pass();
        }
    }

    [AvaloniaFact]
    public void A_list_of_nobody_but_the_present_holder_tells_why()
    {
        var (holder, other) = (family.AddActor(1, "长老"), family.AddActor(2, "晚辈"));
        var picker = family.Prepare<SelectRoleListView>();
        foreach (var (people, isTold) in new[] { (new List<ActorData> { holder }, true), ([holder, other], false), ([], true) })
        {
            SelectRoleListView.Ask(people, new SelectRolePost("", "别人都忙着。", null), holder.id, _ => { });
            TestFamily.Pass();
            Assert.Equal(isTold, picker.emptyTxt is { IsVisible: true, Text: "别人都忙着。" });
        }
    }

    [AvaloniaFact]
    public void Open_lists_hear_of_new_names_and_realms()
    {
        var actor = family.AddActor(1, "林清月");
        var list = family.Open<ActorListView>(new Opener([actor]));
        family.Tell("GS.SetIslandsName", new vrel.game.namepool.SetName { ids = { TestFamily.Home }, names = { "望潮屿" } });
        Assert.Equal("望潮屿", list.panel.Header);

        var picker = family.Prepare<SelectRoleListView>();
        SelectRoleListView.Ask([actor], new SelectRolePost("", "", null), 0, _ => { });
        picker.tabView.SelectedIndex = 1;
        family.ChangeActor(1, it => it.realm = 11);
        Assert.Equal(["炼气 0人", "筑基 1人"], [picker.tabView.GetTabItem(1)!.Content, picker.tabView.GetTabItem(2)!.Content]);

        // Without them, the next one would move under the pointer.
        Assert.Equal([actor], picker.roleListView.All<ActorData>());
    }

    [AvaloniaFact]
    public void Only_who_is_at_work_now_can_be_called_off()
    {
        var actor = family.AddActor(1, "林清月");
        family.Open<ActorListView>();
        var row = (ActorListPanelItem)Row(actor);
        foreach (var state in new[] { 5, 0, GSConstants.EAST_Explore })
        {
            family.ChangeActor(1, it => it.state = state);
            Assert.Equal(state == 5, row.unset.IsVisible);
        }
    }

    [AvaloniaFact]
    public void No_more_are_chosen_than_the_opener_wants()
    {
        var people = Enumerable.Range(1, 3).Select(i => family.AddActor(i, $"弟子{i}")).ToList();
        var opener = new Opener(people);
        var view = family.Open<ActorListView>(opener);
        people.ForEach(it => family.Click(Row(it)));
        Assert.True(AppGUI.Instance.MessageBoxView.IsVisible);
        family.Click("确定");
        Assert.Equal([1, 2], view.selectedActors);

        // The marks stay when the list is filled anew.
        family.AddActor(1, "弟子1", it => it.realm = 2);
        TestFamily.Pass();
        Assert.Equal([true, true, false], people.Select(it => Row(it).Classes.Contains(":selected")));

        family.Click("全选");
        family.Click("确定");
        family.Click(Row(people[0]));
        family.Click("就选他们");
        Assert.Equal([2], opener.Chosen);
        Assert.Equal([1, 2, 3, 1], opener.Clicked);
    }

    [AvaloniaFact]
    public void Those_chosen_on_another_tab_count_too()
    {
        const int Foundation = 2;
        var people = Enumerable.Range(1, 3).Select(i => family.AddActor(i, $"弟子{i}", it => it.realm = i == 1 ? 1 : 11)).ToList();
        var view = family.Open<ActorListView>(new Opener(people));
        family.Click(Row(people[0]));
        view.actorFilterTabView.SelectedIndex = Foundation;
        family.Click("全选");
        Assert.Equal([1], view.selectedActors);
    }

    [AvaloniaFact]
    public void A_task_is_given_and_taken_back_with_a_click()
    {
        var people = Enumerable.Range(1, 3).Select(i => family.AddActor(i, $"弟子{i}", it => it.state = i)).ToList();
        family.Prepare<SelectRoleListView>();
        List<int> holders = [];
        Choose(people[0], holder: 2);
        Choose(people[1], holder: 2);
        Assert.Equal([1, 0], holders);

        // Opened anew while it is open: the inputs of the second opening hold.
        SelectRoleListView.SetData(people, null, null);
        GameUI.OpenView(nameof(SelectRoleListView), null);
        SelectRoleListView.SetSelectType(ActorFilter.ByState);
        GameUI.OpenView(nameof(SelectRoleListView), null);
        TestFamily.Pass();
        Assert.Equal(ActorFilter.ByState, GameUI.FindView<SelectRoleListView>()!.dropdown.SelectedIndex);
        GameUI.OpenView(nameof(SelectRoleListView), null);
        Assert.Equal(0, GameUI.FindView<SelectRoleListView>()!.dropdown.SelectedIndex);

        void Choose(ActorData actor, int holder)
        {
            SelectRoleListView.SetData(people, (_, _) => holders.Add(SelectRoleListView.GetFirstSelect()), null);
            SelectRoleListView.AddSelect(holder);
            GameUI.OpenView(nameof(SelectRoleListView), null);
            TestFamily.Pass();
            family.Click(Row(actor));
            Assert.False(GameUI.IsViewOpened(nameof(SelectRoleListView)));
        }
    }

    private static int[] Shown() => [.. ActorListView.showActorList.Select(it => it.id)];

    private static string Tabs(ActorListView view) =>
        string.Join(',', view.actorFilterTabView.InitTabItems().Select(it => it.Content));

    private ScrollItemsViewItem Row(ActorData actor) =>
        family.Window.GetVisualDescendants().OfType<ScrollItemsViewItem>().First(it => it.IsEffectivelyVisible && it.ItemSource == actor);

    private sealed class Opener(List<ActorData> people) : ActorListView.ICallBack
    {
        public string Title => DataPool.Instance.TryGetIslandName(TestFamily.Home) ?? "";

        public List<int> Clicked { get; } = [];

        public List<int> Chosen { get; private set; } = [];

        public void GetShowActorList(List<ActorData> toList)
        {
            toList.Clear();
            toList.AddRange(people);
        }

        public void OnClicked(ActorData data) => Clicked.Add(data.id);

        public int MaxSupportSelectCount() => 2;

        public void OnSelectFinishClicked(ActorListView alv) => Chosen = [.. alv.selectedActors];
    }
}
