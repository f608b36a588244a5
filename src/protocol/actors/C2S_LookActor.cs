namespace vrel.game.actor;

/// <summary>Asks for any actor of the world, to show it.</summary>
[Record]
public sealed partial class C2S_LookActor
{
    public partial int actorId { get; set; }
}
