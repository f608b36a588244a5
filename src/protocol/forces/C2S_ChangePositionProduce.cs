namespace vrel.game.produce;

/// <summary>Changes what an office works at and who earns it.</summary>
[Record]
public sealed partial class C2S_ChangePositionProduce
{
    public partial int index { get; set; } // in ForceData.positions
    public partial PositionData data { get; }
}
