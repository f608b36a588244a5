/*
 * Keeps the list of the force's islands together with what follows from it: the total area, the
 * count shown in the window and the home island. AddIsland and RemoveIsland are the way in and
 * out, as they bring all of these up to date after changing the list. The remaining methods choose
 * an island for a purpose, such as the next home or a place for a new member.
 */
namespace Cangming.World;

/// <summary>The islands of the force, in the order in which it gained them.</summary>
partial class GSForce
{
    public readonly Dictionary<int, int> buildLimit = [];   // buildings by kind, for the limits of the whole force

    public void AddIsland(GSIsland island)
    {
        if (islands.Contains(island))
        {
            throw new InvalidOperationException("AddIsland duplicate!");
        }

        islands.Add(island);
        if (channel != null)
        {
            foreach (var seen in island.GetIslandsInFov())
            {
                PushIslandUpdated(seen);
            }
        }

        UpdateTotalIslandAreaSize();
        PushForceUpdateIslandsCount();
        // The first island becomes the home. Later only forces that are not the player's move by
        // themselves, and only for a strictly higher reikiMax; the player's home stays put.
        if (GetHomeCenterIsland() is not { } home || (!isPlayerForce && island.reikiMax > home.reikiMax))
        {
            SetHomeCenterIsland(island.id);
        }

        CheckAllQuestEvent(GSQuest.QET_IslandNum, island.tmpl.id, 0);
    }

    public void RemoveIsland(GSIsland island)
    {
        islands.Remove(island);
        UpdateTotalIslandAreaSize();
        PushForceUpdateIslandsCount();
        if (island.id == homeCenterIslandId)
        {
            // The island is already off the list, so it cannot be chosen again. The event follows
            // once the new home is set, or 0 if no island is left.
            SetHomeCenterIsland(SelectNextHomeCenterIsland());
            world.eventProc.OnForceHomeLost(this, island);
        }
    }

    public void UpdateTotalIslandAreaSize()
    {
        // Summed up afresh, so it has to be called again whenever the size of an island changes.
        totalIslandAreaSize = 0;
        foreach (var island in islands)
        {
            totalIslandAreaSize += island.size;
        }
    }

    /// <summary>The id of the best island; 0 when there is none.</summary>
    public int SelectNextHomeCenterIsland() => islands.MaxBy(static island => island.GetScore())?.id ?? 0;

    public void SetHomeCenter(GSIsland? island)
    {
        var islandId = island?.id ?? 0;
        if (islandId != homeCenterIslandId)
        {
            SetHomeCenterIsland(islandId);
        }
    }

    public void SetHomeCenterIsland(int islandId)
    {
        homeCenterIslandId = islandId;
        PushForceUpdateHomeCenter();
    }

    public GSIsland? GetHomeCenterIsland() => homeCenterIslandId == 0 ? null : world.GetIsland(homeCenterIslandId);

    public GSIsland? GetMaxSizeIsland() => islands.MaxBy(static island => island.size);

    /// <summary>Where a new member is to live: where there is most room, else at home.</summary>
    public GSIsland? GetNewActorToIsland()
    {
        GSIsland? emptiest = null;
        float lowest = 1;
        foreach (var island in islands)
        {
            // An empty island wins at once, whatever its size. Otherwise the lowest rate below 1
            // wins, and the earlier island on a tie: 0.8, 0.5, 0.5 gives the second. If all are
            // full, the home is returned although it may be full too.
            if (island.GetActorCount() == 0)
            {
                return island;
            }

            var rate = island.GetActorCountFillRate();
            if (rate < lowest)
            {
                lowest = rate;
                emptiest = island;
            }
        }

        return emptiest ?? GetHomeCenterIsland();
    }

    /// <summary>The first island with room for one more.</summary>
    public GSIsland? FindSpaceIsland() => islands.Find(static island => island.GetActorCount() < island.maxActorNum);

    /// <summary>
    /// The live list, not a copy: changing it directly would bypass the updates in AddIsland and
    /// RemoveIsland.
    /// </summary>
    public List<GSIsland> GetIslandList() => islands;

    public int GetIslandCount() => islands.Count;
}
