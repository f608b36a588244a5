namespace vrel.game;

/// <summary>An item can't be used.</summary>
[Record]
public sealed partial class S2C_UseItem
{
    public partial int error { get; set; }    // shown as the tip "Item_" + code
}
