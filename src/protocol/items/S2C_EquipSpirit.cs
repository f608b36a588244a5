namespace vrel.game.item;

/// <summary>How the awakening of a spirit went.</summary>
[Record]
public sealed partial class S2C_EquipSpirit
{
    public partial int error { get; set; }    // above 0 shown as the tip "Item_" + code
}
