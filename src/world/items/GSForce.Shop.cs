namespace Cangming.World;

/// <summary>The shop of the player's family.</summary>
partial class GSForce
{
    public readonly List<ShopItemData> shopItemList = [];
    public short shopRefreshTimes;
    public short shopSpecialTimes;  // renewals until special goods come

    public void UpdateAllShopItem(bool isInit) => throw new NotImplementedException();

    /// <summary>Draws a reward's items as offers and appends them.</summary>
    public void UpdateShopItem(int id) => throw new NotImplementedException();

    /// <summary>After loading.</summary>
    public void UpdateShopSpecialTimes() => throw new NotImplementedException();
    public void ShopRefresh() => throw new NotImplementedException();
    public void ChangeShopRefreshTimes(short value) => throw new NotImplementedException();
    public void BuyShopItem(short index, int typeId, short num) => throw new NotImplementedException();
    public void SaleShopItem(short index, int typeId, short num) => throw new NotImplementedException();
    public void PushClearShop() => throw new NotImplementedException();
    public void PushInitShopItemData() => throw new NotImplementedException();
    public void PushShopItemData(ShopItemData shop) => throw new NotImplementedException();
}
