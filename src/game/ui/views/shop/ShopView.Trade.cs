using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One piece at a time changes hands.</summary>
partial class ShopView
{
    private void OnBuyClicked()
    {
        if (ItemContent.SelectedItem is not ShopItemData shop || ItemTmpl.Find(shop.typeId) is not { } proto)
        {
            return;
        }

        if (DataCache.Instance.playerForceData.money < proto.price)
        {
            Tip.Show(StringConfig.GetValue("Tip_2"));
        }
        else if (!Household.HasRoom)
        {
            Tip.Show(StringConfig.GetValue("Tip_3"));
        }
        else
        {
            GameApp.Instance.Send(new C2S_BuyShopItem { index = shop.index, typeId = shop.typeId, buyNum = 1 });
        }
    }

    private void OnSaleClicked()
    {
        if (ItemContent.SelectedItem is not ShopItemData shop)
        {
            return;
        }

        if (DataPool.Instance.IsHaveItem(shop.typeId, 1))
        {
            GameApp.Instance.Send(new C2S_SaleShopItem { index = shop.index, typeId = shop.typeId, saleNum = 1 });
        }
        else
        {
            Tip.Show(StringConfig.GetValue("Tip_4"));
        }
    }
}
