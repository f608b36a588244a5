/*
 * Fills the shop with offers drawn at random and keeps the player's window in step.
 * UpdateAllShopItem picks the store row for the present time, and each of its goods ids leads
 * through a reward and its groups to single offers, which are appended to shopItemList. A refresh
 * by the player uses up one of shopRefreshTimes and goes the same way. The list is the truth; the
 * window is only sent clearings, copies of offers and the two counters.
 */
namespace Cangming.World;

/// <summary>The shop of the player's family: its offers, and how they change.</summary>
partial class GSForce
{
    public readonly List<ShopItemData> shopItemList = [];
    public short shopRefreshTimes;
    public short shopSpecialTimes;  // renewals until special goods come

    /// <summary>New stock, by the stage that the world has reached.</summary>
    public void UpdateAllShopItem(bool isInit)
    {
        if (!isPlayerForce)
        {
            return;
        }

        // Cleared before the store is looked up, so a time beyond the last row leaves the shop
        // empty.
        shopItemList.Clear();
        if (FindStore() is not { } store)
        {
            return;
        }

        // The first stock counts as a renewal too. With a refreshNum of 3 the counter starts at 2,
        // falls to 1, and at the second renewal reaches 0, which brings the special goods and sets
        // it back to 3.
        shopSpecialTimes = Narrow.ToShort((isInit ? store.refreshNum : shopSpecialTimes) - 1);
        if (shopSpecialTimes < 1)
        {
            shopSpecialTimes = Narrow.ToShort(store.refreshNum);
            UpdateShopItem(store.mustGoods);
        }

        foreach (var goods in (ReadOnlySpan<int>)[store.goods1, store.goods2, store.goods3, store.goods4, store.goods5])
        {
            UpdateShopItem(goods);
        }

        // The window has to be emptied before the new offers go out, since those are sent one by
        // one as additions.
        PushClearShop();
        if (!isInit)
        {
            PushForceUpdateData(data => data.shopSpecialTimes = shopSpecialTimes);
            PushInitShopItemData();
            if (world.isBestDifficulty)
            {
                world.SaveRecord();
            }
        }
    }

    /// <summary>Draws a reward's items as offers and appends them.</summary>
    public void UpdateShopItem(int id)
    {
        // An unknown id adds nothing, so a store row may leave a goods place without a reward.
        if (RewardInfo.Find(id) is not { } reward)
        {
            return;
        }

        for (var i = 0; i < reward.itemReward.Length; i++)
        {
            if (GSWorld.ran.Hits(reward.itemPro[i]) && RewardGroup.Find(reward.itemReward[i]) is { } group)
            {
                for (var n = GSWorld.ran.Next(reward.itemNumMin[i], reward.itemNumMax[i]); n > 0; n--)
                {
                    DrawOffer(group);
                }
            }
        }
    }

    /// <summary>After loading.</summary>
    public void UpdateShopSpecialTimes()
    {
        // A counter below 1 has no renewals left to count, so it starts again from the full
        // number.
        if (isPlayerForce && shopSpecialTimes < 1 && FindStore() is { } store)
        {
            shopSpecialTimes = Narrow.ToShort(store.refreshNum);
        }
    }

    public void ShopRefresh()
    {
        if (shopRefreshTimes > 0)
        {
            // The stock is renewed before the refresh is taken off, so the message about the
            // counters already carries the new shopSpecialTimes.
            UpdateAllShopItem(false);
            ChangeShopRefreshTimes(-1);
        }
    }

    public void ChangeShopRefreshTimes(short value)
    {
        if (value != 0)
        {
            shopRefreshTimes = Narrow.ToShort(shopRefreshTimes + value);
            PushForceUpdateData(data =>
            {
                data.shopRefreshTimes = shopRefreshTimes;
                data.shopSpecialTimes = shopSpecialTimes;
            });
        }
    }

    public void PushClearShop() => Send(nameof(S2C_ClearShopItem), new S2C_ClearShopItem());

    public void PushInitShopItemData()
    {
        foreach (var shop in shopItemList)
        {
            PushShopItemData(shop);
        }
    }

    public void PushShopItemData(ShopItemData shop) => Send("GS.AddShopItemData", shop.CopyForSend());

    private StoreInfo? FindStore()
    {
        // The first row whose years are not yet past wins, so the rows must stand in rising order.
        // With rows for 100 and 300, time 100 still gets the first and 101 the second.
        foreach (var (_, store) in StoreInfo.configs)
        {
            if (store.years >= world.nowWorldTime)
            {
                return store;
            }
        }

        return null;
    }

    /// <summary>Each item has a chance of its own, and those before it add to it; there may be no offer at all.</summary>
    private void DrawOffer(RewardGroup group)
    {
        var chance = 0;
        for (var i = 0; i < group.itemID.Length; i++)
        {
            // The sum is tried anew for each item. With chances of 20% and 30%, the second item is
            // tried at 50% once the first has missed, and so comes up in 40% of the draws.
            chance += group.itemPro[i];
            if (GSWorld.ran.Hits(chance))
            {
                // The index is the length of the list before the offer joins it, and thus its
                // position; special goods, drawn first, stand at the front.
                shopItemList.Add(new ShopItemData
                {
                    index = (short)shopItemList.Count,
                    typeId = group.itemID[i],
                    buyNum = DrawNum(group.itemNumMin[i], group.itemNumMax[i]),
                    saleNum = DrawNum(group.purchaseNumMin[i], group.purchaseNumMax[i]),
                });
                return;
            }
        }
    }

    /// <summary>
    /// A draw of 0 becomes NotTraded. Both numbers are drawn separately, so an offer can be closed
    /// in one direction and open in the other.
    /// </summary>
    private static short DrawNum(int least, int bound) =>
        GSWorld.ran.Next(least, bound) is var num and not 0 ? Narrow.ToShort(num) : NotTraded;
}
