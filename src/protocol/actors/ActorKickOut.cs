namespace vrel.game;

/// <summary>Expels an idle actor from the family. Client to world on "GS.KickOutActor".</summary>
[Record]
public sealed partial class ActorKickOut
{
    public partial int actorId { get; set; }
}
