namespace Cangming.Game.UI;

/// <summary>A short notice that fades away.</summary>
public static class Tip
{
    public static void Show(string? content, float time) => AppGUI.Instance.TippingView.Show(content, time);
}
