using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.VisualTree;
using Cangming.Game.Bundles;
using Cangming.Game.Client;
using Cangming.Game.Display;
using Cangming.Game.UI.Views;

namespace Cangming.Game.Tests.Client;

/// <summary>The way from the start of the program into a world, as a player goes it.</summary>
public class StartTests
{
    [AvaloniaFact]
    public async Task A_new_player_founds_a_family_and_stands_before_the_sea()
    {
        AppInitialization.InitApplication();
        var start = new UpdaterView();
        var window = WindowTesting.Open(start);
        start.Start();

        await Frames.Until(() => Find<LoginScene>(window) is not null && IsCalm(window));
        window.SavePicture("start-1-login");
        window.Click(Button(window, "进入游戏"));

        await Frames.Until(() => IsCalm(window));
        window.SavePicture("start-2-founder");
        var name = Find<CreateRoleNamePanel>(window)!;
        window.Click(name.Get<TextBox>("surnameInput"));
        window.KeyTextInput("林");
        window.Click(Button(window, "女"));
        window.Click(Button(window, "就叫这个名字"));
        window.SavePicture("start-3-difficulty");
        window.Click(Button(window, "就在这个世道"));
        window.SavePicture("start-4-talents");
        window.Click(Button(window, "扬帆出海"));

        await Frames.Until(() => GameScene.Current is not null && IsCalm(window));
        window.SavePicture("start-5-world");
        Assert.True(GameApp.Instance.ExistedRecord(0));
        GameApp.Instance.ClearCurrentCustomWorld();
        window.Close();
    }

    private static bool IsCalm(Window window) => !ABManager.Instance.IsLoading
        && window.GetVisualDescendants().OfType<UI.LoadingView>().All(it => !it.IsEffectivelyVisible);

    private static T? Find<T>(Window window) where T : Control =>
        window.GetVisualDescendants().OfType<T>().FirstOrDefault(it => it.IsEffectivelyVisible);

    private static Button Button(Window window, string text) =>
        window.GetVisualDescendants().OfType<Button>().First(it => it.IsEffectivelyVisible && it.Content as string == text);
}
