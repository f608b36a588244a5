namespace Cangming.World;

/// <summary>How a new world is laid out: islands, forces, their first people and buildings.</summary>
partial class GSWorld
{
    private const int StartIslandTmplId = 1;
    private const int PlaceTries = 1000;
    private const int GenealogyLength = 18;
    private const int RingsAroundFirstIsland = 14;

    // A force whose land is complete still takes a neighbour of up to this size.
    private const int SmallNeighbour = 10;

    public static GSWorld Create(SceneTmpl tmpl, int recordIndex, CreateRoleData crd)
    {
        var world = new GSWorld(tmpl, recordIndex, crd.difficultyLevel, Guid.NewGuid().ToString());
        world.Fill(crd);
        return world;
    }

    private void Fill(CreateRoleData crd)
    {
        RandomSource random = Roll.Derive();
        int startCol = (int)(cols * 0.4f);
        int startRow = (int)(rows * 0.6f);
        IslandTmpl startTmpl = IslandTmpl.Find(StartIslandTmplId)
            ?? throw new InvalidOperationException($"IslandTmpl {StartIslandTmplId} is missing.");
        GSIsland start = AddNewIsland(startTmpl, startCol, startCol, startRow, startRow)
            ?? throw new InvalidOperationException($"The sea {tmpl.id} has no room for the first island.");
        GSForce player = AddPlayerForce(crd, start);

        FamilyTmpl?[] evil = new FamilyTmpl?[4];
        for (int i = 0; i < evil.Length; i++)
        {
            evil[i] = ForceTmplHelper.SelectEvilForceTmpl(random);
        }

        GSIsland?[] corners =
        [
            AddLargeIsland(5, 20, 15, 30),
            AddLargeIsland(cols - 20, cols - 5, 15, 30),
            AddLargeIsland(5, 20, rows - 27, rows - 12),
            AddLargeIsland(cols - 21, cols - 5, rows - 27, rows - 12),
        ];
        Scatter(tmpl.createBigNum, IslandTmplHelper.SelectLargeIslandTmpl);
        Scatter(tmpl.createCentreNum, IslandTmplHelper.SelectMidSizeIslandTmpl);
        Scatter(tmpl.createSmallNum, IslandTmplHelper.SelectSmallIslandTmpl);

        for (int i = 0; i < corners.Length; i++)
        {
            if (evil[i] is { } forceTmpl && corners[i] is { } island)
            {
                AddNewForce(forceTmpl, island);
            }
        }

        for (int i = 0; i < tmpl.npcForcesNum; i++)
        {
            if (ForceTmplHelper.SelectGoodForceTmpl(random) is not { } forceTmpl
                || FindOwnerlessIsland(forceTmpl.size) is not { } island)
            {
                break;
            }

            AddNewForce(forceTmpl, island);
        }

        InitAllIslandBuild();
        player.InitStartSelect(crd);
        contestMgr.UpdateContestPrepare();
        rankMgr.UpdateAllRank();

        GSIsland? AddLargeIsland(int colMin, int colMax, int rowMin, int rowMax) =>
            IslandTmplHelper.SelectLargeIslandTmpl(random) is { } it ? AddNewIsland(it, colMin, colMax, rowMin, rowMax) : null;

        void Scatter(int count, Func<RandomSource, IslandTmpl?> select)
        {
            for (int i = 0; i < count; i++)
            {
                if (select(random) is { } it)
                {
                    AddNewIsland(it, 5, cols - 5, 15, rows - 12);
                }
            }
        }
    }

    /// <summary>Places an island with its first cell inside the area; null when there is no room.</summary>
    public GSIsland? AddNewIsland(IslandTmpl t, int area_col_min, int area_col_max, int area_row_min, int area_row_max)
    {
        area_col_max = Math.Min(area_col_max, cols - 1);
        area_row_max = Math.Min(area_row_max, rows - 1);
        if (!RandomSpace(area_col_min, area_col_max, area_row_min, area_row_max, t.width, t.height,
                out int x, out int z, PlaceTries))
        {
            return null;
        }

        int id = GenIslandId();
        var island = new GSIsland(this, id, t, GenIslandName(id), x, z);
        island.Init();
        AddIsland(island);
        return island;
    }

