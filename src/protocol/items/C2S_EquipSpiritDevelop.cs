namespace vrel.game.item;

/// <summary>Switches whether the spirit of a piece of equipment grows while it is worn.</summary>
[Record]
public sealed partial class C2S_EquipSpiritDevelop
{
    public partial int actorId { get; set; }    // holder; 0 the family warehouse
    public partial int itemId { get; set; }
    public partial bool isDevelop { get; set; }
}
