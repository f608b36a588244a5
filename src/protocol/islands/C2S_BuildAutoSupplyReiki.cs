namespace vrel.game;

/// <summary>Switches whether a building has the island's spiritual energy topped up with money.</summary>
[Record]
public sealed partial class C2S_BuildAutoSupplyReiki
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
    public partial bool auto { get; set; }
}
