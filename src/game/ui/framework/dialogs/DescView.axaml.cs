namespace Cangming.Game.UI;

/// <summary>Explains something at length, until the player clicks anywhere.</summary>
public sealed partial class DescView : LiveControl
{
    public DescView()
    {
        InitializeComponent();
        shade.PointerReleased += (_, _) => IsVisible = false;
    }

    public static void Show(string text) => AppGUI.Instance.DescView.SetText(text);

    public void SetText(string text)
    {
        mText.Text = text;
        IsVisible = true;
    }
}
