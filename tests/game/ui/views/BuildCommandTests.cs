using Avalonia;
using Avalonia.Controls;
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
using vrel.game.quest;
using vrel.game.shop;

namespace Cangming.Game.Tests.UI;

/// <summary>What a building's view asks for while the world has not answered.</summary>
public sealed class BuildCommandTests : IDisposable
{
    private const int Furnace = 5001;
    private const int Forge = 6001;
    private const int Mine = 10001;
    private const int Cave = 14001;
    private const int DryingRack = 1001;
    private const int Rebirth = 24001;
    private const int Scriptures = 19001;

    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Free_places_go_to_the_best_whatever_their_age()
    {
        AddWorker(1, AttrShowType.attr_mining, 9000, age: 3);
        AddWorker(2, AttrShowType.attr_mining, 5000);
        AddWorker(3, AttrShowType.attr_mining, 7000, age: 16);
        family.AddActor(4, "矿工", it => it.state = BuildingKind.Of(Mine));
        Open(Mine, workers: [0, 4, 0]);
        family.Click("派满");
        Assert.Equal([(0, 1), (2, 3)], family.Asked<C2S_ChangeBuildTeamActor>().Select(it => (it.index, it.actorId)));
    }

    [AvaloniaTheory]
    [InlineData(Furnace)]
    [InlineData(DryingRack)]
    public void The_picker_shows_the_skill_that_counts_and_begins_with_the_best(int typeId)
    {
        AddWorker(1, AttrShowType.attr_medicine, 9000, age: 3);
        AddWorker(2, AttrShowType.attr_medicine, 5000).realm = 9;
        AddWorker(3, AttrShowType.attr_medicine, 7050);
        var picker = family.Prepare<SelectRoleListView>();
        family.Click(Open(typeId).workers.slot0);
        Assert.Equal(["炼丹90%", "炼丹70%", "炼丹50%"], Rows().Select(it => it.skillName.Text + it.skillValue.Text));

        // The next to ask has no trade in mind.
        SelectRoleListView.SetData(SelectRoleListView.allActorList, null, null);
        family.Open<SelectRoleListView>();
        Assert.Equal(2, ((ActorData)Rows().First().ItemSource!).id);
        Assert.DoesNotContain(Rows(), it => it.skill.IsVisible);

        IEnumerable<SelectRoleNode> Rows() => picker.GetVisualDescendants().OfType<SelectRoleNode>().Where(it => it.IsVisible).OrderBy(it => it.ItemIndex);
    }

    [AvaloniaFact]
    public void Who_is_not_up_to_the_recipe_is_offered_only_the_place_they_hold()
    {
        var recipe = MakingItemInfo.configs.Values.First(it => it.needState > 1);
        family.AddActor(1, "学徒", it => it.state = BuildingKind.Of(Furnace));
        family.AddActor(2, "闲人");
        var build = Build(Furnace, recipe.id, [1, 0, 0]);
        Assert.Equal([1], BuildTeam.CheckActorList(build, 1).Select(it => it.id));

        var picker = family.Prepare<SelectRoleListView>();
        family.Click(family.Open<BuildGradeView>(build).workers.slot1);
        family.Window.SavePicture("picker-nobody");
        Assert.True(picker.emptyTxt.IsVisible);
        Assert.Contains(recipe.itemName, picker.emptyTxt.Text);
    }

    [AvaloniaTheory]
    [InlineData(TestFamily.Home, true)]
    [InlineData(TestFamily.Home + 1, false)]
    public void Who_finds_no_helper_for_hard_work_is_told_how_to_get_one_if_there_is_any(int islandOfIdler, bool isTold)
    {
        var recipe = MakingItemInfo.configs.Values.First(it => it.needState > 1);
        family.AddActor(1, "丹师", it => (it.realm, it.state) = (recipe.needState, BuildingKind.Of(Furnace)));
        family.AddActor(2, "闲人", it => it.islandId = islandOfIdler);
        Open(Furnace, recipe.id, [1, 0, 0]);
        family.Click("派满");
        Assert.Contains(recipe.itemName, AppGUI.Instance.TippingView.Text);
        Assert.Equal(isTold, AppGUI.Instance.TippingView.Text!.Contains("帮手"));
    }

    [AvaloniaFact]
    public void Where_no_skill_counts_nobody_adds_any()
    {
        AddWorker(1, AttrShowType.attr_medicine, 9000);
        var slot = Open(Scriptures, workers: [1, 0, 0]).workers.slot0;
        family.Window.SavePicture("scriptures");
        Assert.Equal((true, "0%"), (slot.xiaolvText.IsEffectivelyVisible, slot.xiaolvText.Text));
    }

