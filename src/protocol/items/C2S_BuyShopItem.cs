namespace vrel.game;

/// <summary>Buys from the shop.</summary>
[Record]
public sealed partial class C2S_BuyShopItem
{
    public partial short index { get; set; }    // entry of the shop
    public partial int typeId { get; set; }     // ItemTmpl id of that entry
    public partial short buyNum { get; set; }
}
