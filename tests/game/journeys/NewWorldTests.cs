using Avalonia.Headless.XUnit;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

public class NewWorldTests
{
    [AvaloniaFact]
    public async Task A_new_family_finds_itself_on_the_sea()
    {
        var window = await Journey.Begin();
        var founder = new CreateRoleData { surname = "林", shortName = "清月", sex = 2, genealogy = "文明德泽永昌继世传家宝" };
        Assert.True(GameApp.Instance.StartCustomGameWorld(1, 0, founder));
        await Frames.Until(() => GameScene.Current is not null && !AppGUI.Instance.DefaultLoadingView.IsVisible);
        await Frames.Until(() => GameScene.Current!.nowWorldTime > 3);

        window.SavePicture("NewWorld");
        Assert.NotNull(GameScene.Current!.GetPlayerForceHomeCenterIsland());
        GameApp.Instance.ClearCurrentCustomWorld();
        window.Close();
    }
}
