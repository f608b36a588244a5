/*
 * Plays the island window with mouse, wheel, fingers and keys: laying out buildings, paying for
 * them, zooming, and following the guidance finger to a building. Most tests open an island
 * through Open, which waits until its buildings are loaded, and then reach the window's parts
 * through Panel, Dragged and Zoom. Take puts a building up for placing and Drag moves in the
 * panel's own units. Build hands the client a home island with given buildings, which OpenHome
 * then shows. Positions exist in panel, view and window coordinates, so tests convert them with
 * ToView, ToPanel or TranslatePoint before they compare.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.Journeys;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.quest;

namespace Cangming.Game.Tests.UI;

public sealed class IslandViewTests : IDisposable
{
    /// <summary>
    /// A field can be pulled out over several cells by its handle, a workshop stands for a building
    /// that is placed as one.
    /// </summary>
    private const int Field = 7001;
    private const int Workshop = 5001;

    private readonly TestFamily family = new();
    /// <summary>
    /// Set by Open; Panel, Dragged and Zoom read through it and fail if a test uses them earlier.
    /// </summary>
    private IslandDetailView view = null!;

    private IslandDetailBuildingPanel Panel => view.buildingPanel;

    private IslandDetailBuildingDragingItem Dragged => Panel.buildingDragingItem;

    private double Zoom => view.island.Camera.Zoom;

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void An_island_without_a_layout_stays_closed()
    {
        var island = Island(TestFamily.Home);
        var row = IslandTmpl.Find(island.tmplId)!;
        var layout = row.staticRes;
        try
        {
            // The row is shared by all that read the table, so the layout number is put back in
            // the finally block even when the check fails.
            row.staticRes = 987;
            Assert.False(family.Open<IslandDetailView>(island).IsOpened);
        }
        finally
        {
            row.staticRes = layout;
        }

        Assert.False(family.Open<IslandDetailView>("3").IsOpened);
    }

    [AvaloniaTheory]
    [InlineData(TestFamily.Home, 1, false)]
    [InlineData(4, 1, true)]
    [InlineData(4, 2, false)]
    public async Task One_can_settle_on_another_island_of_the_family(short id, short owner, bool canSettle)
    {
        // The home itself offers no settling, island 4 does while force 1, the family, holds it,
        // and not when force 2 does.
        await Open(Island(id, owner));

        Assert.Equal(canSettle, view.btnSetHomeCenter.IsVisible);
    }

    [AvaloniaFact]
    public async Task An_island_lost_meanwhile_takes_no_more_orders()
    {
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(Island(4)));
        // The record is told first and then opened from the client's pool, so the later change of
        // owner reaches the island on show.
        await Open(DataPool.Instance.TryGetIslandData(4)!);
        family.Click("营造");
        Take(Workshop);
        Assert.Equal((true, true, true, true), Orders());

        family.ChangeIsland(4, it => it.hostForce = 2);
        // The loss takes away the works, the settle button, the open building list and the
        // building that was waiting to be placed, all without a click.
        Assert.Equal((false, false, false, false), Orders());

        (bool, bool, bool, bool) Orders() => (view.works.IsVisible, view.btnSetHomeCenter.IsVisible, view.IsBuildsNodeOpened(), Dragged.IsActive);
    }

    [AvaloniaTheory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public async Task A_waiting_field_and_its_handle_stay_under_the_pointer(float zoom)
    {
        await Open(Island(TestFamily.Home));
        // Two zooms are tried because a drag that forgot to convert window distance into panel
        // distance could pass at one of them by chance.
        Panel.SetZoomValue(zoom);
        Take(Field);
        var start = Dragged.Position;

        Drag(start, new Point(-192, 64));
        Assert.Equal(start + new Point(-192, 64), Dragged.Position);

        var handle = Dragged.Children.OfType<IslandDetailBuildingDragingItemExtend>().Single();
        var offset = handle.Position;
        // The handle is a child of the dragged item and its position is relative to it, so the
        // grip lies at the sum of both.
        Drag(Dragged.Position + offset, new Point(96, 80));
        // The handle is allowed a hundredth of a unit, since its place passes through the zoom
        // twice on the way.
        Assert.InRange(Point.Distance(offset + new Point(96, 80), handle.Position), 0, 0.01);
    }

    [AvaloniaFact]
    public async Task Its_buttons_keep_still_while_a_field_is_pulled_larger()
    {
        await Open(Island(TestFamily.Home));
        Take(Field);
        TestFamily.Pass();
        var (place, lower) = (view.btnPanel.Bounds.Position, new Point(0, 200));
        var handle = Panel.ToView(Dragged.Position + Dragged.Children.OfType<IslandDetailBuildingDragingItemExtend>().Single().Position);
        family.Window.MouseDown(handle, MouseButton.Left);
        family.Window.MouseMove(handle + lower, RawInputModifiers.LeftMouseButton);
        TestFamily.Pass();
        // The field must already have grown to more than one cell here, or buttons that stand
        // still would prove nothing. They move to their new place only after the release below.
        Assert.Equal((true, place), (Dragged.Count > 1, view.btnPanel.Bounds.Position));

        family.Window.MouseUp(handle + lower, MouseButton.Left);
        TestFamily.Pass();
        Assert.NotEqual(place, view.btnPanel.Bounds.Position);
    }

    [AvaloniaFact]
    public async Task An_area_asks_for_its_free_cells_when_all_of_them_can_be_paid()
    {
        await Open(Island(TestFamily.Home));
        var grid = Panel.blockData!;
        // Looks for room for 3 by 2 cells near the middle and takes the lower left one as origin;
        // the cells below are counted from it.
        var first = grid.GetLeftBottomGrid(grid.FindFreePlace(new Rect(Panel.Size).Center, 3, 2), 3, 2);
        Take(Field);
        Dragged.SetPosition(Centre(first));
        // The handle two cells along and one up spans 3 × 2 = 6 cells. Blocking (1, 0) then leaves
        // five to be built and paid for.
        Dragged.SetExtendOffset(Centre(first.Step(2, 1)) - Centre(first));
        grid.SetDynamicBlockValue(Centre(first.Step(1, 0)), 1, 1);

        // One stone short of five fields: the order is refused as a whole, rather than sent for
        // the four that could be paid.
        TestFamily.Force.money = 5 * BuildingInfo.Find(Field)!.costMoney - 1;
        family.Click("建造");
        Assert.Equal("灵石不足 无法建造!", family.Window.TakeMessage());
        Assert.Empty(family.Asked<CreateIslandBuild>());

        TestFamily.Force.money++;
        family.Click("建造");
        // The order counts as well: up the first column, down the third, and the middle one last,
        // with the blocked (1, 0) left out.
        Assert.Equal(
            new[] { (0, 0), (0, 1), (2, 1), (2, 0), (1, 1) }.Select(it => Centre(first.Step(it.Item1, it.Item2))),
            family.Asked<CreateIslandBuild>().Select(it => new Point(it.x, it.y)));
        Assert.False(Dragged.IsActive);

        Point Centre(GridCell cell) => grid.GetGridCenterPosition(cell).ToPoint(1);
    }

    [AvaloniaTheory]
    [InlineData(640, 715)]
    [InlineData(3, 400)]
    [InlineData(900, 2)]
    public async Task A_building_in_the_water_is_refused_and_its_buttons_stay_in_reach(double x, double y)
    {
        await Open(Island(TestFamily.Home));
        // Ample money makes sure that the refusal is about the place and not the price.
        TestFamily.Force.money = 1_000_000;
        Take(Workshop);
        Dragged.OnStop(new Point(x, y));
        Frames.Pass();

        family.Click("建造");
        Assert.Equal("当前位置无法建造!", family.Window.TakeMessage());
        // A refused building stays up so that it can be moved or cancelled; only 取消 takes it away,
        // and nothing is sent.
        Assert.True(Dragged.IsActive);
        family.Click("取消");
        Assert.False(Dragged.IsActive);
        Assert.Empty(family.Asked<CreateIslandBuild>());
    }

    [AvaloniaFact]
    public async Task Nothing_but_its_button_opens_and_closes_the_list_of_buildings()
    {
        await Open(Island(TestFamily.Home));
        TestFamily.Force.money = 1_000_000;
        var ground = new Point(800, 400);
        // Tried with the list closed and again with it open, as a click on the ground that toggled
        // the list would fail one of the two.
        family.Window.Click(ground);
        Assert.False(view.IsBuildsNodeOpened());

        family.Click("营造");
        family.Window.Click(ground);
        Assert.True(view.IsBuildsNodeOpened());
        var grid = Panel.blockData!;
        Take(Field);
        // Take drops the field at a fixed point that need not be free, so it is moved to a place
        // the grid reports as free before building.
        Dragged.SetPosition(grid.GetGridCenterPosition(grid.GetLeftBottomGrid(grid.FindFreePlace(new Rect(Panel.Size).Center, 3, 2), 3, 2)).ToPoint(1));
        family.Click("建造");
        Assert.Single(family.Asked<CreateIslandBuild>());
        Assert.True(view.IsBuildsNodeOpened());
    }

    [AvaloniaFact]
    public async Task Escape_goes_back_one_step_at_a_time()
    {
        await Open(Island(TestFamily.Home));
        family.Click("营造");
        Take(Workshop);

        // The first Escape drops the waiting building, the second closes the list and the third
        // closes the island.
        foreach (var left in new[] { (false, true, true), (false, false, true), (false, false, false) })
        {
            family.Window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
            Assert.Equal(left, (Dragged.IsActive, view.IsBuildsNodeOpened(), view.IsOpened));
        }
    }

    [AvaloniaTheory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task A_building_given_up_in_mid_drag_stays_away(bool isFromList)
    {
        await Open(Island(TestFamily.Home));
        family.Click("营造");
        if (!isFromList)
        {
            Take(Workshop);
        }

        var window = family.Window;
        // A drag may start on an entry of the list or on a building that already waits on the
        // ground; giving up has to work for both.
        var from = isFromList ? window.MiddleOf(window.Find<IslandDetailBuildingItem>()!) : Panel.ToView(Dragged.Position);
        window.MouseDown(from, MouseButton.Left);
        window.MouseMove(new Point(760, 420), RawInputModifiers.LeftMouseButton);
        // While the button is held the building is shown without its own buttons.
        Assert.Equal((true, false), (Dragged.IsActive, view.btnPanel.IsVisible));
        window.KeyPressQwerty(PhysicalKey.Escape, RawInputModifiers.None);
        // The mouse button is still down after Escape, so the rest of the gesture arrives as usual
        // and must not bring the building back.
        window.MouseMove(new Point(800, 440), RawInputModifiers.LeftMouseButton);
        window.MouseUp(new Point(800, 440), MouseButton.Left);

        // The extent of the drawn cells is checked too, for marks left on the ground after the
        // building has gone.
        Assert.Equal((false, false, default), (Dragged.IsActive, view.btnPanel.IsVisible, Panel.blockDraw.Extent));
    }

    [AvaloniaFact]
    public async Task The_wheel_zooms_in_steps_and_the_next_island_is_seen_from_as_near()
    {
        await Open(Island(TestFamily.Home));
        var farthest = Zoom;
        // The second number is the expected total of steps of 0.05 above the farthest zoom. The
        // first turn back leaves it at 2, and the next one brings it to 1.
        foreach (var (turn, steps) in new[] { (1, 1), (1, 2), (-1, 2), (-1, 1) })
        {
            family.Window.MouseWheel(new Point(640, 400), new Vector(0, turn));
            Assert.Equal(farthest + 0.05 * steps, Zoom, 4);
        }

        await Open(Island(4));
        // The next island opens one step nearer than the farthest, just where the last one was
        // left.
        Assert.Equal(farthest + 0.05, Zoom, 4);
    }

    [AvaloniaTheory]
    [InlineData(4, 0)]
    [InlineData(6, 3)]
    public async Task Two_fingers_zoom_unless_they_only_tremble(double step, int steps)
    {
        await Open(Island(TestFamily.Home));
        var clicks = 0;
        // Starts from the farthest zoom, so that the steps inward have room.
        Panel.SetZoomValue(0);
        Panel.GroundClicked += _ => clicks++;
        var (before, after) = family.Window.PartFingers(step, 3, () => Zoom);

        Assert.Equal(0, clicks);
        // Parting by 6 gives three steps, 0.15 in all, and parting by 4 gives none. In neither
        // case may the fingers count as clicks on the ground.
        Assert.Equal(before + 0.05 * steps, after, 4);
    }

    [AvaloniaFact]
    public async Task Back_on_the_sea_the_log_shows_what_happened_last_and_goes_on()
    {
        var (log, count) = (GameUI.Instance!.mLogPanel, 0);
        Tell(20);
        await Open(Island(TestFamily.Home));
        // These lines come in while the island is on show, so the log has to catch up with them
        // once the island is closed.
        Tell(20);
        view.Close();
        Frames.Pass();
        CheckLast();

        Tell(20);
        CheckLast();

        void Tell(int lines)
        {
            for (var i = 0; i < lines; i++)
            {
                GameUI.Instance!.PushMessage("", $"第{++count}件事", 1);
                Frames.Pass();
            }
        }

        void CheckLast()
        {
            var last = log.GetVisualDescendants().OfType<RichText>().Single(it => it.IsEffectivelyVisible && it.Text?.Contains($"第{count}件事") == true);
            // The top of the line may lie no lower than the log's height less its own, so the
            // whole line is in sight.
            Assert.InRange(last.TranslatePoint(default, log)!.Value.Y, 0, log.Bounds.Height - last.Bounds.Height);
        }
    }

    [AvaloniaFact]
    public async Task The_bar_lies_above_the_island_and_brings_up_what_the_island_covers()
    {
        // Opened before the island, so that it lies covered and the bar has to raise it rather
        // than open it; the same view must come out on top.
        var warehouse = family.Open<WarehouseView>();
        await Open(Island(TestFamily.Home));

        family.Click("仓库");
        Assert.Same(warehouse, GameUI.Instance!.viewManager.GetOpenedTopView());
        // Being on top in the manager's list is not enough: a pointer at this spot must also land
        // in the warehouse.
        Assert.True(warehouse.IsVisualAncestorOf(GameUI.PointerTest(new Point(400, 600))));
    }

    [AvaloniaTheory]
    [InlineData(720, 13, true)]
    [InlineData(720, 15, false)]
    [InlineData(1080, 20, true)]
    [InlineData(1080, 22, false)]
    public async Task A_shaky_press_is_a_click_up_to_a_fiftieth_of_the_window(double height, double stray, bool isClick)
    {
        (family.Window.Width, family.Window.Height) = (height * 16 / 9, height);
        await Open(Island(TestFamily.Home));
        var clicks = 0;
        Panel.GroundClicked += _ => clicks++;
        family.Window.Drag(new Point(800, 400), new Point(800 + stray, 400));

        Assert.Equal(isClick ? 1 : 0, clicks);
    }

    [AvaloniaFact]
    public async Task Once_the_spring_is_dry_the_words_lead_to_it()
    {
        var record = Island(TestFamily.Home);
        (record.reiki, record.reikiMax) = (5, 100);
        record.GetBuilds(true).Add(new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = BuildingKind.FirstLevel(BuildingKind.Spring), x = 400, y = 300 });
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(record));
        family.Prepare<BuildGradeView>();
        await OpenHome();
        var sign = Panel.builds!.GetBuildItem(1)!.Children.OfType<TextNode>().Single();
        family.Click(view.reikiBtn);
        // With 5 of 100 left the button only explains. At 0 it opens the building's upgrade window
        // instead and turns on the sign over the spring.
        Assert.Equal((true, false, false), (AppGUI.Instance.DescView.IsVisible, GameUI.IsViewOpened(nameof(BuildGradeView)), sign.IsActive));
        // Hidden by hand, as otherwise the second check could not tell whether the explanation had
        // been shown again.
        AppGUI.Instance.DescView.IsVisible = false;

        family.ChangeIsland(TestFamily.Home, it => it.reiki = 0);
        family.Click(view.reikiBtn);
        Assert.Equal((false, true, true), (AppGUI.Instance.DescView.IsVisible, GameUI.IsViewOpened(nameof(BuildGradeView)), sign.IsActive));
    }

    [AvaloniaTheory]
    [InlineData(0, 700, 300)]
    [InlineData(0, 420, 240)]
    [InlineData(1, 420, 240)]
    public async Task The_finger_touches_the_building_that_it_means(float zoom, short otherX, short otherY)
    {
        const int Mine = 10001;
        // The building meant comes first and so gets id 1. The second one is far off in the first
        // case and close above it in the others, where a finger slightly out of place would touch
        // the wrong one.
        Build((Mine, 400, 300), (Workshop, otherX, otherY));
        DataCache.Instance.AddQuest(new QuestData { id = 21 });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance([$"built-{BuildingKind.Of(Mine)}"]);
        await OpenHome();
        Panel.SetZoomValue(zoom);
        TestFamily.Pass();
        TestFamily.Pass();

        var finger = view.GetVisualDescendants().OfType<GuidanceFinger>().Single(it => it.IsEffectivelyVisible);
        // Two points are tried, 2 and 9 units in from the finger's upper left corner, so the tip
        // and a bit of the finger behind it both lie on the building.
        foreach (var way in new[] { 0, 7 })
        {
            var tip = finger.Bounds.Position + new Point(2 + way, 2 + way);
            // Bounds are given in the parent's coordinates, so the point is translated from the
            // parent and not from the finger.
            Assert.Equal(1, Panel.builds!.FindBuild(Panel.ToPanel(((Visual)finger.GetVisualParent()!).TranslatePoint(tip, view.island)!.Value))?.id);
        }
    }

    [AvaloniaTheory]
    [InlineData(97, 5001, 5002)]
    [InlineData(70, 10002, 10001)]
    [InlineData(6, 5002, 5001)]
    [InlineData(117, 20002, 20001)]
    [InlineData(117, 20002, 20004)]
    public async Task The_finger_means_the_building_that_serves_the_quest_best_not_a_newer_one(short quest, short able, short newer)
    {
        // The building expected has id 1 and the newer one id 2. Quests 97 and 6 swap the roles of
        // 5001 and 5002, so neither a fixed type nor the latest building can be the rule.
        Build((able, 400, 300), (newer, 700, 300));
        DataCache.Instance.AddQuest(new QuestData { id = quest });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance([$"built-{BuildingKind.Of(able)}"]);
        await OpenHome();
        TestFamily.Pass();

        var finger = view.GetVisualDescendants().OfType<GuidanceFinger>().Single(it => it.IsEffectivelyVisible);
        Assert.Equal(1, Panel.builds!.FindBuild(Panel.ToPanel(finger.TranslatePoint(GuidanceFinger.Tip, view.island)!.Value))?.id);
    }

    [AvaloniaFact]
    public async Task Who_asks_for_the_way_at_home_is_led_below_the_quest_and_not_home_again()
    {
        Build((10001, 700, 500));
        await OpenHome();
        DataCache.Instance.AddQuest(new QuestData { id = 70 });
        var quest = family.Open<QuestView>(DataCache.Instance.quest);
        family.Click("前往");
        // The quest window covers the island, so the finger first points at the way home. Once
        // that window is closed it points at the building.
        Assert.Equal((true, false), Fingers());

        quest.Close();
        Assert.Equal((false, true), Fingers());
        family.Open<BuildGradeView>(DataPool.Instance.GetBuildMap()[1]);
        // With the building's own window open the goal is reached, and no finger is left.
        Assert.Equal((false, false), Fingers());

        family.Open<QuestView>(DataCache.Instance.quest);
        // Pressing the island button with the quest still open brings the island up, and the
        // finger goes to the building instead of home again.
        family.Click(GameUI.Instance!.btnIsland);
        Assert.Equal((false, true), Fingers());

        (bool WayHome, bool Building) Fingers()
        {
            TestFamily.Pass();
            TestFamily.Pass();
            return (GameUI.Instance!.wayHome.HasFinger, view.pointers.IsVisible && view.pointers.Children.OfType<OptionalGuidanceItem>().Any(it => it.HasFinger));
        }
    }

    [AvaloniaTheory]
    [InlineData(0, 450, 400)]
    [InlineData(0.3f, 1700, 900)]
    [InlineData(1, 1750, 560)]
    public async Task The_island_makes_way_once_for_a_finger_below_the_bar(float zoom, short x, short y)
    {
        const int Mine = 10001;
        Build((Mine, x, y));
        await OpenHome();
        Panel.SetZoomValue(zoom);
        // Moves the view away after zooming, so that the finger would not simply happen to be in a
        // good place.
        view.island.Move(new Point(-x, y));
        DataCache.Instance.AddQuest(new QuestData { id = 21 });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance([$"built-{BuildingKind.Of(Mine)}"]);
        TestFamily.Pass();
        TestFamily.Pass();
        TestFamily.Pass();

        var finger = view.GetVisualDescendants().OfType<GuidanceFinger>().Single(it => it.IsEffectivelyVisible);
        foreach (var corner in new[] { GuidanceFinger.Tip, new Point(50, 50) })
        {
            // Hit-testing at the tip and at an inner point must give the island itself, which
            // shows that neither the bar nor another control covers the finger.
            Assert.Same(view.island, GameUI.PointerTest(finger.TranslatePoint(corner, family.Window)!.Value));
        }

        // The same move again, as a player would make it: the island gave way once and must now
        // stay where it is put.
        view.island.Move(new Point(-x, y));
        var place = view.island.Camera.Position;
        TestFamily.Pass();
        TestFamily.Pass();
        Assert.Equal(place, view.island.Camera.Position);
    }

    [AvaloniaFact]
    public async Task The_island_makes_way_for_a_finger_that_an_attack_is_announced_over()
    {
        const int Mine = 10001;
        Build((Mine, 1000, 600));
        await OpenHome();
        Panel.SetZoomValue(1);
        DataCache.Instance.AddQuest(new QuestData { id = 21 });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance([$"built-{BuildingKind.Of(Mine)}"]);
        TestFamily.Pass();
        TestFamily.Pass();
        TestFamily.Pass();
        var finger = view.GetVisualDescendants().OfType<GuidanceFinger>().Single(it => it.IsEffectivelyVisible);
        // Shifts the island by the difference to 150, which brings the finger near the top of the
        // window, where the attack sign will appear.
        view.island.Move(new Point(0, 150 - Place().Y));
        TestFamily.Pass();
        Assert.InRange(Place().Y, 145, 155);

        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 2, attackForce = 2, defenseIsland = TestFamily.Home });
        TestFamily.Pass();
        TestFamily.Pass();
        TestFamily.Pass();
        var sign = GameUI.Instance.attackSign;
        Assert.True(sign.IsVisible);
        // The finger's upper edge has to end up below the lower edge of the sign.
        Assert.True(Place().Y > sign.TranslatePoint(new Point(0, sign.Bounds.Height), family.Window)!.Value.Y);

        Point Place() => finger.TranslatePoint(default, family.Window)!.Value;
    }

    [AvaloniaFact]
    public async Task The_list_makes_way_once_for_the_new_building_below_it()
    {
        const int Mining = 21;
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(Island(TestFamily.Home)));
        await OpenHome();
        DataCache.Instance.AddQuest(new QuestData { id = Mining });
        GameUI.Instance!.optionalGuidancePanel.StartGuidance(QuestTmpl.Find(Mining)!.guide);
        family.Click("营造");
        TestFamily.Pass();
        // There is no building to point at yet, so the guidance leaves the list open.
        Assert.True(view.IsBuildsNodeOpened());

        // Takes the middle of the open list in panel units, so that the new building is sure to
        // lie underneath it.
        var below = Panel.ToPanel(view.buildsNode.Bounds.Center);
        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = 10001, x = (short)below.X, y = (short)below.Y }));
        await Frames.Until(() => !view.IsBuildsNodeOpened());

        family.Click("营造");
        TestFamily.Pass();
        // The list gave way once; when the player opens it again over the same building it stays.
        Assert.True(view.IsBuildsNodeOpened());
    }

    /// <summary>
    /// Takes the first template whose layout is 1, so the island opens; force 1, the default owner,
    /// is the family.
    /// </summary>
    private static IslandData Island(short id, short owner = 1) =>
        new() { id = id, hostForce = owner, tmplId = (short)IslandTmpl.configs.Values.First(it => it.staticRes == 1).id };

    /// <summary>
    /// Ids count from 1 in the order given, so tests can name the first building as 1. This has to
    /// come before OpenHome, which shows the record told here.
    /// </summary>
    private void Build(params (int TypeId, int X, int Y)[] places)
    {
        var record = Island(TestFamily.Home);
        record.GetBuilds(true).AddRange(places.Select(static (it, i) =>
            new BuildData { buildId = i + 1, islandId = TestFamily.Home, typeId = (short)it.TypeId, x = (short)it.X, y = (short)it.Y }));
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(record));
    }

    private Task OpenHome() => Open(DataPool.Instance.TryGetIslandData(TestFamily.Home)!);

    private async Task Open(IslandData island)
    {
        view = family.Open<IslandDetailView>(island);
        // The buildings are loaded in the background, so Panel.builds is null for a while; the
        // pass after it lets the layout settle before positions are read.
        await Frames.Until(() => Panel.builds is not null);
        TestFamily.Pass();
    }

    private void Take(int building)
    {
        // Shows and drops the building by direct calls, without the list or the pointer, so it
        // waits at (640, 400) as after a finished drag. The island has to be open already.
        Dragged.OnShow(BuildingInfo.Find(building)!, null, new Point(640, 400));
        Dragged.OnStop(new Point(640, 400));
        Frames.Pass();
    }

    private void Drag(Point from, Point way)
    {
        // Both ends are converted from panel to view, so a way of 96 means the same distance on
        // the ground at any zoom.
        family.Window.Drag(Panel.ToView(from), Panel.ToView(from + way));
        Frames.Pass();
    }
}
