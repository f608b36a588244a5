using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.UI;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;
using vrel.game.action.show;

namespace Cangming.Game.Tests.Display;

public sealed class SeaFiguresTests : IDisposable
{
    private const int Foreign = 4;

    private readonly TestFamily family = new();
    private readonly GameScene map;
    private readonly GameIsland home;
    private readonly GameIsland foreign;

    public SeaFiguresTests()
    {
        GameScene.InitSceneScript(SceneManager.LoadScene("1"), SceneTmpl.Find(1));
        map = GameScene.Current!;
        TestFamily.Pass();
        (home, foreign) = (AddIsland(TestFamily.Home, 100, 80, TestFamily.Force.id), AddIsland(Foreign, 140, 80, 2));
    }

    private static bool IsWarned => GameUI.Instance!.Get<Control>("redbox").IsVisible;

    public void Dispose()
    {
        SceneManager.LoadScene("none");
        family.Dispose();
    }

    [AvaloniaTheory]
    [InlineData(TestFamily.Home, false, true, true)]
    [InlineData(TestFamily.Home, true, false, false)]
    [InlineData(Foreign, false, true, false)]
    [InlineData(0, false, false, false)]
    public void Only_an_attack_is_marked_and_only_one_on_the_family_is_red(int target, bool isBack, bool isMarked, bool isRed)
    {
        var war = map.AddOrUpdateWar(Team(target, 0, 10, isBack, 7))!;

        Assert.Equal((isRed, isRed ? Colors.Red : Colors.Gray), (IsWarned, war.warActors[0].pathRenderColor));
        Assert.Equal(isMarked ? 46 : null, map.FindIsland(target)?.showWarSatateObject?.endShowWorldTime);
        Assert.Equal(isBack, war.warActors[0].endPositon == GameScene.GetCellPoint(60, 40));
        Step(12, 3);
        Assert.False(IsWarned);
        Assert.Same(war, map.GetWar(1));
        Step(13);
        Assert.True(war.IsDestroyed);
        Step(47);
        Assert.Null(map.FindIsland(target)?.showWarSatateObject);
    }

    [AvaloniaFact]
    public void An_army_that_changes_goes_on_from_where_it_is_and_still_finds_home()
    {
        var war = map.AddOrUpdateWar(Team(Foreign, 0, 10, false, 7, 8))!;
        var (boat, lost, start) = (war.FindWarActor(7)!, war.FindWarActor(8)!, GameScene.GetCellPoint(60, 40));
        Step(5, 0);
        var halfway = boat.Position;
        Assert.Equal(0, Point.Distance(halfway, (start + foreign.Position) / 2), 4);

        var record = Team(Foreign, 0, 10, false, 7, 9);
        map.AddOrUpdateWar(record);
        Step(5, 0);
        Assert.Equal((halfway, start, true, 2), (boat.Position, war.FindWarActor(9)!.Position, lost.IsDestroyed, record.actors.Count));

        map.AddOrUpdateWar(Team(Foreign, 5, 10, true, 7));
        Assert.Equal((halfway, start), (boat.GetStartPosition(), boat.endPositon));
        Assert.Null(map.AddOrUpdateWar(Team(Foreign, 5, 10, true)));
        Assert.False(map.RemoveWar(1));
    }

    [AvaloniaFact]
    public async Task A_journey_of_one_period_arrives_before_it_ends()
    {
        var move = map.AddOrUpdateMoveActorAction(new AddActorMove
        {
            actionId = 5,
            actorId = 7,
            name = "<小舟>",
            endTime = 1,
            startCol = 100,
            startRow = 80,
            targetCol = 140,
            targetRow = 80,
        });
        var boat = move.FindActor(7)!;
        Step(0, 0.5f);
        Assert.Equal(0, Point.Distance((home.Position + foreign.Position) / 2, boat.Position), 4);
        await Frames.Until(() => boat.nameText is not null);
        Assert.Equal("&lt;小舟>", boat.nameText!.Text);

        Step(0, 9);
        Assert.Equal(0, Point.Distance(foreign.Position, boat.Position), 4);
        Step(1);
        Assert.Null(map.GetMoveActorEvent(5));
        Assert.False(boat.OnLoadFinish(new Node(), "building/actor"));
    }

    [AvaloniaFact]
    public async Task A_name_is_shown_only_on_open_water_and_where_no_other_is()
    {
        var (first, second) = (Team(Foreign, 0, 10, false, 7, 8), Team(Foreign, 0, 10, false, 9));
        second.id = 2;
        GameActorMoveShow[] boats = [.. map.AddOrUpdateWar(first)!.warActors, .. map.AddOrUpdateWar(second)!.warActors];
        await Frames.Until(() => boats.All(it => it.nameText is not null));

        Assert.Equal([true, true, false], NamesShown(5));
        map.RemoveWar(1);
        Assert.True(NamesShown(6)[2]);
        Assert.False(NamesShown(10)[2]);

        bool[] NamesShown(int now)
        {
            Step(now, 0);
            map.View.Camera.Position = boats[2].Position;
            Step(now, 0);
            return Array.ConvertAll(boats, it => it.nameText!.IsShown);
        }
    }