    [AvaloniaTheory]
    [InlineData(Furnace, 0, true)]
    [InlineData(Furnace, 1, false)]
    [InlineData(Mine, 0, false)]
    public void A_finger_asks_for_people_only_where_the_quest_needs_them(int typeId, int worker, bool isShown)
    {
        const int FirstElixirs = 6;
        family.AddActor(1, "炼丹学徒", it => it.state = BuildingKind.Of(Furnace));
        DataCache.Instance.AddQuest(new QuestData { id = FirstElixirs });
        var slots = Open(typeId, workers: [worker, 0, 0]).workers;
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(["workers"]);
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.Equal(isShown, slots.GetVisualDescendants().OfType<GuidanceFinger>().Any(it => it.IsEffectivelyVisible));
    }

    [AvaloniaFact]
    public void Work_that_a_person_can_do_only_once_asks_for_somebody_else()
    {
        var recipe = MakingItemInfo.configs.Values.First(it => it.isUnload > 0);
        family.AddActor(1, "老祖", it => it.realm = recipe.needState).completeEvents.Add(recipe.eventTypeGroup);
        Assert.Contains("已做过", Open(28002, recipe.id, [1, 0, 0]).produce.notices.Text);
    }

    [AvaloniaTheory]
    [InlineData(Cave, 1, "每24旬一份")]
    [InlineData(Cave, 3, "存量每24旬够一份")]
    [InlineData(Mine, 3, "每4旬一份")]
    public void A_building_promises_no_more_than_its_stock_gives(int typeId, int workers, string pace)
    {
        foreach (var id in Enumerable.Range(1, workers))
        {
            family.AddActor(id, $"弟子{id}", it => (it.realm, it.attr[BuildTrade.Of(typeId)!.Attribute]) = (9, 10000));
        }

        var product = Open(typeId, BuildingInfo.Find(typeId)!.buildingId[0], [.. Enumerable.Range(1, workers)]).produce.product;
        Assert.StartsWith($"{pace}：", product.Text);
    }

    [AvaloniaTheory]
    [InlineData(0, 5052, 5052)]
    [InlineData(141, 5011, 5041)]
    public void The_recipe_that_matters_is_in_sight_however_many_there_are(short quest, int current, int shown)
    {
        if (quest > 0)
        {
            DataCache.Instance.AddQuest(new QuestData { id = quest });
        }

        var list = family.Prepare<SelectProduceView>().produceListView;
        Open(Furnace + 4, current);
        family.Click("选活计");
        TestFamily.Pass();
        family.Window.SavePicture($"recipes-many-{shown}");
        Assert.Equal(current, SelectProduceView.produceId);
        var place = ProduceChoice.RecipesOf(BuildingInfo.Find(Furnace + 4)!).FindIndex(it => it.id == shown);
        Assert.InRange(family.Window.MiddleOf(list.GetItemControl(place)!).Y, 150, 570);
    }

    [AvaloniaFact]
    public void A_recipe_tells_what_its_product_gives_and_what_a_change_throws_away()
    {
        var picker = family.Prepare<SelectProduceView>();
        var build = Build(Forge, BuildingInfo.Find(Forge)!.buildingId[0], null);
        var sword = BuildTeam.RecipeOf(build)!;
        (build.produces[0].costItem, build.produces[0].costTime) = (true, sword.makingTime / 2);
        family.Open<BuildGradeView>(build);
        family.Click("选活计");
        Assert.Matches(@"^\S+: \+\d+～\d+$", picker.gain.Text);
        Assert.False(picker.lossText.IsVisible);

        // The whole cell takes the click, also beside its picture and words.
        family.ClickAt(picker.produceListView.GetItemControl(1)!.TranslatePoint(new Point(4, 4), family.Window)!.Value);
        Assert.Equal($"{sword.itemName}已做到50%，换了便白费。", picker.lossText.Text);
        Assert.Empty(ProduceChoice.DescribeLoss(build, MakingItemInfo.configs.Values.First(it => it.makingTime < 1)));
    }

