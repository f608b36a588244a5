using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The base of views that list somebody's items. They follow the items, and close when the person is gone.</summary>
public abstract class BelongingsView : GameView, DataPool.IItemListener, DataCache.IActorListDataListener
{
    private bool isStale;

    protected BelongingsView() => NeedsFrames = true;

    /// <summary>None for the whole family.</summary>
    protected ActorData? Owner { get; set; }

    void DataPool.IItemListener.OnUpdated(ItemData? data) => isStale = true;

    void DataCache.IActorListDataListener.OnAdded(int id)
    {
    }

    void DataCache.IActorListDataListener.OnUpdated(ActorData updateData) => isStale |= updateData.id == Owner?.id;

    void DataCache.IActorListDataListener.OnRemoved(int id)
    {
        if (id == Owner?.id)
        {
            GameUI.Instance?.itemPopupBox.Hide();
            Close();
        }
    }

    protected abstract void UpdateItemList();

    protected override void OnEnable()
    {
        DataPool.Instance.AddItemListener(this);
        DataCache.Instance.AddActorDataListener(this);
    }

    protected override void OnDisable()
    {
        DataPool.Instance.RemoveItemListener(this);
        DataCache.Instance.RemoveActorDataListener(this);
    }

    protected override void OnFrame()
    {
        if (isStale)
        {
            isStale = false;
            UpdateItemList();
        }
    }
}
