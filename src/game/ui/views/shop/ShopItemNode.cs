using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Goods that the shop sells, or buys from what the family has.</summary>
public sealed class ShopItemNode : GoodsNode
{
    public void SetData(ShopItemData shop, bool isBuy)
    {
        if (isBuy)
        {
            Show(shop.typeId, static it => it.price, "灵石", $"余{shop.buyNum}");
        }
        else
        {
            Show(shop.typeId, static it => it.salePrice, "灵石", $"收{shop.saleNum}", DataPool.Instance.GetForceItemNum(shop.typeId));
        }
    }
}
