namespace vrel.game.shop;

/// <summary>An entry of the yearly sale, within ForceData.</summary>
[Record]
public sealed partial class BuildShopSell
{
    public partial int itemId { get; set; }    // ItemTmpl id
    public partial short num { get; set; }     // most units sold a year
}
