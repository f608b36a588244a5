using Avalonia;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Tests.UI;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;
using vrel.game.namepool;

namespace Cangming.Game.Tests.Display;

public sealed class MapTests : IDisposable
{
    private const int Columns = 288;
    private const int Rows = 180;

    private readonly TestFamily family = new();
    private readonly GameScene map;

    public MapTests()
    {
        GameScene.InitSceneScript(SceneManager.LoadScene("1"), SceneTmpl.Find(1));
        map = GameScene.Current!;
        TestFamily.Pass();
    }

    public void Dispose()
    {
        SceneManager.LoadScene("none");
        family.Dispose();
    }

    [AvaloniaFact]
    public void An_island_tells_its_name_and_its_masters()
    {
        var home = AddIsland(TestFamily.Home, 100, 80, GSForceId);
        Assert.Equal("", Label(home));
        family.Tell("GS.SetIslandsName", Names(TestFamily.Home, "<听潮>"));
        family.Tell("GS.SetForcesName", Names(GSForceId, "林氏", 2, "卫氏"));
        Step();
        Assert.Equal("&lt;听潮><color=green>(林氏)", Label(home));

        Change(home, it => it.hostForce = 2);
        Assert.Equal("&lt;听潮><color=yellow>(卫氏)", Label(home));
        Change(home, it => it.freeMortalsNum = 12);
        Assert.Equal(2, home.hostForce);
        Change(home, it => it.hostForce = 0);
        Assert.Equal("&lt;听潮>", Label(home));
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_click_on_an_island_offers_what_can_be_done_there(bool isCovered)
    {
        if (isCovered)
        {
            map.Children.Add(new SceneTouch());
        }

        var home = AddIsland(TestFamily.Home, 100, 80, GSForceId);
        var idle = family.AddActor(1, "林清月", it => it.islandId = 9);
        family.AddActor(2, "林阿满");
        family.AddActor(3, "林小舟", it => (it.islandId, it.state) = (9, 5));
        var late = family.AddActor(4, "林有渔", it => it.islandId = 9);
        family.Prepare<ActorListView>();
        var point = map.View.Camera.ToView(home.Position);
        Assert.Equal(new Point(640, 360), point);

        // A drag is no click, and the map stays under the pointer.
        family.Window.MouseDown(point, MouseButton.Left);
        family.Window.MouseMove(point + new Point(60, 30));
        family.Window.MouseUp(point + new Point(60, 30), MouseButton.Left);
        Step();
        Assert.False(GameUI.Instance!.menuPopup.IsVisible);
        var moved = map.View.Camera.ToView(home.Position) - point;
        Assert.Equal((60, 30), (Math.Round(moved.X), Math.Round(moved.Y)));

        family.ClickAt(point + moved);
        family.Click("调遣");
        Assert.Equal([idle, late], ActorListView.showActorList);
        family.Click("全选");
        late.state = 5;
        family.Click("就选他们");
        Assert.Equal([(1, TestFamily.Home), (4, TestFamily.Home)], family.Asked<ActorDispatchToIsland>().Select(it => (it.actorId, it.islandId)));
        Assert.Equal("1人刚有了别的差事，没有动身。", AppGUI.Instance.TippingView.Text);
        Assert.False(GameUI.IsViewOpened(nameof(ActorListView)));
    }

    [AvaloniaFact]
    public void A_link_to_an_island_leads_to_the_sea()
    {
        var home = AddIsland(TestFamily.Home, 100, 80, GSForceId);
        AddIsland(4, 200, 80, 2);
        var (near, roster) = (family.Open<IslandDetailView>(DataPool.Instance.TryGetIslandData(home.id)), family.Open<RoleListView>());
        CommonTextClicker.Open("island:99");
        Assert.True(near.IsOpened && AppGUI.Instance.TippingView.IsVisible);
        CommonTextClicker.Open("island:4");
        Step();
        Assert.False(near.IsOpened || roster.IsOpened);
        Assert.Same(map.FindIsland(4), map.FindIslandAt(new Point(640, 360)));

        // In sight of the sea, what is open may stay.
        family.Open<RoleListView>();
        CommonTextClicker.Open("island:3");
        Assert.True(roster.IsOpened);
    }

    [AvaloniaFact]
    public void An_island_that_changes_hands_takes_its_menu_along()
    {
        var home = AddIsland(TestFamily.Home, 100, 80, GSForceId);
        home.OnPointerClick(new Point(640, 360));
        Change(home, it => it.freeMortalsNum = 12);
        Assert.True(GameUI.Instance!.menuPopup.IsVisible);
        Change(home, it => it.hostForce = 2);
        Assert.False(GameUI.Instance!.menuPopup.IsVisible);
    }

    [AvaloniaTheory]
    [InlineData(4, 1)]
    [InlineData(6, 0.95 * 0.95)]
    public void Two_fingers_zoom_unless_they_only_tremble(double step, double factor)
    {
        var (before, after) = family.Window.PartFingers(step, 2, () => map.mSceneCamera.curSize);

        Assert.Equal(factor, after / before, 4);
    }

    [AvaloniaFact]
    public void A_finger_that_comes_back_is_not_taken_for_the_one_that_stayed()
    {
        List<int> ids = [];
        map.View.Gestures.Down += data => ids.Add(data.PointerId);
        Frames.Pass();
        var (first, second) = (family.Window.TouchBegin(new Point(500, 400)), family.Window.TouchBegin(new Point(700, 400)));
        family.Window.TouchEnd(first, new Point(500, 400));
        family.Window.TouchEnd(family.Window.TouchBegin(new Point(500, 400)), new Point(500, 400));

        Assert.Equal([0, 1, 0], ids);
        Assert.Equal(1, map.View.Gestures.PressedCount);
        family.Window.TouchEnd(second, new Point(700, 400));
    }

    [AvaloniaFact]
    public void Own_islands_see_far_and_visited_ones_are_remembered()
    {
        var tmpl = IslandTmpl.Find(2)!;
        var home = AddIsland(TestFamily.Home, 100, 80, GSForceId);
        var visited = AddIsland(4, 200, 80, 2, openedFov: true);
        AddIsland(5, 30, 30, 2);
        var mask = new byte[Columns * Rows];
        map.FillFovMask(mask, Columns, Rows);

        Assert.Equal(24, tmpl.fov);
        Assert.Equal([255, 255, 127, 0], new[] { 0, 11, 24, 36 }.Select(far => At(home, far)));
        Assert.Equal([96, 96, 48, 0], new[] { 0, 5, 9, 12 }.Select(far => At(visited, far)));
        Assert.Equal(0, mask[34 + 33 * Columns]);

        int At(GameIsland island, int far) => mask[(island.col_min + island.col_max) / 2 + far + (island.row_min + island.row_max) / 2 * Columns];
    }

    [AvaloniaFact]
    public void A_blur_leaves_what_is_even_and_softens_edges()
    {
        var blurred = new byte[9];
        for (var sight = 0; sight <= byte.MaxValue; sight++)
        {
            byte[] even = [.. Enumerable.Repeat((byte)sight, blurred.Length)];
            FovAreaShow.GaussianBlur(even, 3, 3, blurred);
            Assert.Equal(even, blurred);
        }

        FovAreaShow.GaussianBlur([0, 0, 0, 0, 100, 0, 0, 0, 0], 3, 3, blurred);
        Assert.Equal([7, 12, 7, 12, 20, 12, 7, 12, 7], blurred);
    }

    private static int GSForceId => TestFamily.Force.id;

    private static SetName Names(params object[] names)
    {
        var record = new SetName();
        record.ids.AddRange(names.OfType<int>());
        record.names.AddRange(names.OfType<string>());
        return record;
    }

    private static string Label(GameIsland island) => island.Children.OfType<HeadText>().Single().Text;

    private GameIsland AddIsland(int id, short col, short row, int force, bool openedFov = false)
    {
        var record = new IslandData { id = id, tmplId = 2, col = col, row = row, hostForce = force, openedFov = openedFov };
        record.SetMaskValue(-1);
        family.Tell("GS.AddOrUpdateIsland", record);
        Step();
        return map.FindIsland(id)!;
    }

    private void Change(GameIsland island, Action<IslandData> change)
    {
        var record = new IslandData { id = island.id };
        record.ClearAllMaskFlag();
        change(record);
        family.Tell("GS.AddOrUpdateIsland", record);
    }

    private void Step()
    {
        TestFamily.Pass();
        TestFamily.Pass();
    }
}
