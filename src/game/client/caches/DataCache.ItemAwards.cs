/*
 * Keeps one standing order per group, at the index equal to its group number, and tells listeners
 * of each change.
 */
namespace Cangming.Game.Client;

/// <summary>The standing orders that hand out items.</summary>
partial class DataCache
{
    public interface IItemAwardListener
    {
        void OnUpdated(ItemAwardData updateData);
    }

    private readonly Listeners<IItemAwardListener> itemAwardListeners = new();

    /// <summary>By group.</summary>
    public List<ItemAwardData> itemAwardList { get; } = [];

    public void AddItemAwardListener(IItemAwardListener listener) => itemAwardListeners.Add(listener);

    public void RemoveItemAwardListener(IItemAwardListener listener) => itemAwardListeners.Remove(listener);

    public void AddItemAward(ItemAwardData data)
    {
        // Groups must first arrive in order from 0: with two entries, group 1 is updated and group
        // 2 is appended and lands at index 2.
        if (data.group < itemAwardList.Count)
        {
            itemAwardList[data.group].Update(data);
        }
        else
        {
            itemAwardList.Add(data.Clone());
        }

        OnItemAwardUpdated(data);
    }

    private void OnItemAwardUpdated(ItemAwardData data) => itemAwardListeners.Tell(it => it.OnUpdated(data));
}
