using Cangming.Engine.UIKit;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of views that list somebody's items, or the whole family's, and follow them.</summary>
public abstract class BelongingsView : PersonView, DataPool.IItemListener
{
    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    protected abstract void UpdateItemList();

    protected override void Redraw() => UpdateItemList();

    /// <summary>Lists everything in its order, from the top.</summary>
    protected void ListAnew(ScrollItemsView list)
    {
        list.ClearItems();
        UpdateItemList();
        list.SetScrollPosition(0, 1);
    }
}
