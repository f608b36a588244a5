namespace vrel.game;

/// <summary>Puts a worker into a production team or takes one out.</summary>
[Record]
public sealed partial class C2S_ChangeBuildTeamActor
{
    public partial int islandId { get; set; }
    public partial int buildId { get; set; }
    public partial int index { get; set; }      // place 0 to 2; -1 the first free one
    public partial int actorId { get; set; }    // 0 empties the place
}
