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

    public static void OnRestarGame() => LoginReturn.Start();

    public static void OnExitGame() => Desktop.Quit();
}
