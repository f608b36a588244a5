using vrel.game.rank;

namespace Cangming.World;

/// <summary>The twenty best forces, actors and young actors, as they stood at the last count.</summary>
public sealed class GSRankMgr(GSWorld world)
{
    public readonly List<ForceRankData> forceRankList = [];
    public readonly List<ActorRankData> actorRankList = [];
    public readonly List<ActorRankData> geniusRankList = [];

    public void UpdateAllRank() => throw new NotImplementedException();
    public void GetRankList(GSForce force, int type) => throw new NotImplementedException();
}
