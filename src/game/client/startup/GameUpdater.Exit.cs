namespace Cangming.Game.Client;

/// <summary>Ends of a start that can't go on.</summary>
partial class GameUpdater
{
    private static string OK => StringConfig.GetValue("OK") is { Length: > 0 } text ? text : "确定";

    private void ShowExitGame(string text, bool isForWebSite = false) => Ask(text, OK, null, _ =>
    {
        if (isForWebSite)
        {
            Desktop.OpenWebSite(AppConfig.Instance.GameWebSite);
        }

        Desktop.Quit();
    });
}
