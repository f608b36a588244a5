/*
 * Measures the people of an island against the bands of its template and closes the gaps.
 * TrySupplementaryNpcActor first counts what each band lacks, then asks the force's other islands,
 * and creates new people only for what is still missing. A giving island does its own count and
 * parts only with those beyond its bands' maximum. The world's first settlement uses the same
 * creation, with or without a check for room.
 */
namespace Cangming.World;

/// <summary>How the islands of the other forces are kept peopled.</summary>
partial class GSIsland
{
    /// <summary>
    /// Working memory shared by all islands, valid only from one Init to the next. There are two
    /// helpers because other islands count their own people while the needs of the asking island
    /// are still being worked through.
    /// </summary>
    private static readonly IslandSupplementaryNpcHelper __cache_supplementaryNpc = new();
    private static readonly IslandDispatchNpcSupplementaryHelper __cache_supplementaryNpcDispatchHelper = new();

    /// <summary>Fills the gaps; gives how many new people that took.</summary>
    public int TrySupplementaryNpcActor()
    {
        if (force == null || actors.Count > tmpl.NpcMaxAllocateActorsNum)
        {
            return 0;
        }

        var needs = __cache_supplementaryNpc;
        needs.Init(tmpl);
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            needs.RemoveCount(actors[i].realm);
        }

        var created = 0;
        for (var i = 0; i < needs.data.Length; i++)
        {
            if (needs.count[i] < 1)
            {
                continue;
            }

            var band = needs.data[i];
            var missing = TrySupplementaryNpcActorFromDispatch(band.minRealm, band.maxRealm, needs.count[i]);
            // The limit on new people holds for all bands together. With a limit of 5, a first
            // band that misses 3 gets 3, and a second that misses 4 gets only the 2 left.
            var rest = Math.Min(world.npcIslandMaxSupplementaryNewActorsEvery10Years - created, missing);
            if (rest >= 1)
            {
                TrySupplementaryNpcActorFromCreate(band.minRealm, rest);
                created += rest;
            }
        }

        return created;
    }

    /// <summary>Asks the force's other islands for people; gives how many are still missing.</summary>
    public int TrySupplementaryNpcActorFromDispatch(int minRealm, int maxRealm, int supplementaryNum)
    {
        foreach (var island in force?.GetIslandList() ?? [])
        {
            if (island == this)
            {
                continue;
            }

            supplementaryNum -= island.TryDispatchSupplementaryNpcActorToIsland(minRealm, maxRealm, supplementaryNum, this);
            if (supplementaryNum < 1)
            {
                return 0;
            }
        }

        return supplementaryNum;
    }

    /// <summary>Sends people whom this island can spare, up to but without the highest realm; gives how many.</summary>
    public int TryDispatchSupplementaryNpcActorToIsland(int minRealm, int maxRealm, int supplementaryNum, GSIsland targetIsland)
    {
        var kept = __cache_supplementaryNpcDispatchHelper;
        kept.Init(tmpl);
        using var spare = ListCache<GSActor>.Get();
        // Add must come first in the test, since it also counts: even people who may not leave
        // take up a place in their band. With a maximum of 2 and three people of one realm, the
        // last two in the list stay and the first can go.
        for (var i = actors.Count - 1; i >= 0 && spare.Count < supplementaryNum; i--)
        {
            // Who is out on a raid cannot set out a second time.
            if (!kept.Add(actors[i].realm) && actors[i].realm >= minRealm && actors[i].realm < maxRealm
                && actors[i].state != GSConstants.EAST_ExpeditionFight)
            {
                spare.Add(actors[i]);
            }
        }

        // People leave only after the scan, so nothing that a dispatch does to the list can upset
        // the counting.
        foreach (var actor in spare)
        {
            actor.DispatchToIsland(targetIsland);
        }

        return spare.Count;
    }

    public void TrySupplementaryNpcActorFromCreate(int realm, int needSupplementaryNum)
    {
        var created = CreateMembers(realm, needSupplementaryNum);
        for (var i = created; i < needSupplementaryNum; i++)
        {
            Logger.Error("岛屿创建补人境界[{0}]错误, 岛屿模板[{1}]!", realm, tmpl.id);
        }
    }

    public int GetCanSupplementaryActorCount(int realm)
    {
        var kept = __cache_supplementaryNpcDispatchHelper;
        kept.Init(tmpl);
        // Add stops counting at a band's maximum, so the gap cannot fall below 0. A realm outside
        // the bands has a gap of 0 as well.
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            kept.Add(actors[i].realm);
        }

        return kept.GetGap(realm);
    }

    /// <summary>Creates one of the force's first people here, if the island has room.</summary>
    public bool TrySupplementaryCreateActorOnInitForce(int realm)
    {
        if (GetCanSupplementaryActorCount(realm) < 1)
        {
            return false;
        }

        SupplementaryCreateActorOnInitForce(realm, 1);
        return true;
    }

    public void SupplementaryCreateActorOnInitForce(int realm, int needSupplementaryNum) =>
        CreateMembers(realm, needSupplementaryNum);

    private int CreateMembers(int realm, int num)
    {
        var created = 0;
        // Each round is one attempt: a draw that finds no template is not repeated, so the result
        // can be lower than num. Without a force nobody is created.
        for (var i = 0; i < num && force != null; i++)
        {
            if (UnitCreateTmpl.SelectUnitCreateTmpl(Roll.GetRandom(), realm) is { } unit)
            {
                world.AddSupplementaryActor(unit, force, this);
                created++;
            }
        }

        return created;
    }
}