    [AvaloniaTheory]
    [InlineData(TestFamily.Home, true)]
    [InlineData(Foreign, false)]
    public void A_monster_sails_to_the_middle_of_its_island(int target, bool isRed)
    {
        var (monster, island) = (map.AddOrUpdateEntity(new EntityData { id = 1, tmplId = 1, x = 120, y = 80 }), map.FindIsland(target)!);
        var list = family.Open<IslandListView>();
        Assert.False(IsMarked());
        map.MoveEntity(new EntityMove { id = 1, x = island.col_min, y = island.row_min, endTime = 100 });
        Assert.Equal((isRed, isRed ? Colors.Red : Colors.Gray, true), (IsWarned, monster.pathRender.Color, monster.pathRender.IsShown));
        Assert.Equal(136, island.showWarSatateObject!.endShowWorldTime);
        TestFamily.Pass();
        Assert.Equal(isRed, IsMarked());

        Step(50);
        Assert.Equal(0, Point.Distance((monster.CellPosition + island.Position) / 2, monster.Position), 4);
        Step(100);
        Assert.Equal((island.Position, false), (monster.Position, monster.pathRender.IsShown));
        TestFamily.Pass();
        Assert.False(IsMarked());
        list.Close();

        // Its name would lie over the island's.
        island.headInfo.SetNameText("听潮屿");
        monster.Position += new Vector(0.5, -0.6);
        map.View.Camera.Position = island.Position;
        Step(100, 0);
        Assert.False(monster.headInfo!.Area.Intersects(island.headInfo.Area));

        // So would its picture.
        var picture = monster.Children.OfType<PictureNode>().Single();
        Assert.Equal((true, false), (IsFaintAt(island.headInfo.Area.Center), IsFaintAt(island.Position + new Vector(0, 4))));

        bool IsFaintAt(Point place)
        {
            monster.Position = place;
            Step(100, 0);
            return picture.Opacity < 1;
        }

        bool IsMarked() => list.GetVisualDescendants().OfType<IslandNode>().Any(it => it.attackText.IsVisible);
    }

