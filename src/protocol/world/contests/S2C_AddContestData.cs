namespace vrel.game.contest;

/// <summary>A contest is announced, or the family takes part in another way.</summary>
[Record]
public sealed partial class S2C_AddContestData
{
    public partial ContestData data { get; }
}
