namespace Cangming.Game.UI;

/// <summary>Tells the player something, or asks. The newest box is answered first.</summary>
public static class MessageBox
{
    public const byte Cancelled = 0;
    public const byte Confirmed = 1;

    private static MessageBoxView View => AppGUI.Instance.MessageBoxView;

    public static void Show(string content, int id = 0)
    {
        var ok = StringConfig.GetValue("OK");
        Show(content, string.IsNullOrEmpty(ok) ? "确定" : ok, null, null, null, id);
    }

    /// <summary>
    /// Shows a box with one or two buttons; a null text leaves one out. The handler hears 1 for yes and 0 for no,
    /// and gets <paramref name="param"/> back.
    /// </summary>
    public static void Show(string content, string? okStr, string? cancelStr, Action<byte, object?>? resultCallback, object? param = null, int id = 0) =>
        View.Show(new MessageBoxView.MessageBoxData(content, okStr, cancelStr, resultCallback, param, id));

    /// <summary>Whether the box that is on screen now carries that id.</summary>
    public static bool IsShowing(int id) => View.IsShowing(id);

    /// <summary>Drops the boxes with that id unanswered, also those that wait.</summary>
    public static void Close(int id) => View.Close(id);

    /// <summary>Drops every box unanswered.</summary>
    public static void CloseAll() => View.ClearAll();
}
