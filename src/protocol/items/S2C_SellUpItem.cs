namespace vrel.game;

/// <summary>A kind of item is up for the yearly sale.</summary>
[Record]
public sealed partial class S2C_SellUpItem
{
    public partial int typeId { get; set; }    // ItemTmpl id
    public partial short num { get; set; }     // most units sold a year
}
