using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.Game.Platform;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

public class IslandTests
{
    private const int Field = 7001;

    [AvaloniaFact]
    public async Task A_family_lays_out_fields_on_its_island()
    {
        using var world = await NewWorld.Enter();
        var window = world.Window;
        GameUI.Instance!.ShowPlayerHomeCenterIslandDetailView();
        await Frames.Until(() => GameUI.FindOpenView<IslandDetailView>()?.buildingPanel.builds is not null);
        var view = GameUI.FindOpenView<IslandDetailView>()!;

        window.Click(view.Get<Button>("buildBtn"));
        window.SavePicture("IslandBuildings");
        var entry = view.GetVisualDescendants().OfType<IslandDetailBuildingItem>().First(it => it.buildingData?.id == Field);
        window.Drag(window.MiddleOf(entry), new Point(640, 440));

        // The handle waits up to the right of the first field.
        var island = view.buildingPanel;
        var handle = view.Get<Visual>("island").TranslatePoint(island.ToView(island.buildingDragingItem.Position + new Point(64, 32)), window)!.Value;
        window.Drag(handle, handle + new Point(20, 10));
        FrameClock.Advance(0.02);
        window.SavePicture("IslandFields");
        var count = island.buildingDragingItem.Count;
        window.Click(view.Get<Button>("okBtn"));

        Assert.InRange(count, 2, 10);
        await Frames.Until(() => DataPool.Instance.GetBuildMap().Values.Count(it => it.typeId == Field) == count);
        window.MouseMove(new Point(842, 320));
        window.SavePicture("IslandDetailView");
    }
}
