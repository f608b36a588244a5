namespace vrel.game;

/// <summary>An item was put on or taken off.</summary>
[Record]
public sealed partial class S2C_ItemChangePos
{
    public partial int itemId { get; set; }
    public partial int srcActorId { get; set; }    // holder and place as in ItemData
    public partial int srcForceId { get; set; }
    public partial short srcPos { get; set; }
    public partial int destActorId { get; set; }
    public partial int destForceId { get; set; }
    public partial short destPos { get; set; }
}
