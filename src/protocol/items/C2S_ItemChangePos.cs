namespace vrel.game;

/// <summary>Moves an item to another holder.</summary>
[Record]
public sealed partial class C2S_ItemChangePos
{
    public partial int itemId { get; set; }
    public partial int srcActorId { get; set; }    // holder and place as in ItemData
    public partial int srcForceId { get; set; }
    public partial short srcPos { get; set; }
    public partial int destActorId { get; set; }
    public partial int destForceId { get; set; }
    public partial short destPos { get; set; }     // not read: the item goes into the bag
}
