using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI;
using Cangming.Player;
using tovu.CoreModule;

namespace Cangming.Game.Tests.Journeys;

/// <summary>A player who has just founded a family and looks at the sea.</summary>
internal sealed class NewWorld : IDisposable
{
    private NewWorld(GameWindow window) => Window = window;

    public GameWindow Window { get; }

    public static async Task<NewWorld> Enter()
    {
        var window = await Journey.Begin();
        Journey.ForgetFamilies();
        Roll.Seed(7);
        Assert.True(GameApp.Instance.StartCustomGameWorld(1, 0, Founder.Make()));
        await window.Until(() => GameScene.Current?.nowWorldTime > 3);
        return new NewWorld(window);
    }

    public void Dispose()
    {
        GameUI.CloseAllView();
        GameApp.Instance.ClearCurrentCustomWorld();
        Window.Close();
    }
}
