namespace Cangming.Game.UI.Views;

/// <summary>Goods that the shop sells or buys.</summary>
public sealed class ShopItemNode : GoodsNode
{
    public void SetData(ShopItemData shop, bool isBuy) =>
        Show(shop.typeId, isBuy ? it => it.price : it => it.salePrice, "灵石", isBuy ? $"余{shop.buyNum}" : $"收{shop.saleNum}");
}
