namespace vrel.game;

/// <summary>Sets whether one kind of building may be staffed automatically.</summary>
[Record]
public sealed partial class C2S_ChangeAutoProduceBuild
{
    public partial int index { get; set; }    // entry of ForceData.autoProduceBuildLimit, 0 to 8
    public partial bool auto { get; set; }
}
