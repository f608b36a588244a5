using Avalonia;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Bundles;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.Platform;
using Cangming.Game.UI.Views;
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

    private void Show(short tmplId)
    {
        island.tmplId = tmplId;
        Assert.True(panel.SetData(island));
        while (ABManager.Instance.IsLoading)
        {
            Thread.Sleep(1);
            FrameClock.Advance(FrameClock.FixedStep);
        }
    }
}