    [AvaloniaFact]
    public void What_a_change_throws_away_grows_with_time()
    {
        GameScene.InitSceneScript(SceneManager.LoadScene("1"), SceneTmpl.Find(1));
        var picker = family.Prepare<SelectProduceView>();
        var build = Build(Forge, BuildingInfo.Find(Forge)!.buildingId[0], null);
        var sword = BuildTeam.RecipeOf(build)!;
        (build.produces[0].costItem, build.produces[0].endTime, build.produces[0].speed) = (true, sword.makingTime, 1);
        ProduceChoice.OnProduceClicked(build, BuildingInfo.Find(Forge)!);
        picker.produceListView.SelectedIndex = 1;
        family.Tell("GS.SetWorldData", new WorldData { worldTime = sword.makingTime / 2 });
        TestFamily.Pass();
        Assert.Equal($"{sword.itemName}已做到50%，换了便白费。", picker.lossText.Text);
    }

    [AvaloniaFact]
    public void The_recipes_follow_the_store()
    {
        var recipe = MakingItemInfo.Find(BuildingInfo.Find(Forge)!.buildingId[0])!;
        var picker = family.Prepare<SelectProduceView>();
        Open(Forge);
        family.Click("选活计");
        foreach (var (index, item) in recipe.needItem.Index())
        {
            family.AddItem(item, item, 2 * recipe.needItemNum[index]);
        }

        TestFamily.Pass();
        Assert.Equal("够做2份", ((ProduceNode)picker.produceListView.GetItemControl(0)!).num.Text);
        Assert.Equal(ProduceCost.Describe(recipe), picker.cost.Text);
    }

    [AvaloniaTheory]
    [InlineData(false, "", 1)]
    [InlineData(true, "取消", 0)]
    [InlineData(true, "确认", 1)]
    public void A_beast_that_is_growing_is_not_thrown_away_by_one_click(bool isGrowing, string answer, int sent)
    {
        const int Kennel = 25001;
        const int Rabbit = 105002;
        var build = Build(Kennel, 25011, null);
        build.produces[0].costItem = isGrowing;
        family.AddItem(1, Rabbit);
        var picker = family.Prepare<SelectItemView>();
        ProduceChoice.OnSelectPetClicked(build);
        TestFamily.Pass();
        family.Click(picker.ItemContent.GetItemControl(0)!);
        if (isGrowing)
        {
            Assert.Empty(family.Sent);
            Assert.StartsWith(ProduceChoice.DescribeLoss(build, MakingItemInfo.Find(25012)!), AppGUI.Instance.MessageBoxView.content.Text);
            family.Window.SavePicture("growing-beast");
            family.Click(answer);
        }

        Assert.Equal(sent, family.Asked<C2S_ChangeBuildTeamProduce>().Count(it => it.produceId == 25012));
    }

    [AvaloniaFact]
    public void All_that_is_told_of_a_recipe_finds_room()
    {
        var picker = family.Prepare<SelectProduceView>();
        foreach (var row in BuildingInfo.configs.Values.Where(it => it.minPeople > 0 && !BuildingInfo.configs.ContainsKey(it.id + 1)))
        {
            var build = Build(row.id, ProduceChoice.RecipesOf(row).FirstOrDefault()?.id ?? 0, null);
            build.produces[0].costItem = true;
            SelectProduceView.SetData(ProduceChoice.RecipesOf(row), null, build);
            GameUI.Open<SelectProduceView>();
            for (var index = 0; index < picker.produceListView.ItemCount; index++)
            {
                picker.produceListView.SelectedIndex = index;
                TestFamily.Pass();
                var text = picker.details.Children.OfType<StackPanel>().Single();
                Assert.True(text.Children.Max(it => it.Bounds.Bottom) <= text.Bounds.Height + 1, $"{picker.itemName.Text}: {text.Children.Max(it => it.Bounds.Bottom)} of {text.Bounds.Height}");
            }

            picker.Close();
        }
    }

    [AvaloniaFact]
    public void Where_nobody_can_make_a_thing_the_picker_says_who_could()
    {
        var recipe = MakingItemInfo.configs.Values.First(it => it.id > 5000 && it.lifeProfessionId % 1000 > 0);
        var people = family.Prepare<SelectRoleListView>();
        BuildTeam.SelectGuard(Build(Furnace, recipe.id, null));
        TestFamily.Pass();
        Assert.EndsWith($"：要{RoleState.Find(recipe.needState)!.stateName}的{LifeProfessionInfo.Find(recipe.lifeProfessionId)!.name}。", people.emptyTxt.Text);
    }

