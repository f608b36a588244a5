namespace vrel.game;

/// <summary>The client is to forget an actor.</summary>
[Record]
public sealed partial class S2C_RemoveActor
{
    public partial int actorId { get; set; }
}
