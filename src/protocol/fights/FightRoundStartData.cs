namespace vrel.game;

/// <summary>What the buffs of one fighter do to it at the start of a round.</summary>
[Record]
public sealed partial class FightRoundStartData
{
    public partial int actorId { get; set; }
    public partial List<FightBuffData> buff { get; }
}
