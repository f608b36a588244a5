using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.UIKit;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.item;
using vrel.game.shop;

namespace Cangming.Game.Tests.UI;

/// <summary>People die, islands fall and goods are replaced while a view shows them: they neither count nor take orders any more.</summary>
public sealed class LossTests : IDisposable
{
    private const int Foreign = 4;
    private const int Enemy = 2;
    private const int Furnace = 5001;

    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Only_those_who_live_with_the_family_take_orders()
    {
        TestFamily.Force.positions.Add(new PositionData { name = "丹师" });
        var candidate = family.AddActor(5, "来客", it => it.islandId = 0);
        family.Prepare<SelectItemView>();
        family.Prepare<WarehouseView>();
        var view = family.Open<RoleInfoView>(candidate);
        Assert.Equal((false, false, false), Orders());
        family.Click(view.gongfaTrans.Children[0]);
        family.Click(view.equipNodes.Children[0]);
        Assert.False(GameUI.IsViewOpened(nameof(SelectItemView)) || GameUI.IsViewOpened(nameof(WarehouseView)));

        // With the first home comes an office, and the family's habits.
        family.ChangeActor(5, it => (it.islandId, it.position, it.autoEquip) = (TestFamily.Home, 1, true));
        Assert.Equal((true, true, false), Orders());
        Assert.Equal((1, true), (view.positionDropdown.SelectedIndex, view.autoEquipToggle.IsChecked));
        Assert.Empty(family.Sent);
        family.Click("服丹");
        Assert.True(GameUI.IsViewOpened(nameof(SelectItemView)));
        Lose(5);
        Assert.Equal((false, false, false), Orders());
        Assert.Equal((true, false), (view.IsOpened, GameUI.IsViewOpened(nameof(SelectItemView))));

        (bool, bool, bool) Orders() => (view.commands.IsVisible, view.own.IsVisible, view.npc.IsVisible);
    }

    [AvaloniaFact]
    public void The_dead_are_passed_over()
    {
        var people = Enumerable.Range(1, 3).Select(i => family.AddActor(i, $"弟子{i}", it => it.realm = 10 - i)).ToList();
        family.Open<ActorListView>().Close();
        var view = family.Open<RoleInfoView>(people[0]);
        Lose(2);
        family.Click("下一位");
        Assert.Equal(3, view.actorDataPanel.Data!.id);
    }

    [AvaloniaFact]
    public void A_building_takes_no_orders_once_its_island_has_fallen()
    {
        AddIsland(TestFamily.Home, TestFamily.Force.id);
        family.AddActor(1, "林清月");
        var build = new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = Furnace };
        build.produces.Add(new ProduceTeamData());
        family.Prepare<SelectRoleListView>();
        family.Prepare<SelectProduceView>();
        var view = family.Open<BuildGradeView>(build);
        family.Click("选活计");
        BuildTeam.SelectActor(build, 0);
        TestFamily.Pass();
        Assert.Equal([true, true, true], Opened());

        family.ChangeIsland(TestFamily.Home, it => it.hostForce = Enemy);
        Assert.Equal([false, false, false], Opened());
        Assert.False(family.Open<BuildGradeView>(build).IsOpened);

