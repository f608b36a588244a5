namespace vrel.game;

/// <summary>Chooses what a building makes.</summary>
[Record]
public sealed partial class C2S_ChangeBuildTeamProduce
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
    public partial int produceId { get; set; }    // MakingItemInfo id; 0 nothing
}
