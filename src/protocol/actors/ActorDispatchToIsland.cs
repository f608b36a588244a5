namespace vrel.game;

/// <summary>Sends an idle actor to an island. Client to world on "GS.DispatchActorToIsland".</summary>
[Record]
public sealed partial class ActorDispatchToIsland
{
    public partial int actorId { get; set; }
    public partial int islandId { get; set; }
}
