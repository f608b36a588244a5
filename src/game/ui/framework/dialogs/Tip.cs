namespace Cangming.Game.UI;

/// <summary>A short notice that fades away.</summary>
public static class Tip
{
    /// <summary>Seconds in which a line is read.</summary>
    public const float ReadingTime = 3;

    public static void Show(string? content, float time = ReadingTime) => AppGUI.Instance.TippingView.Show(content, time);
}
