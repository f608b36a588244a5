/*
 * Plays the first harvest through the window: laying out fields, staffing one, choosing a recipe
 * and waiting for the yield. Each step is followed by a wait, since the world has to carry it out
 * before the next control appears. Positions on the map are turned into window points by the
 * building panel's ToView. Pictures are saved along the way.
 */
using Avalonia;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Config;
using Cangming.Engine.Platform;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>What a new player does on the first island, with the pointer alone.</summary>
public class IslandTests
{
    private const int Field = 7001;
    private const int Grass = 100011;

    [AvaloniaFact]
    public async Task A_family_lays_out_fields_and_brings_in_a_harvest()
    {
        using var world = await NewWorld.Enter();
        var window = world.Window;
        GameUI.Instance!.ShowPlayerHomeCenterIslandDetailView();
        await window.Until(() => window.Find<IslandDetailView>() is not null);
        var view = window.Find<IslandDetailView>()!;
        // The island view takes the place of the world scene, which must be back once the views
        // are closed.
        Assert.Null(window.Find<GameScene>());

        window.Click("营造");
        await window.Until(() => Entry() is not null);
        window.SavePicture("island-1-buildings");
        // The building is dragged out of the list onto the map, which places a first field that is
        // not built yet.
        window.Drag(window.MiddleOf(Entry()!), new Point(640, 440));

        // The handle waits up to the right of the first field.
        var panel = view.buildingPanel;
        var handle = panel.ToView(panel.buildingDragingItem.Position + new Point(64, 32));
        // Pulling the handle stretches the one field into a row, and how many fit depends on the
        // map's scale, hence the range.
        window.Drag(handle, handle + new Point(20, 10));
        FrameClock.Advance(0.02);
        window.SavePicture("island-2-fields");
        // Read before building, as the number of fields that the world must then report; this
        // relies on a new family having none.
        var count = panel.buildingDragingItem.Count;
        Assert.InRange(count, 2, 10);
        window.Click("建造");
        await window.Until(() => Fields().Count() == count);
        window.SavePicture("island-3-built");

        var field = Fields().First();
        var place = panel.ToView(new Point(field.x, field.y));
        // Pressing and releasing at the same point is a click on the map, which opens the field's
        // view.
        window.Drag(place, place);
        await window.Until(() => window.Find<BuildGradeView>() is not null);
        window.Click("派满");
        await window.Until(() => BuildTeam.LeaderOf(field) is not null);
        window.Click("选种子");
        await window.Until(() => window.Find<SelectProduceView>() is not null);
        window.SavePicture("island-4-recipes");
        window.Click("就做这个");
        // A produceId of 0 means that no recipe is set, so this waits until the choice has come
        // back from the world.
        await window.Until(() => field.produces[0].produceId != 0);
        FrameClock.Advance(0.02);
        window.SavePicture("island-5-work");

        // At normal speed the harvest would take too long to wait for.
        GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(GAMECFG.Instance.normalAccelerationMultiple);
        await window.Until(() => DataPool.Instance.GetForceItemNum(Grass) > 0);
        window.SavePicture("island-6-harvest");

        GameUI.CloseAllView();
        Assert.NotNull(window.Find<GameScene>());
        Assert.NotNull(window.Find<GameMainUI>());

        // Looked up anew on each call, because the list's controls do not exist until the building
        // panel has opened.
        IslandDetailBuildingItem? Entry() => view.GetVisualDescendants().OfType<IslandDetailBuildingItem>().FirstOrDefault(it => it.buildingData?.id == Field);
        static IEnumerable<BuildData> Fields() => DataPool.Instance.GetBuildMap().Values.Where(it => it.typeId == Field);
    }
}
