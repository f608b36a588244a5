namespace Cangming.Game.UI.Views;

/// <summary>An item with its price, and how many are to be had.</summary>
public sealed partial class GoodsShow : LiveControl
{
    public GoodsShow() => InitializeComponent();

    public bool IsSelected
    {
        set => select.IsVisible = value;
    }

    public void Show(ItemTmpl? proto, int price, string currency, string count)
    {
        item.Show(proto, 0);
        money.Text = proto is null ? "" : $"{price}{currency}";
        num.Text = proto is null ? "" : count;
    }
}
