/*
 * Changes the family's selling orders in playerForceData, carries them over to the pool and then
 * tells listeners by item type.
 */
namespace Cangming.Game.Client;

/// <summary>What the family sells each year.</summary>
partial class DataCache
{
    public interface ISellItemListener
    {
        void OnUpdated(int typeId);

        void OnRemove(int typeId);
    }

    private readonly Listeners<ISellItemListener> sellItemListeners = new();

    public void AddSellItemListener(ISellItemListener listener) => sellItemListeners.Add(listener);

    public void RemoveSellItemListener(ISellItemListener listener) => sellItemListeners.Remove(listener);

    public void SellUpItem(int typeId, short num)
    {
        // Looks for an order of the same item first, so that selling it again changes that order
        // and does not add a second.
        var order = playerForceData.GetSellUpItems(true).Find(it => it.itemId == typeId) ?? playerForceData.AddNewToSellUpItems();
        order.itemId = typeId;
        // Replaces the former number: 5 and then 3 leaves 3.
        order.num = num;
        TellPool();
        OnSellItemUpdated(typeId);
    }

    public void SellDownItem(int typeId)
    {
        // Without such an order nothing is removed, but listeners are still told.
        playerForceData.GetSellUpItems(true).RemoveAll(it => it.itemId == typeId);
        TellPool();
        OnRemoveSellItem(typeId);
    }

    /// <summary>
    /// Runs before listeners are told, so those who read the pool find the new orders. Does nothing
    /// if the pool does not know the family.
    /// </summary>
    private void TellPool() => DataPool.Instance.TryGetForceData(playerForceData.id)?.Update(playerForceData);

    private void OnSellItemUpdated(int typeId) => sellItemListeners.Tell(it => it.OnUpdated(typeId));

    private void OnRemoveSellItem(int typeId) => sellItemListeners.Tell(it => it.OnRemove(typeId));
}
