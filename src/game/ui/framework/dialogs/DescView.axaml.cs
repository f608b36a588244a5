namespace Cangming.Game.UI;

/// <summary>Explains something at length, until the player clicks anywhere.</summary>
public sealed partial class DescView : LiveControl
{
    public DescView()
    {
        InitializeComponent();
        shade.PointerReleased += (_, _) => IsVisible = false;
    }

    public static DescView Sample()
    {
        var view = new DescView();
        view.SetText("<size=24>火灵根</size>\n\n修炼火属性功法的速度加两成，炼丹时更懂得火候。\n据说祖上有人徒手接过落雷，家谱里没写他后来怎样。");
        return view;
    }

    public static void Show(string text) => AppGUI.Instance.DescView.SetText(text);

    public void SetText(string text)
    {
        mText.Text = text;
        IsVisible = true;
    }
}
