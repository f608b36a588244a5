namespace vrel.game.rank;

/// <summary>Asks for a ranking.</summary>
[Record]
public sealed partial class C2S_GetRankList
{
    public partial int type { get; set; } // 1 forces, 2 actors, 3 geniuses
}
