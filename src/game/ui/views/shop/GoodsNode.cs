using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>The base of cells with goods: a click chooses them, and tells all about them.</summary>
public abstract class GoodsNode : ScrollItemsViewItem
{
    private readonly GoodsShow show = new();
    private ItemTmpl? proto;

    protected GoodsNode()
    {
        Classes.Add("cell");
        (Width, Height) = (118, 122);
        Content = show;
    }

    protected void Show(int itemId, Func<ItemTmpl, int> price, string currency, string count, int held = 0)
    {
        proto = ItemTmpl.Find(itemId);
        show.Show(proto, proto is null ? 0 : price(proto), currency, count, held);
    }

    protected override void OnPointerClick()
    {
        if (proto is not null)
        {
            GameUI.Instance?.itemPopupBox.ShowItem(proto, this);
        }

        ParentView!.SelectedIndex = ItemIndex;
    }
}
