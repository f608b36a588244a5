namespace vrel.game;

/// <summary>Takes an actor off its building work.</summary>
[Record]
public sealed partial class C2S_UnsetActorProduce
{
    public partial int actorId { get; set; }
}
