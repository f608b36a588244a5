namespace vrel.game;

/// <summary>How the repair of a building went.</summary>
[Record]
public sealed partial class S2C_BuildRepair
{
    public partial int error { get; set; }    // 0 done; otherwise the tip "Build_" + code
}
