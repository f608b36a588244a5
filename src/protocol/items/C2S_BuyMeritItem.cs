namespace vrel.game.shop;

/// <summary>Buys an item with merits.</summary>
[Record]
public sealed partial class C2S_BuyMeritItem
{
    public partial int id { get; set; }    // TdStoreInfo id
}
