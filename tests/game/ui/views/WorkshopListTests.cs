/*
 * Checks the workshop list, the upgrade list and the seed view while buildings, islands and items
 * change between a click and its answer. Hold and Put play the world: they set who holds an island
 * and tell of a building, and the lists are sorted anew from that, so a row can come to show
 * another building. The tests therefore check that an order goes to the building it was begun for,
 * that it is not sent twice, and that nothing stale stays on a row. Asked empties what it returns,
 * so each check sees only the orders since the last one.
 */
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.build;

namespace Cangming.Game.Tests.UI;

/// <summary>The views that give orders to many buildings, while the world changes under them.</summary>
public sealed class WorkshopListTests : IDisposable
{
    /// <summary>
    /// The ids just above a building's own are its higher levels, so Field + 1 is a field one level
    /// up.
    /// </summary>
    private const int Furnace = 5001;
    private const int Field = 7001;
    private const int Mine = 10001;
    private const int Storehouse = 11001;
    private const int Seed = 104011;

    private readonly TestFamily family = new();

    /// <summary>
    /// The workshop list shows only buildings on islands held by the player's force, so the home
    /// island has to be held before a view opens.
    /// </summary>
    public WorkshopListTests() => Hold(TestFamily.Home, TestFamily.Force.id);

    private static IslandData Home => DataPool.Instance.TryGetIslandData(TestFamily.Home)!;

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void The_list_has_the_workshops_of_the_islands_held_the_highest_first()
    {
        Hold(4, TestFamily.Force.id);
        Hold(5, 9);
        Put(1, Field);
        Put(2, Storehouse);
        Put(3, Furnace);
        Put(4, Field + 1, island: 4);
        Put(5, Field, island: 5);
        var view = family.Open<BuildView>();
        // Building 4 is one level up and comes first, and 1 and 3 follow. The storehouse is no
        // workshop, and island 5 belongs to force 9.
        Assert.Equal([4, 1, 3], view.ProduceContent.All<BuildData>().Select(it => it.buildId));

        family.Click(view.tab.GetTabItem(3)!);
        Assert.Equal([4, 1], view.ProduceContent.All<BuildData>().Select(it => it.buildId));
        // The counts cover the whole list, whichever tab is chosen.
        Assert.Equal(["全部 3", "炼丹房 1", "炼器坊 0", "灵田 2"], Enumerable.Range(0, 4).Select(it => view.tab.GetTabItem(it)!.Content));

        Hold(4, 9);
        TestFamily.Pass();
        Assert.Equal([1], view.ProduceContent.All<BuildData>().Select(it => it.buildId));
    }

    [AvaloniaFact]
    public void Choices_reach_the_building_they_were_begun_for_though_the_rows_have_moved()
    {
        family.AddActor(7, "闲人");
        Put(1, Furnace);
        Put(2, Mine);
        var (people, recipes) = (family.Prepare<SelectRoleListView>(), family.Prepare<SelectProduceView>());
        var row = (ProduceTeamNode)family.Open<BuildView>().ProduceContent.GetItemControl(0)!;

        family.Click(row.slot1);
        // Rising a level moves building 2 into the first row while the picker for building 1 is
        // open.
        Put(2, Mine + 1);
        family.Click(people.roleListView.GetItemControl(0)!);
        Assert.Equal(2, row.build.buildId);
        Assert.Equal([(1, 1, 7)], family.Asked<C2S_ChangeBuildTeamActor>().Select(it => (it.buildId, it.index, it.actorId)));

        family.Click(row.produceBtn);
        // The same the other way round: the recipe was asked for building 2, and now 1 moves above
        // it.
        Put(1, Furnace + 2);
        family.Click(recipes.produceListView.GetItemControl(0)!);
        family.Click("就做这个");
        Assert.Equal([(2, 10011)], family.Asked<C2S_ChangeBuildTeamProduce>().Select(it => (it.buildId, it.produceId)));
    }

