namespace Cangming.World;

/// <summary>Buying from the shop and selling to it.</summary>
partial class GSForce
{
    private const short NotTraded = -1;

    /// <summary>Pays for what fits into the warehouse, and needs the money for all that was asked.</summary>
    public void BuyShopItem(short index, int typeId, short num)
    {
        if (FindOffer(index, typeId) is not { } offer || ItemTmpl.Find(typeId) is not { } proto
            || Math.Min(num, offer.buyNum) is not (> 0 and var wanted)
            || money < (long)proto.price * wanted || itemMgr.GetBagFreeSize() < 1)
        {
            return;
        }

        var bought = itemMgr.AddNewItem(typeId, wanted);
        DecreaseMoney(proto.price * bought);
        offer.buyNum -= (short)bought;
        PushShopItemData(offer);
        CheckAllQuestEvent(GSQuest.QET_ShopBuy, bought, 0);
    }

    public void SaleShopItem(short index, int typeId, short num)
    {
        if (FindOffer(index, typeId) is not { } offer || ItemTmpl.Find(typeId) is not { } proto
            || Math.Min(num, offer.saleNum) is not (> 0 and var sold) || !itemMgr.IsHaveItem(typeId, sold))
        {
            return;
        }

        itemMgr.RemovePlainest(typeId, sold);
        AddMoney(Narrow.ToInt((long)proto.salePrice * sold));
        offer.saleNum -= sold;
        PushShopItemData(offer);
    }

    private ShopItemData? FindOffer(short index, int typeId) =>
        index >= 0 && index < shopItemList.Count && shopItemList[index].typeId == typeId ? shopItemList[index] : null;
}
