namespace vrel.game.produce;

/// <summary>Gives a member of the family an office.</summary>
[Record]
public sealed partial class C2S_ActorChangePosition
{
    public partial int actorId { get; set; }
    public partial byte position { get; set; } // index in ForceData.positions + 1, 0 none
}
