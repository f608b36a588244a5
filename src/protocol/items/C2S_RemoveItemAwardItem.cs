namespace vrel.game.item;

/// <summary>Takes a kind of item out of an award group.</summary>
[Record]
public sealed partial class C2S_RemoveItemAwardItem
{
    public partial byte group { get; set; }
    public partial int itemTypeId { get; set; }    // ItemTmpl id
}
