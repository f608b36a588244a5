using Cangming.Game.CSDK;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>Ends of a start that can't go on.</summary>
partial class GameUpdater
{
    private static string OK => StringConfig.GetValue("OK") is { Length: > 0 } text ? text : "确定";

    public void ShowExitGame(string text) => End(text, Desktop.Quit);

    public void ShowRestartGame(string text) => End(text, SDKImpl.Instance.RestartApp);

    public void ShowExitGameAndOpenGameWebSite(string text) => End(text, () =>
    {
        Desktop.OpenWebSite(AppConfig.Instance.GameWebSite);
        Desktop.Quit();
    });

    /// <summary>The player may look for more there; the game goes on meanwhile.</summary>
    private void ShowGameWebSite(string text, Action goOn) => Ask(text, OK, null, _ =>
    {
        Desktop.OpenWebSite(AppConfig.Instance.GameWebSite);
        goOn();
    });

    private void End(string text, Action leave)
    {
        mCurrentStatus = Status.exitGame;
        Ask(text, OK, null, _ => leave());
    }

    private void Ask(string text, string? yes, string? no, Action<bool> answer) => mMessageBoxView.Show(
        new MessageBoxView.MessageBoxData(text, yes, no, (result, _) => answer(result == MessageBox.Confirmed), this, 0));
}
