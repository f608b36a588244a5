namespace Cangming.Game.UI.Views;

/// <summary>An item with its price, and how many are to be had. The number on its picture is what the family has, as in the warehouse.</summary>
public sealed partial class GoodsShow : LiveControl
{
    public GoodsShow() => InitializeComponent();

    public void Show(ItemTmpl? proto, int price, string currency, string count, int held = 0)
    {
        item.Show(proto, held);
        money.Text = proto is null ? "" : $"{price}{currency}";
        num.Text = proto is null ? "" : count;
    }
}
