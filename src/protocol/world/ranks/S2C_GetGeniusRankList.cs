namespace vrel.game.rank;

/// <summary>A ranking of geniuses; S2C_GetActorRankList carries them today.</summary>
[Record]
public sealed partial class S2C_GetGeniusRankList
{
    public partial List<ActorRankData> rank { get; } // best first
}
