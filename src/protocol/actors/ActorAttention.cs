namespace vrel.game;

/// <summary>The player follows an actor or stops following it. Client to world on "GS.AttentionActor".</summary>
[Record]
public sealed partial class ActorAttention
{
    public partial int actorId { get; set; }
    public partial bool attention { get; set; }
}
