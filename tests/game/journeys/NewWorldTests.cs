using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Journeys;

public class NewWorldTests
{
    [AvaloniaFact]
    public async Task A_new_family_finds_itself_on_the_sea()
    {
        using var world = await NewWorld.Enter();

        world.Window.SavePicture("NewWorld");
        Assert.NotNull(GameScene.Current!.GetPlayerForceHomeCenterIsland());
    }

    [AvaloniaFact]
    public async Task The_lit_speed_is_the_one_at_which_the_world_runs()
    {
        using var world = await NewWorld.Enter();
        var running = GameApp.Instance.CustomGSWorld!;
        running.AddSuperAccelerationLastTime(1 - (int)running.superAccelerationLastTime);
        GameApp.Instance.PauseGame();
        GameApp.Instance.SetCurrentCustomGSWorldAccelerationSpeed(10);
        await world.Window.Until(() => Lit() == 10);
        GameApp.Instance.ResumeGame();
        await world.Window.Until(() => Lit() == 1);

        static float? Lit() => GameUI.Instance!.accelerationSelect.GetVisualDescendants().OfType<SetViewAccelerationItem>()
            .SingleOrDefault(it => it.IsChecked == true)?.AccelerationValue;
    }
}
