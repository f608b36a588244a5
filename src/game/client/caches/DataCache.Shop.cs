/*
 * Holds the goods on offer, the units bought for merits and the buying limits, with separate
 * listeners for the shop and the merit shop. New goods come as one ClearShopItem followed by an
 * AddShopItem for each place, which fills the emptied list from index 0.
 */
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What the shop offers, and what was bought for merits.</summary>
partial class DataCache
{
    public interface IShopItemListener
    {
        void OnUpdated(ShopItemData updateData);

        void OnClear();
    }

    public interface IMeritShopListener
    {
        /// <summary>
        /// Carries no item, so listeners read meritShopMap again.
        /// </summary>
        void OnUpdated();
    }

    private readonly Listeners<IShopItemListener> shopItemListeners = new();
    private readonly Listeners<IMeritShopListener> meritShopListeners = new();

    /// <summary>By place in the shop.</summary>
    public List<ShopItemData> shopItemList { get; } = [];

    /// <summary>The shop has new goods that the player has not seen.</summary>
    public bool isShopRefresh { get; set; }

    /// <summary>Units bought, by item.</summary>
    public Dictionary<int, short> meritShopMap { get; } = [];

    /// <summary>
    /// Limits by item. An item that is missing has no limit, which TryGetBuyLimit tells as -1; a
    /// stored 0 is a real limit.
    /// </summary>
    public Dictionary<int, int> limitBuyInfo { get; } = [];

    public void AddShopItemListener(IShopItemListener listener) => shopItemListeners.Add(listener);

    public void RemoveShopItemListener(IShopItemListener listener) => shopItemListeners.Remove(listener);

    public void AddMeritShopListener(IMeritShopListener listener) => meritShopListeners.Add(listener);

    public void RemoveMeritShopListener(IMeritShopListener listener) => meritShopListeners.Remove(listener);

    /// <summary>How many may be bought; -1 without a limit.</summary>
    public int TryGetBuyLimit(int itemId) => limitBuyInfo.GetValueOrDefault(itemId, -1);

    public void AddShopItem(ShopItemData data)
    {
        // An index within the list updates that place, another one appends. Places therefore have
        // to arrive in order: on an empty list index 0 is appended, then 1, and a second 0 updates
        // the first.
        if (data.index >= 0 && data.index < shopItemList.Count)
        {
            shopItemList[data.index].Update(data);
        }
        else
        {
            shopItemList.Add(data.Clone());
        }

        OnShopItemUpdated(data);
    }

    public void ClearShopItem()
    {
        shopItemList.Clear();
        // Set before listeners and the red point are called, so that both find it already true.
        isShopRefresh = true;
        OnClearShopItem();
        GameUI.Instance?.ShowShopRedPoint();
    }

    public void UpdateMeritShopData(int id, short num)
    {
        // The number is the new total and not an addition: 3 and then 5 leaves 5.
        meritShopMap[id] = num;
        OnMeritShopUpdated();
    }

    private void OnShopItemUpdated(ShopItemData data) => shopItemListeners.Tell(it => it.OnUpdated(data));

    private void OnClearShopItem() => shopItemListeners.Tell(it => it.OnClear());

    private void OnMeritShopUpdated() => meritShopListeners.Tell(it => it.OnUpdated());
}