    [AvaloniaFact]
    public void A_press_is_dropped_when_another_building_takes_the_row_and_only_then()
    {
        Put(1, Field, recipe: 7011, worker: 7);
        Put(2, Field, recipe: 7011, worker: 8);
        var row = (ProduceTeamNode)family.Open<BuildView>().ProduceContent.GetItemControl(0)!;

        // The row still shows building 1, only with another recipe, so the press counts and clears
        // all three places.
        family.ClickWhile(row.unsetBtn, () => Put(1, Field, recipe: 7012, worker: 7));
        Assert.Equal([(1, 0), (1, 1), (1, 2)], family.Asked<C2S_ChangeBuildTeamActor>().Select(it => (it.buildId, it.index)));

        // Building 2 rises into the row in mid-press. The press was meant for 1 and must not reach
        // 2.
        family.ClickWhile(row.startBtn, () => Put(2, Field + 1, recipe: 7011, worker: 8));
        Assert.Empty(family.Sent);
        family.Click(row.startBtn);
        // Put tells of teams that are already started, so the button asks to stop.
        Assert.Equal([(2, false)], family.Asked<C2S_ChangeBuildTeamStart>().Select(it => (it.buildId, it.start)));
    }

    [AvaloniaFact]
    public void A_row_says_what_is_lacking_and_keeps_nothing_of_the_building_before()
    {
        // The recipe must ask for a realm and a profession that the apprentice lacks, so that all
        // three notices appear together.
        var recipe = MakingItemInfo.configs.Values.First(it => it is { id: > 5000 and < 6000, needState: > 1, lifeProfessionId: > 0 });
        family.AddActor(7, "学徒", it => it.attr[AttrShowType.attr_medicine] = 12399).produceProfessionId.Add(0);
        Put(1, Furnace, recipe: recipe.id, worker: 7);
        var row = (ProduceTeamNode)family.Open<BuildView>().ProduceContent.GetItemControl(0)!;
        Assert.Equal(["境界不够", "技艺不够", $"缺{string.Join('、', recipe.needItem.Select(it => ItemTmpl.Find(it)!.name))}"], Notices());
        // 12399 is divided by 100 and cut, not rounded up to 124.
        Assert.Equal("+123%", row.slot0.num.Text);

        // Told without Put, because this building must come without any team. Being one level up
        // it takes the first row, where the furnace was.
        family.Tell("GS.AddBuildData", new BuildData { buildId = 2, islandId = TestFamily.Home, typeId = Mine + 1 });
        TestFamily.Pass();
        Assert.Empty(Notices());
        Assert.Equal((true, true, true), (row.no.IsVisible, row.setBtn.IsVisible, row.slot2.IsVisible));
        Assert.False(row.slot0.worker.IsVisible);

        IEnumerable<string?> Notices() => new[] { row.realmText, row.classText, row.stuffText }.Where(it => it.IsEffectivelyVisible).Select(it => it.Text);
    }

    [AvaloniaFact]
    public void A_batch_is_the_ten_emptiest_and_is_asked_for_once_until_the_world_has_answered()
    {
        // Fields 1 and 2 have something planted, so the ten empty ones are 3 to 12.
        for (var id = 1; id <= 12; id++)
        {
            Put(id, Field, plant: id <= 2 ? 5 : 0);
        }

        var cost = 10 * BuildingInfo.Find(Field + 1)!.upgradeMoney;
        // One coin short for ten stops the whole batch instead of raising nine.
        TestFamily.Force.money = cost - 1;
        var row = (BuildLevelNode)family.Open<BuildLevelView>(Home).levelContent.GetItemControl(0)!;
        Assert.Equal("12", row.numText.Text);
        Assert.Empty(Raise());

        TestFamily.Force.money = cost;
        Assert.Equal(Enumerable.Range(3, 10), Raise());
        Assert.Empty(Raise());
        // The error ends the waiting, so the same ten can be asked for again.
        family.Tell("S2C_BuildLevelUp", new S2C_BuildLevelUp { error = 4 });
        Assert.Equal(10, Raise().Count);

        for (var id = 3; id <= 12; id++)
        {
            // The batch stays closed until the last of its ten has been told, so even after nine
            // answers a click sends nothing.
            Assert.Empty(Raise());
            Put(id, Field + 1);
        }

        // The two planted fields are all that is left at the lower level. The money is enough
        // because the test never takes any away.
        Assert.Equal([1, 2], Raise());

        List<int> Raise()
        {
            family.Click(row.levelBtn);
            return [.. family.Asked<C2S_BuildLevelUp>().Select(it => it.buildId)];
        }
    }

