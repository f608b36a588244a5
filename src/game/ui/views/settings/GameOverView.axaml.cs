using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>The family is extinct.</summary>
public sealed partial class GameOverView : GameView
{
    public GameOverView()
    {
        InitializeComponent();
        restartBtn.Click += (_, _) => OnRestarGame();
        exitBtn.Click += (_, _) => OnExitGame();
    }

    /// <summary>Behind this view lies a dead map: its two buttons are the only ways out.</summary>
    public override void GoBack()
    {
    }

    public void Show()
    {
        IsVisible = true;
        RefreshGameInfo();
    }

    public void Hide() => IsVisible = false;

    public void RefreshGameInfo() => gameInfo.Text = GameScene.Current?.GetCurrentGameWorldCanAquireMerits() is >= 1 and var merits
        ? $"游戏结束，获得{merits}点功德点携带进入下一局游戏!"
        : "游戏结束!";

    public static void OnRestarGame() => LoginReturn.Start();

    public static void OnExitGame() => Desktop.Quit();
}
