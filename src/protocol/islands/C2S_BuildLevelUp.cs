namespace vrel.game;

/// <summary>Raises a building by one level.</summary>
[Record]
public sealed partial class C2S_BuildLevelUp
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
}
