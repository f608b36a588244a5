namespace Cangming.Game.UI;

/// <summary>Asks the player for a text.</summary>
public static class MessageInputBox
{
    /// <summary>The handler hears 1 for yes and 0 for no, the text, and gets <paramref name="param"/> back.</summary>
    public static void Show(string? content, string? okStr, string? cancelStr, Action<byte, string, object?>? resultCallback, object? param = null) =>
        AppGUI.Instance.MessageInputBoxView.Show(new MessageInputBoxView.Data(content, okStr, cancelStr, resultCallback, param));
}
