/*
 * Registers trade with the shop, purchases for merit and the family's own sales. Most orders go to
 * the sender's force, but C2S_SellItem goes straight to the warehouse's item manager, so it does
 * not reach items held by members.
 */
using vrel.game.item;
using vrel.game.shop;

namespace Cangming.World;

/// <summary>Buying and selling.</summary>
static class ShopCommands
{
    /// <summary>
    /// C2S_ShopRefresh uses no field of its record, yet it is registered with the type, so it runs
    /// only when that record comes with it.
    /// </summary>
    public static readonly ForceCommand[] All =
    [
        ForceCommand.Of<C2S_ShopRefresh>("C2S_ShopRefresh", static (force, _) => force.ShopRefresh()),
        ForceCommand.Of<C2S_BuyShopItem>("C2S_BuyShopItem", static (force, it) => force.BuyShopItem(it.index, it.typeId, it.buyNum)),
        ForceCommand.Of<C2S_SaleShopItem>("C2S_SaleShopItem", static (force, it) => force.SaleShopItem(it.index, it.typeId, it.saleNum)),
        ForceCommand.Of<C2S_BuyMeritItem>("C2S_BuyMeritItem", static (force, it) => force.BuyMeritItem(it.id)),
        ForceCommand.Of<C2S_SellItem>("C2S_SellItem", static (force, it) => force.itemMgr.SellItem(it.itemId, 0)),
        ForceCommand.Of<C2S_SellUpItem>("C2S_SellUpItem", static (force, it) => force.SellUpItem(it.itemId, it.num)),
        ForceCommand.Of<C2S_SellDownItem>("C2S_SellDownItem", static (force, it) => force.SellDownItem(it.typeId)),
        ForceCommand.Of<C2S_ChangeSellSpriteEquip>("C2S_ChangeSellSpriteEquip",
            static (force, it) => force.ChangeAutoSellSpriteEquip(it.auto)),
    ];
}
