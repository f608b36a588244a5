namespace vrel.game.rank;

/// <summary>The ranking of forces.</summary>
[Record]
public sealed partial class S2C_GetForceRankList
{
    public partial List<ForceRankData> rank { get; } // best first
}
