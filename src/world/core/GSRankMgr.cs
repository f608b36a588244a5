/*
 * Counts three lists of the best and hands them to windows on request. UpdateAllRank builds the
 * lists anew and replaces the old ones; GSWorld calls it at the end of creating and of loading a
 * world, when forces, islands and actors are tied together. GetRankList only reads what the last
 * count left, so changes since then do not show.
 */
using vrel.game.rank;

namespace Cangming.World;

/// <summary>The twenty best forces, actors and young actors, as they stood at the last count.</summary>
public sealed class GSRankMgr(GSWorld world)
{
    private const int MostRanks = 20;

    public List<ForceRankData> forceRankList { get; private set; } = [];
    public List<ActorRankData> actorRankList { get; private set; } = [];
    public List<ActorRankData> geniusRankList { get; private set; } = [];

    public void UpdateAllRank()
    {
        // A force with neither actors nor islands is left out. Equal power is decided by the
        // number of actors, and a full tie keeps the order of world.forces, because the sort is
        // stable.
        forceRankList = world.forces.Values
            .Where(static force => force.actors.Count > 0 || force.islands.Count > 0)
            .Select(static force => new ForceRankData
            {
                id = force.id,
                power = force.GetPower(),
                type = Narrow.ToByte(force.tmpl.forcesType),
                actorNum = Narrow.ToShort(force.actors.Count),
                islandNum = Narrow.ToShort(force.islands.Count),
            })
            .OrderByDescending(static rank => rank.power)
            .ThenByDescending(static rank => rank.actorNum)
            .Take(MostRanks)
            .ToList();

        // The dead stay in the list until the next period.
        var living = world.actors.FindAll(static actor => !actor.IsDead);
        // Scores have to be fresh before Rank runs, since it both sorts by them and stores them as
        // the power shown.
        living.ForEach(static actor => actor.UpdateScore());
        actorRankList = Rank(living);
        // The age limit itself is excluded: with a limit of 30, an actor of 29 counts and one of
        // 30 does not.
        geniusRankList = Rank(living.Where(static actor => actor.age < GAMECFG.Instance.geniusRankAge));
    }

    /// <summary>Answers a window: 1 forces, 2 actors, 3 young actors.</summary>
    public void GetRankList(GSForce force, int type)
    {
        // Any other type is ignored, and the window gets no answer.
        switch (type)
        {
            case 1:
                var forces = new S2C_GetForceRankList();
                forces.GetRank(true).AddRange(forceRankList.Select(static rank => rank.CopyForSend()));
                force.Send("S2C_GetForceRankList", forces);
                break;
            case 2 or 3:
                var actors = new S2C_GetActorRankList();
                actors.GetRank(true).AddRange((type == 2 ? actorRankList : geniusRankList).Select(static rank => rank.CopyForSend()));
                force.Send("S2C_GetActorRankList", actors);
                break;
        }
    }

    /// <summary>
    /// Realm outweighs score: realm 5 with score 10 stands before realm 4 with score 900. The
    /// closing ToList fixes the result, so later changes to an actor do not reach the list.
    /// </summary>
    private static List<ActorRankData> Rank(IEnumerable<GSActor> candidates) => candidates
        .OrderByDescending(static actor => actor.realm)
        .ThenByDescending(static actor => actor.score)
        .Take(MostRanks)
        .Select(static actor => new ActorRankData
        {
            id = actor.id,
            realm = Narrow.ToByte(actor.realm),
            power = actor.score,
            age = Narrow.ToShort(actor.age),
        })
        .ToList();
}
