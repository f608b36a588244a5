namespace vrel.game;

/// <summary>Repairs a building whose spiritual energy has run out.</summary>
[Record]
public sealed partial class C2S_BuildRepair
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
}