    [AvaloniaFact]
    public void The_second_of_two_quick_clicks_is_not_for_what_has_come_to_lie_there()
    {
        family.AddActor(7, "闲人");
        Put(1, Field + 1);
        Put(2, Field);
        Put(3, Mine);
        TestFamily.Force.money = 1_000_000;
        var levels = family.Open<BuildLevelView>(Home);
        ClickTwice(levels.levelContent.GetItemControl(1)!.Get<Button>("levelBtn"), () => Put(2, Field + 1));
        // Once field 2 has risen, its row is gone and another lies under the pointer. The second
        // click must not raise that one.
        Assert.Equal([2], family.Asked<C2S_BuildLevelUp>().Select(it => it.buildId));

        levels.Close();
        Put(1, Field + 2);
        // The first click sets the worker, and the row changes when the world tells of it. The
        // second click must not act on what then stands in that place.
        ClickTwice(((ProduceTeamNode)family.Open<BuildView>().ProduceContent.GetItemControl(0)!).setBtn, () => Put(1, Field + 2, worker: 7));
        Assert.Equal([(1, 7)], family.Asked<C2S_ChangeBuildTeamActor>().Select(it => (it.buildId, it.actorId)));

        void ClickTwice(Button button, Action meanwhile)
        {
            TestFamily.Pass();
            // The point is fixed before the first click, so the second hits the same spot even if
            // the button has moved.
            var place = family.Window.MiddleOf(button);
            family.ClickAt(place);
            meanwhile();
            TestFamily.Pass();
            family.ClickAt(place);
        }
    }

    [AvaloniaFact]
    public void A_batch_needs_the_materials_of_all_and_a_level_to_rise_to()
    {
        // A level above 1 makes next.id - 1 the same building one level lower, and the row must
        // need items so that they can run short.
        var next = BuildingInfo.configs.Values.First(it => it is { needItemNum1: > 0, oneKeyUpgrade: > 0 } && BuildingKind.LevelOf(it.id) > 1);
        Put(1, next.id - 1);
        Put(2, next.id - 1);
        Put(3, Field + 4);
        TestFamily.Force.money = 2 * next.upgradeMoney;
        var list = family.Open<BuildLevelView>(Home).levelContent;
        // Field + 4 has no level to rise to, so its button is off.
        Assert.False(((BuildLevelNode)list.GetItemControl(1)!).levelBtn.IsEnabled);
        // The first round brings the materials for one building and sends nothing, and the second
        // brings enough for both.
        foreach (var times in new[] { 1, 2 })
        {
            foreach (var (item, num) in next.Needs())
            {
                family.AddItem(item, item, times * num);
            }

            family.Click("升级2座");
            Assert.Equal(times == 2 ? 2 : 0, family.Asked<C2S_BuildLevelUp>().Count);
        }
    }

    [AvaloniaFact]
    public void The_mark_stays_on_its_seed_and_goes_with_it()
    {
        family.AddItem(1, Seed, 25);
        family.AddItem(2, Seed + 1, 3);
        var view = family.Open<SelectSeedView>(Home);
        // The mark begins on the better seed, and as only 3 are held, 3 are sown.
        Assert.Equal([(2, 3)], Sow());

        family.Click(view.ItemContent.GetItemControl(1)!);
        Assert.False(GameUI.Instance!.itemPopupBox.IsVisible);
        family.AddItem(3, Seed + 2);
        // Of 25 seeds at most 10 are sown at once. The new seed shifts the rows, but the mark
        // stays with item 1.
        Assert.Equal([(1, 10)], Sow());

        family.AddItem(4, Seed);
        DataPool.Instance.RemoveItem(1, 0, TestFamily.Force.id, 0);
        // Item 4 is the same kind of seed, yet the mark does not pass to it when item 1 goes.
        Assert.Empty(Sow());

        IEnumerable<(int, int)> Sow()
        {
            family.Click("种下");
            return family.Asked<C2S_BatchPlant>().Select(it => (it.itemId, it.num));
        }
    }

