namespace vrel.game;

/// <summary>Sets the guard of a building.</summary>
[Record]
public sealed partial class C2S_ChangeBuildGuard
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
    public partial int actorId { get; set; }    // 0 takes the guard away
}
