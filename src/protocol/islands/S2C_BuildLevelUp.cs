namespace vrel.game;

/// <summary>How putting up or levelling up a building went.</summary>
[Record]
public sealed partial class S2C_BuildLevelUp
{
    public partial int error { get; set; }    // 0 done; otherwise the tip "Build_" + code
}
