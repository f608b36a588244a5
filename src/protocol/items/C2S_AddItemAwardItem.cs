namespace vrel.game.item;

/// <summary>Adds the kind of an item to an award group.</summary>
[Record]
public sealed partial class C2S_AddItemAwardItem
{
    public partial byte group { get; set; }
    public partial int itemId { get; set; }    // an item of the family warehouse
}
