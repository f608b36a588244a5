/*
 * Changes items in the lists of the force or actor that holds them; there is no item cache.
 * TryGetItemList chooses the list, the change is made there, TellFamily passes it on to DataCache
 * if the player's force is concerned, and the listeners hear last. That order matters, since
 * TellFamily reads the item back from the force's list.
 */
namespace Cangming.Game.Client;

/// <summary>Items, which lie with their holders.</summary>
partial class DataPool
{
    public interface IItemListener
    {
        /// <summary>An item came or changed; with no record, one is gone.</summary>
        void OnUpdated(ItemData? data);
    }

    private readonly Listeners<IItemListener> itemListeners = new();

    public void AddItemListener(IItemListener listener) => itemListeners.Add(listener);

    public void RemoveItemListener(IItemListener listener) => itemListeners.Remove(listener);

    /// <summary>The warehouse of a force, or without one an actor's bag (place 0) or equipment.</summary>
    public List<ItemData>? TryGetItemList(int actorId, int forceId, int pos)
    {
        // A force takes precedence: forceId 3 means its warehouse whatever the actor. With forceId
        // 0, pos 0 is the bag and pos 2 the equipment.
        if (forceId >= 1)
        {
            return TryGetForceData(forceId)?.GetItems(true);
        }

        var actor = TryGetActorData(actorId);
        return pos < 1 ? actor?.GetItems(true) : actor?.GetEquips(true);
    }

    public void TryUpdateItem(ItemData data)
    {
        if (TryGetItemList(data.playerId, data.forceId, data.pos) is not { } items)
        {
            return;
        }

        if (items.Find(it => it.id == data.id) is { } item)
        {
            item.Update(data);
            item.AddFlagsOf(data);
        }
        else
        {
            items.Add(data);
        }

        TellFamily(data.forceId, data.id);
        OnItemDataUpdated(data);
    }

    public void RemoveItem(int itemId, int actorId, int forceId, int pos)
    {
        if (TryGetItemList(actorId, forceId, pos) is { } items)
        {
            Take(items, itemId);
            // The item has left the list by now, so the family's copy is replaced with null.
            TellFamily(forceId, itemId);
            OnItemDataUpdated(null);
        }
    }

    public void ItemChangePos(S2C_ItemChangePos recv)
    {
        if (TryGetItemList(recv.srcActorId, recv.srcForceId, recv.srcPos) is not { } items)
        {
            return;
        }

        var item = Take(items, recv.itemId);
        TellFamily(recv.srcForceId, recv.itemId);
        if (item is not null)
        {
            // The new holder must be written before TryUpdateItem, which chooses the destination
            // list from these three fields.
            item.playerId = recv.destActorId;
            item.forceId = recv.destForceId;
            item.pos = recv.destPos;
            TryUpdateItem(item);
        }

        // Also covers what TryUpdateItem leaves untold: an item that was not found, told as null,
        // or a destination holder that is not known.
        OnItemDataUpdated(item);
    }

    private static ItemData? Take(List<ItemData> items, int itemId)
    {
        var index = items.FindIndex(it => it.id == itemId);
        if (index < 0)
        {
            return null;
        }

        var item = items[index];
        items.RemoveAt(index);
        return item;
    }

    private void OnItemDataUpdated(ItemData? data) => itemListeners.Tell(it => it.OnUpdated(data));
}