    public GSForce AddPlayerForce(CreateRoleData crd, GSIsland island)
    {
        int id = GenForceId();
        string name = $"{crd.surname}氏家族";
        SetForceName(id, name);
        FamilyTmpl familyTmpl = FamilyTmpl.Find(kCustomPlayerForceTmplId)
            ?? throw new InvalidOperationException($"FamilyTmpl {kCustomPlayerForceTmplId} is missing.");
        var force = new GSForce(this, id, familyTmpl, name, crd.blood, crd.genealogy);
        force.Init(100, 1000);
        force.UpdateAllShopItem(true);
        force.AcceptQuest(1);
        Settle(force, island, crd);
        return force;
    }

    public GSForce AddNewForce(FamilyTmpl tmpl, GSIsland island)
    {
        int id = GenForceId();
        string name = GenForceName(id, tmpl.forcesType, tmpl.camp);
        bool isFamily = tmpl.forcesType != 0;
        string? genealogy = isFamily ? ConfigDataTools.RandomGenealogy(ran, GenealogyLength) : null;
        int blood = isFamily ? ForceTmplHelper.SelectBlood(ran, tmpl) : 0;
        var force = new GSForce(this, id, tmpl, name, blood, genealogy);
        force.Init(100, 1000);
        Settle(force, island, null);
        return force;
    }

    private void Settle(GSForce force, GSIsland island, CreateRoleData? crd)
    {
        AddForce(force);
        InitForceIslands(force, island);
        force.SetHomeCenter(force.GetMaxSizeIsland());
        InitForceActors(force, crd);
    }

    /// <summary>The first free island that is not larger.</summary>
    public GSIsland? FindOwnerlessIsland(int maxSize)
    {
        foreach (GSIsland island in islands.Values)
        {
            if (island.force == null && island.size <= maxSize)
            {
                return island;
            }
        }

        return null;
    }

    /// <summary>Gives the force its first island and, ring by ring around it, more until its land is complete.</summary>
    public void InitForceIslands(GSForce force, GSIsland firstIsland)
    {
        int lastSize = force.tmpl.size;
        firstIsland.SetHostForce(force.id, false);
        lastSize -= firstIsland.size;
        int cx = (firstIsland.col_min + firstIsland.col_max) >> 1;
        int cy = (firstIsland.row_min + firstIsland.row_max) >> 1;
        for (int k = 1; k <= RingsAroundFirstIsland; k++)
        {
            foreach ((int c, int r) in Ring(cx, cy, k))
            {
                TryAllocateForceIslands(force, c, r, ref lastSize);
                if (lastSize < 2)
                {
                    return;
                }
            }
        }
    }

    private IEnumerable<(int Col, int Row)> Ring(int cx, int cy, int k)
    {
        int left = Math.Max(0, cx - k);
        int right = Math.Min(cols, cx + k);
        int top = Math.Max(0, cy - k);
        int bottom = Math.Min(rows, cy + k);
        for (int c = left; c <= right; c++)
        {
            yield return (c, top);
            yield return (c, bottom);
        }

        for (int r = top + 1; r < bottom; r++)
        {
            yield return (left, r);
            yield return (right, r);
        }
    }

    public void TryAllocateForceIslands(GSForce force, int c, int r, ref int lastSize)
    {
        if (c < 0 || c >= cols || r < 0 || r >= rows || GetIsland(gridData[c, r]) is not { } island)
        {
            return;
        }

        if (island.tmpl.minPeopleNum > 0 && island.force == null && island.size <= Math.Max(lastSize, SmallNeighbour))
        {
            island.SetHostForce(force.id, false);
            lastSize -= island.size;
        }
    }

    public void InitForceActors(GSForce force, CreateRoleData? crd)
    {
        if (crd != null)
        {
            UnitCreateTmpl founder = UnitCreateTmpl.Find(0)
                ?? throw new InvalidOperationException("UnitCreateTmpl 0, the founder, is missing.");
            force.SetActorLeader(AddNewActor(founder, force, crd));
        }

        int[] rules = force.tmpl.godswornCreateRules;
        for (int i = 0; i < rules.Length; i += 3)
        {
            force.TrySupplementaryCreateActorOnInitForce(rules[i], rules[i + 1], rules[i + 2]);
        }

        if (crd == null)
        {
            force.SetActorLeader(force.SelectNextLeader());
        }
    }

    public void InitAllIslandBuild()
    {
        foreach (GSIsland island in islands.Values)
        {
            island.buildMgr.InitRandomBuild();
        }

        foreach (GSForce force in forces.Values)
        {
            if (force.tmpl.warehouseReward > 0)
            {
                GSRewardMgr.GetReward(force.tmpl.warehouseReward, null, force, true);
            }
        }
    }
}
