namespace vrel.game.rank;

/// <summary>The ranking of actors or of geniuses, as asked.</summary>
[Record]
public sealed partial class S2C_GetActorRankList
{
    public partial List<ActorRankData> rank { get; } // best first
}
