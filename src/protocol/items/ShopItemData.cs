namespace vrel.game;

/// <summary>One entry of the family's shop. World to client on "GS.AddShopItemData".</summary>
[Record]
public sealed partial class ShopItemData
{
    public partial short index { get; set; }      // place in the shop, from 0
    public partial int typeId { get; set; }       // ItemTmpl id
    public partial short buyNum { get; set; }     // units still on sale; -1 not for sale
    public partial short saleNum { get; set; }    // units the shop still takes; -1 it takes none
}
