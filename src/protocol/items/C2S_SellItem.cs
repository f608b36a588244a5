namespace vrel.game;

/// <summary>Sells an item of the family warehouse whole.</summary>
[Record]
public sealed partial class C2S_SellItem
{
    public partial int itemId { get; set; }
    public partial int actorId { get; set; }    // not read
}
