using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using tovu.CoreModule;
using vrel.game;

namespace Cangming.Game.Tests.Journeys;

/// <summary>A player who has just founded a family and looks at the sea.</summary>
internal sealed class NewWorld : IDisposable
{
    private NewWorld(Window window) => Window = window;

    public Window Window { get; }

    public static async Task<NewWorld> Enter()
    {
        AppInitialization.InitApplication();
        var start = new UpdaterView();
        var window = WindowTesting.Open(start);
        start.Start();
        await Frames.Until(() => SceneManager.Current?.Name == SceneManager.Login && !AppGUI.Instance.FadeLoadingView.IsVisible);

        Roll.Seed(7);
        var founder = new CreateRoleData { surname = "林", shortName = "清月", sex = 2, genealogy = "文明德泽永昌继世传家宝" };
        Assert.True(GameApp.Instance.StartCustomGameWorld(1, 0, founder));
        await Frames.Until(() => GameScene.Current is not null && !AppGUI.Instance.DefaultLoadingView.IsVisible);
        await Frames.Until(() => GameScene.Current!.nowWorldTime > 3);
        return new NewWorld(window);
    }

    public void Dispose()
    {
        GameApp.Instance.ClearCurrentCustomWorld();
        Window.Close();
    }
}
