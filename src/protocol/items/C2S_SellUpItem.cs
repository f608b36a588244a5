namespace vrel.game;

/// <summary>Puts a kind of item up for the yearly sale.</summary>
[Record]
public sealed partial class C2S_SellUpItem
{
    public partial int itemId { get; set; }    // ItemTmpl id
    public partial short num { get; set; }     // most units sold a year
}
