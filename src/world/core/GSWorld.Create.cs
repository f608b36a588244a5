/*
 * Lays out a new world in a fixed order. Create builds the bare world and Fill does the rest: the
 * player's island and force, the four corners, the scattered islands from large to small, and then
 * the owners. Buildings, the player's starting choices, contests and ranks follow, because they
 * work on islands and forces that are already there. Islands find room through RandomSpace, so
 * each one placed leaves less for the next.
 */
namespace Cangming.World;

/// <summary>How a new world is laid out: islands, forces, their first people and buildings.</summary>
partial class GSWorld
{
    private const int StartIslandTmplId = 1;
    private const int StartIslandOre = 100;
    private const int PlaceTries = 1000;

    public static GSWorld Create(SceneTmpl tmpl, int recordIndex, CreateRoleData crd)
    {
        var world = new GSWorld(tmpl, recordIndex, crd.difficultyLevel, Guid.NewGuid().ToString());
        world.Fill(crd);
        return world;
    }

    private void Fill(CreateRoleData crd)
    {
        var random = Roll.Derive();
        // The first island goes into the empty sea, because its place is fixed and it could not
        // move aside for another.
        var player = AddPlayerForce(crd, AddStartIsland());
        var evil = new FamilyTmpl?[4];
        // Each of the four slots belongs to the corner of the same index below; a slot may stay
        // null.
        for (var i = 0; i < evil.Length; i++)
        {
            evil[i] = ForceTmplHelper.SelectEvilForceTmpl(random);
        }

        // With 100 columns the left corners draw columns from 5 to 20 and the upper right one from
        // 80 to 95. A corner is null when no template or no room was found.
        GSIsland?[] corners =
        [
            AddLargeIsland(random, 5, 20, 15, 30),
            AddLargeIsland(random, cols - 20, cols - 5, 15, 30),
            AddLargeIsland(random, 5, 20, rows - 27, rows - 12),
            AddLargeIsland(random, cols - 21, cols - 5, rows - 27, rows - 12),
        ];
        // Large islands go first, while wide gaps are still left; small ones fit into what
        // remains.
        Scatter(random, tmpl.createBigNum, IslandTmplHelper.SelectLargeIslandTmpl);
        Scatter(random, tmpl.createCentreNum, IslandTmplHelper.SelectMidSizeIslandTmpl);
        Scatter(random, tmpl.createSmallNum, IslandTmplHelper.SelectSmallIslandTmpl);
        AddNewForces(random, evil.Zip(corners));

        // Runs after the forces have their islands, since it also hands out the forces' warehouse
        // rewards.
        InitAllIslandBuild();
        player.InitStartSelect(crd);
        contestMgr.UpdateContestPrepare();
        // Last, so that the ranks count the people and islands given out above.
        rankMgr.UpdateAllRank();
    }

    private GSIsland AddStartIsland()
    {
        // A sea of 200 columns and 100 rows gives column 80, row 60.
        var col = (int)(cols * 0.4f);
        var row = (int)(rows * 0.6f);
        var startTmpl = IslandTmpl.Find(StartIslandTmplId)
            ?? throw new InvalidOperationException($"IslandTmpl {StartIslandTmplId} is missing.");
        // Equal bounds leave a single place to try. It must be free and inside the grid, or the
        // world cannot be made.
        var island = AddNewIsland(startTmpl, col, col, row, row)
            ?? throw new InvalidOperationException($"The sea {tmpl.id} has no room for the first island.");

        // The others get their ore, and with it room for people, from the events of the first new year.
        island.SetOreCount(0, StartIslandOre);
        return island;
    }

    private GSIsland? AddLargeIsland(RandomSource random, int colMin, int colMax, int rowMin, int rowMax) =>
        IslandTmplHelper.SelectLargeIslandTmpl(random) is { } it ? AddNewIsland(it, colMin, colMax, rowMin, rowMax) : null;

    /// <summary>
    /// The count is an upper limit: a draw without a template or without room is skipped and not
    /// repeated.
    /// </summary>
    private void Scatter(RandomSource random, int count, Func<RandomSource, IslandTmpl?> select)
    {
        for (var i = 0; i < count; i++)
        {
            if (select(random) is { } it)
            {
                AddNewIsland(it, 5, cols - 5, 15, rows - 12);
            }
        }
    }

    /// <summary>The evil ones in their corners; then the others, wherever there is room.</summary>
    private void AddNewForces(RandomSource random, IEnumerable<(FamilyTmpl? Force, GSIsland? Corner)> evil)
    {
        // A pair that lacks either half is skipped; its corner island stays ownerless and can go
        // to one of the other forces below.
        foreach (var (force, corner) in evil)
        {
            if (force != null && corner != null)
            {
                AddNewForce(force, corner);
            }
        }

        for (var i = 0; i < tmpl.npcForcesNum; i++)
        {
            // The first force that cannot be drawn or housed ends the loop, even if a smaller one
            // might still fit.
            if (ForceTmplHelper.SelectGoodForceTmpl(random) is not { } force || FindOwnerlessIsland(force.size) is not { } island)
            {
                break;
            }

            AddNewForce(force, island);
        }
    }

    /// <summary>Places an island with its first cell inside the area; null when there is no room.</summary>
    public GSIsland? AddNewIsland(IslandTmpl t, int area_col_min, int area_col_max, int area_row_min, int area_row_max)
    {
        // Keeps the upper bounds inside the grid. The block that starts there may still reach over
        // the edge, which IsHadSpace then refuses.
        area_col_max = Math.Min(area_col_max, cols - 1);
        area_row_max = Math.Min(area_row_max, rows - 1);
        if (!RandomSpace(area_col_min, area_col_max, area_row_min, area_row_max, t.width, t.height,
                out var x, out var z, PlaceTries))
        {
            return null;
        }

        // The id and name are taken only once a place is found, so failed tries use none up.
        var id = GenIslandId();
        var island = new GSIsland(this, id, t, GenIslandName(id), x, z);
        island.Init();
        AddIsland(island);
        return island;
    }

    /// <summary>The first free island that is not larger.</summary>
    public GSIsland? FindOwnerlessIsland(int maxSize)
    {
        foreach (var island in islands.Values)
        {
            // The limit itself fits: a force of size 3 may get an island of size 3 or 2, but not
            // of 4.
            if (island.force == null && island.size <= maxSize)
            {
                return island;
            }
        }

        return null;
    }

    public void InitAllIslandBuild()
    {
        foreach (var island in islands.Values)
        {
            island.buildMgr.InitRandomBuild();
        }

        foreach (var force in forces.Values)
        {
            if (force.tmpl.warehouseReward > 0)
            {
                // The force is given no actor, so money and items go to the force itself. The
                // tally is cleared for each, so afterwards it tells only of the last reward.
                GSRewardMgr.GetReward(force.tmpl.warehouseReward, null, force, true);
            }
        }
    }
}
