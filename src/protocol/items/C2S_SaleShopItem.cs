namespace vrel.game;

/// <summary>Sells to the shop.</summary>
[Record]
public sealed partial class C2S_SaleShopItem
{
    public partial short index { get; set; }    // entry of the shop
    public partial int typeId { get; set; }     // ItemTmpl id of that entry
    public partial short saleNum { get; set; }
}
