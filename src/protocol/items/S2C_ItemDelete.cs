namespace vrel.game;

/// <summary>An item has left its holder.</summary>
[Record]
public sealed partial class S2C_ItemDelete
{
    public partial int itemId { get; set; }
    public partial int actorId { get; set; }    // holder and place as in ItemData
    public partial int forceId { get; set; }
    public partial int pos { get; set; }
}
