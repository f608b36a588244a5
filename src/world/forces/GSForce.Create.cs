/*
 * Gives a new force its first people and goods. InitStartSelect grants the player's choices in the
 * order they were picked, while TrySupplementaryCreateActorOnInitForce hands out disciples island
 * by island. The latter needs the islands to be there already and does nothing without them.
 */
namespace Cangming.World;

/// <summary>What a force begins with.</summary>
partial class GSForce
{
    /// <summary>Grants what the player chose to start with.</summary>
    public void InitStartSelect(CreateRoleData crd)
    {
        HashSet<int> exclusiveIds = [];
        foreach (var startId in crd.select)
        {
            // Of several choices with the same exclusiveId the first one counts: Add returns false
            // for the next, which is skipped. An id of 0 excludes nothing.
            if (FamilyStart.Find(startId) is not { } start
                || (start.exclusiveId > 0 && !exclusiveIds.Add(start.exclusiveId)))
            {
                continue;
            }

            foreach (var unitId in start.disciple)
            {
                if (UnitCreateTmpl.Find(unitId) is { } unit)
                {
                    world.AddNewActor(unit, this);
                }
            }

            if (start.item > 0)
            {
                GSRewardMgr.GetReward(start.item, null, this, true);
            }
        }
    }

    /// <summary>Creates the first disciples of one realm, spread over the islands.</summary>
    public void TrySupplementaryCreateActorOnInitForce(int realm, int minNum, int maxNum)
    {
        if (islands.Count == 0)
        {
            return;
        }

        var missing = minNum < maxNum ? Roll.Next(minNum, maxNum) : minNum;
        // Each round gives an island at most one disciple. With 5 missing and three willing
        // islands, the first round leaves 2 and the second ends at the second island.
        while (missing > 0)
        {
            var before = missing;
            foreach (var island in islands)
            {
                if (island.TrySupplementaryCreateActorOnInitForce(realm) && --missing == 0)
                {
                    return;
                }
            }

            // A round in which no island took anyone would repeat forever, so the home island gets
            // the whole rest at once.
            if (missing == before)
            {
                GetHomeCenterIsland()?.SupplementaryCreateActorOnInitForce(realm, missing);
                return;
            }
        }
    }
}