    [AvaloniaFact]
    public void Who_awaits_rebirth_is_not_offered_a_second_place()
    {
        family.AddActor(1, "老祖");
        family.AddActor(2, "闲人");
        Assert.Equal([2], BuildTeam.CheckActorList(Build(Rebirth, 0, [1, 0, 0]), 0).Select(it => it.id));
    }

    [AvaloniaTheory]
    [InlineData(5011, 5, 5, false)]
    [InlineData(5012, 3, 0, true)]
    [InlineData(5012, 2, 2, false)]
    public void Merits_are_paid_for_a_recipe_that_changes(int before, int merits, int left, bool isSent)
    {
        var (recipe, kept) = (MakingItemInfo.Find(5011)!, MeritsManager.Instance.merits);
        MeritsManager.Instance.ChangeMerits(merits - kept);
        recipe.meritPointCost = 3;
        try
        {
            var picker = family.Prepare<SelectProduceView>();
            Open(Furnace, before);
            family.Click("选活计");
            family.Click(picker.produceListView.GetItemControl(0)!);
            family.Click("就做这个");
            Assert.Equal((left, isSent), (MeritsManager.Instance.merits, family.Asked<C2S_ChangeBuildTeamProduce>().Count == 1));
        }
        finally
        {
            recipe.meritPointCost = 0;
            MeritsManager.Instance.ChangeMerits(kept - MeritsManager.Instance.merits);
        }
    }

    [AvaloniaFact]
    public void A_switch_that_is_clicked_twice_says_so_twice()
    {
        var view = Open(18001);
        family.Click(view.reikiToggle);
        family.Click(view.reikiToggle);
        Assert.Equal([true, false], family.Asked<C2S_BuildAutoSupplyReiki>().Select(it => it.auto));

        Open(17001);
        family.Click(view.stall.sellToggle);
        family.Click(view.stall.sellToggle);
        Assert.Equal([true, false], family.Asked<C2S_ChangeSellSpriteEquip>().Select(it => it.auto));
    }

    [AvaloniaFact]
    public void A_purchase_that_a_left_world_never_answered_does_not_block_the_next_family()
    {
        var goods = TdStoreInfo.configs.Values.First();
        MeritsManager.Instance.ChangeMerits(2 * goods.meritConsume);
        MeritPurchase.Begin(goods);
        DataCache.ClearInstance();
        MeritPurchase.Begin(goods);
        Assert.Equal(2, family.Asked<C2S_BuyMeritItem>().Count);
    }

    [AvaloniaFact]
    public void Every_building_fits_into_the_window_on_every_level()
    {
        foreach (var row in BuildingInfo.configs.Values)
        {
            var view = Open(row.id, row.buildingId.LastOrDefault());
            Assert.True(view.panel.Bounds is { Height: < 660, Width: < 1280 }, $"{row.id}: {view.panel.Bounds.Size}");
            var lowest = view.panelNode.Children.Where(it => it.IsVisible).Select(it => it.Bounds.Bottom).DefaultIfEmpty().Max();
            Assert.True(lowest <= view.panelNode.Bounds.Height, $"{row.id}: {lowest} of {view.panelNode.Bounds.Height}");
            Assert.True(view.picture.FindAncestorOfType<Frame>()!.Bounds.Height > 100, $"{row.id} has no room for its picture.");
        }
    }

    [AvaloniaFact]
    public void Whoever_clicks_on_raises_a_building_further_and_pulls_nothing_down()
    {
        foreach (var levels in BuildingInfo.configs.Values.GroupBy(it => BuildingKind.Of(it.id)))
        {
            var places = levels.Select(row => Open(row.id, row.buildingId.LastOrDefault()))
                .Select(view => (family.Window.MiddleOf(view.upgradeBtn), family.Window.MiddleOf(view.removeBtn)));
            Assert.True(places.Distinct().Count() == 1, levels.First().teamName);
        }
    }

    private static BuildData Build(int typeId, int recipe, int[]? workers)
    {
        var team = new ProduceTeamData { produceId = recipe, start = true };
        foreach (var (place, id) in (workers ?? []).Index())
        {
            team.SetActorId(place, id);
        }

        var build = new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = typeId };
        build.produces.Add(team);
        return build;
    }

    private BuildGradeView Open(int typeId, int recipe = 0, int[]? workers = null) => family.Open<BuildGradeView>(Build(typeId, recipe, workers));

    private ActorData AddWorker(int id, int trade, int skill, int age = 30) =>
        family.AddActor(id, $"弟子{id}", it => (it.attr[trade], it.age) = (skill, age));
}
