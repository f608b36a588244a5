namespace vrel.game;

/// <summary>Switches the production of a building on or off.</summary>
[Record]
public sealed partial class C2S_ChangeBuildTeamStart
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
    public partial bool start { get; set; }
}
