using Avalonia.Headless.XUnit;
using Cangming.Game.Display;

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
}
