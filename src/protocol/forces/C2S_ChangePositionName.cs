namespace vrel.game.produce;

/// <summary>Renames an office.</summary>
[Record]
public sealed partial class C2S_ChangePositionName
{
    public partial int index { get; set; }    // in ForceData.positions
    public partial string? name { get; set; } // 1 to 5 characters
}
