namespace vrel.game.produce;

/// <summary>Switches whether an actor moves on to the next profession level's product by itself.</summary>
[Record]
public sealed partial class C2S_ActorAutoProfessionLvUp
{
    public partial int actorId { get; set; }
    public partial bool auto { get; set; }
}