    [AvaloniaFact]
    public void A_seed_tells_how_many_idle_fields_can_take_it()
    {
        const int RareSeed = 104021;
        family.AddItem(1, RareSeed);
        Put(1, Field);
        Put(2, Field + 1);
        Put(3, Furnace);
        var view = family.Open<SelectSeedView>(Home);
        // The furnace is not counted, and of the two fields only the higher one can take this
        // seed.
        Assert.Equal("空田2块，种得了它的1块。", view.fieldText.Text);

        // A field with a recipe is no longer idle, so both numbers drop by one.
        Put(2, Field + 1, recipe: ItemTmpl.Find(RareSeed)!.makingId);
        TestFamily.Pass();
        Assert.Equal("空田1块，种得了它的0块。", view.fieldText.Text);
    }

    [AvaloniaFact]
    public void The_workshops_open_at_their_top()
    {
        for (var id = 1; id <= 20; id++)
        {
            Put(id, Field);
        }

        var view = family.Open<BuildView>();
        // Position 0 is the end of the list. Opening again must bring it back to 1, the top, and
        // not keep where it was left.
        view.ProduceContent.SetScrollPosition(0, 0);
        TestFamily.Pass();
        view.Close();
        family.Open<BuildView>();
        TestFamily.Pass();
        Assert.Equal(1, view.ProduceContent.GetScrollPosition().Y);
    }

    [AvaloniaFact]
    public void Only_grades_that_grow_can_be_cleared()
    {
        Put(1, Field, recipe: 7011);
        Put(2, Furnace, recipe: 5011);
        var view = family.Open<SelectSeedView>(Home);
        // The furnace's recipe does not count, so only the first grade from the field can be
        // cleared.
        Assert.Equal([1], Grades());
        Put(1, Field);
        Put(3, Field + 2, recipe: 7031);
        TestFamily.Pass();
        Assert.Equal([3], Grades());

        // The buttons stand in order of grade from 1, so a grade is the button's index plus one.
        IEnumerable<int> Grades() => view.removeBtns.Children.OfType<Button>().Index().Where(it => it.Item.IsEnabled).Select(it => it.Index + 1);
    }

    [AvaloniaFact]
    public void Clearing_asks_first_and_the_views_close_with_the_island()
    {
        Put(1, Field + 1, recipe: 7021);
        var (levels, seeds) = (family.Open<BuildLevelView>(Home), family.Open<SelectSeedView>(Home));
        foreach (var answer in new[] { "取消", "确认" })
        {
            family.Click("2阶种子");
            family.Click(answer);
        }

        // One message after two tries shows that 取消 sent nothing.
        Assert.Equal([(TestFamily.Home, 2)], family.Asked<C2S_RemoveBuildPlant>().Select(it => (it.islandId, (int)it.lv)));
        Assert.True(levels.IsOpened && seeds.IsOpened);
        // Losing the island closes both views at once, without a pass in between.
        Hold(TestFamily.Home, 9);
        Assert.False(levels.IsOpened || seeds.IsOpened);
    }

    private static void Hold(int island, int force) => DataPool.Instance.AddOrUpdateIslandData(new IslandData { id = island, hostForce = force });

    /// <summary>
    /// Tells of the whole building, so a recipe, worker or plant left out in a later call goes back
    /// to 0.
    /// </summary>
    private void Put(int id, int typeId, int island = TestFamily.Home, int recipe = 0, int worker = 0, int plant = 0)
    {
        var team = new ProduceTeamData { produceId = recipe, start = true };
        team.SetActorId(0, worker);
        var build = new BuildData { buildId = id, islandId = island, typeId = typeId, plantId = plant };
        build.GetProduces(true).Add(team);
        family.Tell("GS.AddBuildData", build);
    }
}