    [AvaloniaFact]
    public void A_monster_threatens_whoever_holds_its_island_by_now()
    {
        var monster = map.AddOrUpdateEntity(new EntityData { id = 1, tmplId = 1, x = 120, y = 80 });
        map.MoveEntity(new EntityMove { id = 1, x = foreign.col_min, y = foreign.row_min, endTime = 100 });
        Assert.Equal((false, Colors.Gray), Sign());
        DataPool.Instance.SetIslandName(Foreign, "蟹灯岛");
        family.ChangeIsland(Foreign, it => it.hostForce = TestFamily.Force.id);
        Assert.Equal((true, Colors.Red), Sign());
        Assert.Equal("蟹灯岛海患来袭，还有100旬到", Countdown());
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 7, attackForce = 2, defenseIsland = TestFamily.Home, endTime = 60 });
        TestFamily.Pass();
        Assert.Equal("一路人马还有60旬到\n蟹灯岛海患来袭，还有100旬到", Countdown());
        family.Tell("S2C_DeleteFightTeam", new S2C_DeleteFightTeam { id = 7 });
        family.ChangeIsland(Foreign, it => it.hostForce = 2);
        Assert.Equal((false, Colors.Gray), Sign());

        static string? Countdown() => GameUI.Instance!.attackSign.GetVisualDescendants().OfType<AttackCountdown>().Single()
            .GetVisualDescendants().OfType<RichText>().Single().Text;

        (bool, Color) Sign()
        {
            Step(50);
            TestFamily.Pass();
            return (GameUI.Instance!.attackSign.IsVisible, monster.pathRender.Color);
        }
    }

    [AvaloniaFact]
    public void An_attack_view_follows_its_leader_and_knows_friends()
    {
        family.AddActor(1, "林清月", it => it.attr[AttrShowType.attr_speed] = 100);
        var view = family.Open<AttackView>(foreign);
        SelectRoleListView.SetData(view.CheckActorList(0), null, null);
        view.OnSelectRoleCallBack(0, 1);
        TestFamily.Pass();
        var slow = view.timeTxt.Text;
        family.ChangeActor(1, it => it.GetAttr(true).AddRange(Enumerable.Repeat(400, 54)));
        TestFamily.Pass();
        Assert.NotEqual(slow, view.timeTxt.Text);

        Assert.Equal(" ", view.relation.Text);
        var known = new ForceFriendShip();
        known.AddToData(new FriendShipData { forceId = 9, friendShip = -700 });
        known.AddToData(new FriendShipData { forceId = 2, friendShip = 60 });
        family.Tell("GS.FriendShipData", known);
        Assert.Equal("中立", view.relation.Text);

        family.ChangeIsland(Foreign, it => it.hostForce = 9);
        Assert.Equal(" ", view.relation.Text);
        family.Tell("GS.FriendShipData", known);
        Assert.Equal("世仇", view.relation.Text);
    }

    [AvaloniaFact]
    public void An_entity_lets_the_map_be_moved_and_takes_its_menu_along()
    {
        var relic = map.AddOrUpdateEntity(new EntityData { id = 1, tmplId = 101, x = 112, y = 70 });
        var change = new EntityData { id = 1 };
        change.y = 84;
        map.AddOrUpdateEntity(change);
        Assert.Equal(GameScene.GetCellPoint(112, 84), relic.Position);

        TestFamily.Pass();
        var (point, size) = (map.View.Camera.ToView(relic.Position), map.mSceneCamera.curSize);
        family.Window.Drag(point, point + new Point(-40, 30));
        TestFamily.Pass();
        Assert.Equal(0, Point.Distance(point + new Point(-40, 30), point = map.View.Camera.ToView(relic.Position)), 1);
        family.Window.MouseWheel(point, new Vector(0, 1));
        Assert.NotEqual(size, map.mSceneCamera.curSize);

        // Its foot, which lies beyond its cells.
        TestFamily.Pass();
        family.ClickAt(map.View.Camera.ToView(relic.Position - new Vector(0, 0.4)));
        Assert.True(GameUI.Instance!.menuPopup.IsVisible);
        map.RemoveEntity(1);
        Assert.False(GameUI.Instance.menuPopup.IsVisible);
    }

    [AvaloniaFact]
    public void An_army_is_ten_at_most_of_one_island()
    {
        var people = Enumerable.Range(1, 11).Select(id => family.AddActor(id, $"林{id}", it => it.state = id == 1 ? 7 : 0)).ToList();
        family.AddActor(20, "林远", it => it.islandId = 9);
        family.AddActor(21, "林出", it => it.state = GSConstants.EAST_Explore);
        family.Prepare<SelectRoleListView>();
        var view = family.Open<AttackView>(foreign);
        Assert.Equal(12, view.CheckActorList(0).Count);

        people.ForEach(it => Answer(0, it.id));
        Assert.Equal([2, 11], view.CheckActorList(2).Select(it => it.id));
        Assert.Equal("未知", view.Get<TextBlock>("timeTxt").Text);
        Answer(2, 0);
        Assert.Null(view.GetVisualDescendants().OfType<ExploreRoleNode>().Last().actor);

        family.ChangeActor(10, it => it.state = GSConstants.EAST_Explore);
        family.Click("掠夺");
        var request = Assert.Single(family.Asked<C2S_StartExpedition>());
        Assert.Equal((Foreign, false), (request.islandId, request.isAttack));
        Assert.Equal([1, 3, 4, 5, 6, 7, 8, 9], request.actors);

        void Answer(int holder, int id)
        {
            view.SelectActor(0);
            view.OnSelectRoleCallBack(holder, id);
            GameUI.CloseView(nameof(SelectRoleListView));
        }
    }

    [AvaloniaFact]
    public void A_full_warehouse_is_told_once_in_every_year()
    {
        TestFamily.Force.wareSize = 0;
        var log = GameUI.Instance!.mLogListPanel;
        LogTab.Open("全部");
        var before = log.ItemCount;
        for (var step = 0; step < 20 * GSWorld.PeriodsOfYear; step++)
        {
            // At the highest speed.
            Step(1 + step, 0.2f);
        }

        Assert.Equal(20, log.ItemCount - before);
    }

    private FightTeamData Team(int target, int startTime, int endTime, bool isBack, params int[] members)
    {
        var (island, team) = (map.FindIsland(target), new FightTeamData { id = 1, defenseIsland = target, startTime = startTime, endTime = endTime, isBack = isBack });
        (team.destX, team.destZ) = (island?.col_min ?? 999, island?.row_min ?? 999);
        team.actors.AddRange(members.Select(it => new FightTeamActor { actorId = it, name = "卫风", x = 60, z = 40 }));
        return team;
    }

    private GameIsland AddIsland(int id, short col, short row, int force)
    {
        family.Tell("GS.AddOrUpdateIsland", new IslandData { id = id, tmplId = 2, col = col, row = row, hostForce = force });
        return map.FindIsland(id)!;
    }

    private void Step(int now, float dt = 0.02f) => map.DoUpdate(new GameApp.UpdateContext(), 0, dt, now);
}
