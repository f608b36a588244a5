namespace vrel.game.item;

/// <summary>Turns a piece of equipment into its next better form.</summary>
[Record]
public sealed partial class C2S_EquipUpgrade
{
    public partial int actorId { get; set; }    // holder; 0 the family warehouse
    public partial int itemId { get; set; }
}
