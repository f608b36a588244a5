using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of views that list somebody's items. They follow the items, and close when the person is gone.</summary>
public abstract class BelongingsView : GameView, DataPool.IItemListener, DataCache.IActorListDataListener
{
    /// <summary>None for the whole family.</summary>
    protected ActorData? Owner { get; set; }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => RedrawSoon();

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) => RedrawSoon(updateData.id == Owner?.id);

    void DataCache.IActorListDataListener.OnRemoved(int id)
    {
        if (id == Owner?.id)
        {
            GameUI.Instance?.itemPopupBox.Hide();
            Close();
        }
    }

    protected abstract void UpdateItemList();

    protected override void Redraw() => UpdateItemList();
}
