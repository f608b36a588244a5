namespace vrel.game.shop;

/// <summary>How often the family has bought an entry of the merit shop.</summary>
[Record]
public sealed partial class S2C_UpdateMeritShopData
{
    public partial int id { get; set; }    // TdStoreInfo id
    public partial short num { get; set; }
}
