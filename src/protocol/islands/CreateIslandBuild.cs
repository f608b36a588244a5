namespace vrel.game;

/// <summary>Puts up a building, answered by S2C_BuildLevelUp. Client to world on "GS.CreateIslandBuild".</summary>
[Record]
public sealed partial class CreateIslandBuild
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }    // BuildingInfo id, not the id of a building
    public partial short x { get; set; }        // centre on the island's detail map
    public partial short y { get; set; }
}
