using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Engine.Bundles;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using vrel.game;

namespace Cangming.Game.Tests.Display;

public class IslandDetailBuildingPanelTests
{
    private readonly IslandData island = SampleIsland.Join().Clone();
    private readonly IslandDetailBuildingPanel panel = new IslandDetailScrollView().buildingPanel;

    [AvaloniaFact]
    public void A_building_that_is_gone_leaves_its_cells_free()
    {
        Show(island.tmplId);
        var build = SampleIsland.Find(5);
        var place = new Point(build.x, build.y);
        Assert.Equal(build.buildId, panel.builds!.FindBuild(place)?.id);
        Assert.True(panel.blockData!.IsAreaExistBlock(place, 1, 1));

        DataPool.Instance.RemoveBuildData(build.buildId);

        Assert.Null(panel.builds.FindBuild(place));
        Assert.False(panel.blockData.IsAreaExistBlock(place, 1, 1));
        DataPool.Instance.AddIslandBuild(build);
        DataPool.Instance.AddOrUpdateBuildData(build);
    }

    [AvaloniaFact]
    public void Every_kind_of_island_has_its_picture_again_and_again()
    {
        foreach (var tmpl in IslandTmpl.configs.Values.Take(3).Concat(IslandTmpl.configs.Values.Take(3)))
        {
            Show((short)tmpl.id);

            Assert.Equal(panel.Size, panel.Children.OfType<PictureNode>().Single().Size);
            Assert.Equal(island.builds.Count, panel.builds!.Children.Count);
        }
    }

    [AvaloniaFact]
    public void A_late_picture_of_another_island_is_dropped_and_a_failed_one_is_asked_for_again()
    {
        var (first, second) = (IslandTmpl.configs.Values.First(it => it.staticRes == 11), IslandTmpl.configs.Values.First(it => it.staticRes == 1));
        ABObjectPool.ILoadObjectCallback callback = panel;
        ABObjectPool.Reset(); // nothing is loaded yet
        Show((short)first.id);
        island.tmplId = (short)second.id;
        panel.SetData(island);

        Assert.False(callback.OnLoadFinish(new PictureNode(), "islandbackground/11"));
        Assert.False(callback.OnLoadFinish(null, "islandbackground/1"));
        Load();
        Assert.Null(panel.builds);

        Show((short)second.id);
        Assert.NotNull(panel.builds);
    }

    [AvaloniaFact]
    public void A_building_refuses_a_picture_whose_number_only_ends_like_its_own()
    {
        var build = SampleIsland.Find(5);
        var item = new IslandDetailBuildsItem(build.buildId, new StaggeredBlockData(8, 8, 64, 32));
        ABObjectPool.ILoadObjectCallback callback = item;
        item.SetData(build);

        // There is no such picture, so the building goes on waiting.
        item.LoadShowObject(987);

        Assert.False(callback.OnLoadFinish(new PictureNode(), "islandbuilds/1987"));
        Assert.True(callback.OnLoadFinish(new PictureNode(), "islandbuilds/987"));
        Load();
    }

    private void Show(short tmplId)
    {
        island.tmplId = tmplId;
        Assert.True(panel.SetData(island));
        Load();
    }

    private static void Load()
    {
        while (ABManager.Instance.IsLoading)
        {
            Thread.Sleep(1);
            FrameClock.Advance(FrameClock.FixedStep);
        }
    }
}
