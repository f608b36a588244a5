namespace vrel.game.item;

/// <summary>Awakens the spirit of a piece of equipment.</summary>
[Record]
public sealed partial class C2S_EquipSpirit
{
    public partial int actorId { get; set; }    // holder; 0 the family warehouse
    public partial int itemId { get; set; }
}
