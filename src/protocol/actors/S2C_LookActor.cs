namespace vrel.game.actor;

/// <summary>Opens the view of an actor whose record was sent just before.</summary>
[Record]
public sealed partial class S2C_LookActor
{
    public partial int actorId { get; set; }
}