        static bool[] Opened() => Array.ConvertAll([nameof(BuildGradeView), nameof(SelectProduceView), nameof(SelectRoleListView)], GameUI.IsViewOpened);
    }

    [AvaloniaFact]
    public void Nobody_is_sent_to_work_who_was_called_away_or_where_nothing_stands_any_more()
    {
        AddIsland(TestFamily.Home, TestFamily.Force.id);
        family.AddActor(1, "林清月");
        family.AddActor(2, "林阿满");
        var build = new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = Furnace };
        build.produces.Add(new ProduceTeamData());
        family.Tell("GS.AddBuildData", TestFamily.Flagged(build));
        family.Prepare<SelectRoleListView>();
        BuildTeam.SelectActor(build, 0);
        family.ChangeActor(1, it => it.state = GSConstants.EAST_Explore);
        family.Click(Row<SelectRoleNode>(1));
        BuildTeam.SelectActor(build, 0);
        family.Click(Row<SelectRoleNode>(2));
        Assert.Equal([2], family.Asked<C2S_ChangeBuildTeamActor>().Select(it => it.actorId));

        BuildTeam.SelectActor(build, 0);
        family.Tell("S2C_RemoveBuild", new S2C_RemoveBuild { buildId = 1 });
        Assert.False(GameUI.IsViewOpened(nameof(SelectRoleListView)));
    }

    [AvaloniaTheory]
    [InlineData(1, 2, 0, 0)]
    [InlineData(1, 4, 0, 4)]
    [InlineData(2, 4, 2, 4)]
    public void An_explorer_is_changed_where_they_stand_now(int lost, int clicked, int place, int sent)
    {
        TestFamily.Force.exploreId = 1;
        foreach (var id in new[] { 1, 2, 3, 4 })
        {
            family.AddActor(id, $"弟子{id}", it => it.state = id == 4 ? GSConstants.EAST_IDLE : GSConstants.EAST_Explore);
        }

        family.Prepare<SelectRoleListView>();
        TestFamily.Force.exploreActors.AddRange([1, 2, 3]);
        family.Open<ExploreView>();
        ExploreView.OnSelectActor1();
        Lose(lost);
        family.ChangeForce(it => it.GetExploreActors(true).AddRange(new[] { 1, 2, 3 }.Where(id => id != lost)));
        family.Click(Row<SelectRoleNode>(clicked));
        var request = Assert.Single(family.Asked<C2S_ChangeExploreActor>());
        Assert.Equal((place, sent), (request.index, request.id));

        ExploreView.OnSelectActor4();
        family.ChangeActor(4, it => it.state = 1);
        family.Click(Row<SelectRoleNode>(4));
        Assert.Empty(family.Asked<C2S_ChangeExploreActor>());

        // They have set out by themselves while the list was open.
        family.ChangeActor(4, it => it.state = GSConstants.EAST_IDLE);
        ExploreView.OnSelectActor0();
        family.ChangeForce(it => it.exploreEndTime = 99);
        family.Click(Row<SelectRoleNode>(4));
        Assert.Empty(family.Asked<C2S_ChangeExploreActor>());
    }

    [AvaloniaFact]
    public void The_one_who_is_marked_leaves_the_army_whoever_moved_up()
    {
        GameScene.InitSceneScript(SceneManager.LoadScene("1"), SceneTmpl.Find(1));
        AddIsland(Foreign, Enemy);
        family.Prepare<SelectRoleListView>();
        foreach (var id in new[] { 1, 2, 3, 4 })
        {
            family.AddActor(id, $"弟子{id}");
        }

        var view = family.Open<AttackView>(GameScene.Current!.FindIsland(Foreign));
        foreach (var id in new[] { 1, 2, 3, 4 })
        {
            view.SelectActor(id - 1);
            family.Click(Row<SelectRoleNode>(id));
        }

        view.OnSelectActor1();
        Lose(1);
        family.Click(Row<SelectRoleNode>(2));
        family.Click("掠夺");
        Assert.Equal([3, 4], Assert.Single(family.Asked<C2S_StartExpedition>()).actors);
        SceneManager.LoadScene("none");
    }

    [AvaloniaFact]
    public void Nobody_is_chosen_for_a_relic_that_has_sunk()
    {
        GameScene.InitSceneScript(SceneManager.LoadScene("1"), SceneTmpl.Find(1));
        var relic = GameScene.Current!.AddOrUpdateEntity(new EntityData { id = 1, tmplId = 101, x = 112, y = 70 });
        family.Prepare<ActorListView>();
        var view = family.Open<YiJiView>(relic);
        family.Click(view.slots.Children[0]);
        Assert.True(GameUI.IsViewOpened(nameof(ActorListView)));

        GameScene.Current.RemoveEntity(1);
        TestFamily.Pass();
        Assert.False(view.IsOpened || GameUI.IsViewOpened(nameof(ActorListView)));
        SceneManager.LoadScene("none");
    }

    [AvaloniaFact]
    public void The_dead_neither_stand_in_a_list_nor_fill_its_places()
    {
        foreach (var id in new[] { 1, 2, 3 })
        {
            family.AddActor(id, $"弟子{id}");
        }

        var view = family.Open<ActorListView>(new Pair());
        family.Click(Row<ActorListPanelItem>(1));
        family.Click(Row<ActorListPanelItem>(2));
        Lose(1);
        family.Click(Row<ActorListPanelItem>(3));
        Assert.Equal([2, 3], view.selectedActors);

        var picker = family.Prepare<SelectRoleListView>();
        SelectRoleListView.Ask([.. DataCache.Instance.GetActorList()], new SelectRolePost("", "", null), 2, _ => { });
        TestFamily.Pass();
        Lose(2);
        Assert.Equal((1, false), (picker.roleListView.ItemCount, picker.holderTxt.IsVisible));
    }

    [AvaloniaFact]
    public void A_warehouse_opened_for_somebody_closes_when_they_die()
    {
        var pill = ItemTmpl.configs.Values.First(it => it is { type: GSConstants.IT_Medicine, buffId: > 0, rewardId: 0 });
        family.AddItem(1, pill.id);
        family.AddActor(6, "旁人");
        family.AddActor(7, "林阿满");
        WarehouseView.actorId = 7;
        var view = family.Open<WarehouseView>();
        family.Click(view.ItemContent.GetItemControl(0)!);
        Lose(6);
        Assert.Equal((true, true), (view.IsOpened, GameUI.Instance!.itemPopupBox.IsVisible));
        Lose(7);
        Assert.Equal((false, false), (view.IsOpened, GameUI.Instance!.itemPopupBox.IsVisible));
    }

    [AvaloniaFact]
    public void The_people_of_an_army_stay_listed_when_another_has_gone()
    {
        AddIsland(TestFamily.Home, TestFamily.Force.id);
        foreach (var id in new[] { 1, 2 })
        {
            family.AddActor(id, $"敌{id}", it => (it.forceId, it.islandId) = (Enemy, Foreign));
            var army = new FightTeamData { id = id, attackForce = Enemy, defenseIsland = TestFamily.Home };
            army.actors.Add(new FightTeamActor { actorId = id });
            family.Tell("GS.AddOrUpdateFightTeam", army);
        }

        family.Prepare<ActorListView>();
        var view = family.Open<ExplorationView>();
        ((ExplorationNode)view.fightView.GetItemControl(0)!).OnLookClicked();
        family.Tell("S2C_DeleteFightTeam", new S2C_DeleteFightTeam { id = 1 });
        TestFamily.Pass();
        GameUI.FindView<ActorListView>()!.RefreshUI();
        Assert.Equal([1], ActorListView.showActorList.Select(it => it.id));
    }

    [AvaloniaFact]
    public void The_people_of_an_island_stay_listed_when_another_is_looked_at()
    {
        AddIsland(TestFamily.Home, TestFamily.Force.id);
        AddIsland(Foreign, TestFamily.Force.id);
        family.AddActor(1, "林清月");
        family.AddActor(2, "林阿满", it => it.islandId = Foreign);
        family.Prepare<ActorListView>();
        family.Open<IslandView>(DataPool.Instance.TryGetIslandData(TestFamily.Home)).OnLookActorClicked();
        family.Open<IslandView>(DataPool.Instance.TryGetIslandData(Foreign));
        GameUI.FindView<ActorListView>()!.RefreshUI();
        Assert.Equal([1], ActorListView.showActorList.Select(it => it.id));
    }

    [AvaloniaFact]
    public void Goods_that_were_never_chosen_are_not_bought()
    {
        TestFamily.Force.money = 1_000_000;
        Restock(100011, 100014);
        var view = family.Open<ShopView>();
        Choose();
        Assert.Equal("选中 " + ItemTmpl.Find(100011)!.name, view.chosenTxt.Text);
        AddGoods(0, 100011, 4);
        family.Click("买一件");
        Assert.Equal(100011, Assert.Single(family.Asked<C2S_BuyShopItem>()).typeId);

        DataCache.Instance.ClearShopItem();
        Restock(100014, 100011);
        Assert.Equal((null, false), (view.ItemContent.SelectedItem, view.buyBtn.IsEnabled));

        Choose();
        family.Click(view.tab.GetTabItem(1)!);
        Assert.Equal((null, false), (view.ItemContent.SelectedItem, view.saleBtn.IsEnabled));

        void Choose() => family.Click(view.ItemContent.GetItemControl(0)!);

        void Restock(params int[] goods)
        {
            foreach (var (index, typeId) in goods.Index())
            {
                AddGoods(index, typeId, 5);
            }
        }
    }

    [AvaloniaFact]
    public void What_the_family_has_of_the_goods_that_the_shop_buys_keeps_up()
    {
        const int Herb = 100011;
        AddGoods(0, Herb, 5);
        var view = family.Open<ShopView>();
        family.Click(view.tab.GetTabItem(1)!);
        var shown = -1;
        var bind = view.ItemContent.itemBinding!;
        view.ItemContent.itemBinding = (cell, index, goods) =>
        {
            bind(cell, index, goods);
            shown = DataPool.Instance.GetForceItemNum(Herb);
        };
        family.AddItem(1, Herb, 7);
        TestFamily.Pass();
        Assert.Equal(7, shown);
    }

    private void AddGoods(int index, int typeId, int count)
    {
        family.Tell("GS.AddShopItemData", TestFamily.Flagged(new ShopItemData { index = (short)index, typeId = typeId, buyNum = (short)count, saleNum = 5 }));
        TestFamily.Pass();
    }

    private void AddIsland(int id, int force) => family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(new IslandData { id = id, tmplId = 2, col = 100, row = 80, hostForce = force }));

    private void Lose(int actorId) => family.ChangeActor(actorId, it => it.dead = 1);

    private T Row<T>(int actorId) where T : ScrollItemsViewItem
    {
        TestFamily.Pass();
        return family.Window.GetVisualDescendants().OfType<T>().Single(it => it.IsEffectivelyVisible && ((ActorData)it.ItemSource!).id == actorId);
    }

    /// <summary>Lets two of the family be chosen.</summary>
    private sealed class Pair : ActorListView.ICallBack
    {
        public void GetShowActorList(List<ActorData> toList)
        {
            toList.Clear();
            toList.AddRange(DataCache.Instance.GetActorList());
        }

        public void OnClicked(ActorData data)
        {
        }

        public int MaxSupportSelectCount() => 2;

        public void OnSelectFinishClicked(ActorListView alv)
        {
        }
    }
}
