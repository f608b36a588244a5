namespace vrel.game.item;

/// <summary>How the upgrade of a piece of equipment went.</summary>
[Record]
public sealed partial class S2C_EquipUpgrade
{
    public partial int error { get; set; }    // above 0 shown as the tip "Item_" + code
}
