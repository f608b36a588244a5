namespace vrel.game.actor;

/// <summary>Switches whether better equipment is put on automatically.</summary>
[Record]
public sealed partial class C2S_ActorChangeAutoEquip
{
    public partial int actorId { get; set; }    // 0 the family's own switch
    public partial bool auto { get; set; }
}
