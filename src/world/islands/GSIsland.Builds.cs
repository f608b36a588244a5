namespace Cangming.World;

/// <summary>Putting up and removing buildings, and what they do for the island and its host.</summary>
partial class GSIsland
{
    // Why not; the window has a text for each.
    internal const int NoRow = 1;
    private const int NoMoney = 3;
    private const int NoItem = 5;
    private const int TooManyOnIsland = 6;
    private const int TooManyOfForce = 7;

    /// <summary>0 when it is built, otherwise the number of the reason why not.</summary>
    public int CreateBuild(int typeId, int x, int y, bool isInit, bool active)
    {
        if (BuildingInfo.Find(typeId) is not { } row)
        {
            return NoRow;
        }

        var error = GetObstacle(row);
        if (error != 0)
        {
            return error;
        }

        if (force is { } payer)
        {
            payer.DecreaseMoney(row.costMoney);
            BuildCosts.TakeItems(payer, row);
        }

        var build = buildMgr.CreateBuild(typeId, x, y);
        build.resource = row.resourceReservesMax;
        build.autoSupplyReiki = row.reikiMaxLimit > 0;
        build.active = active;
        buildMgr.IslandActorAddBuff(build, row);
        SetReiki(reiki + row.reikiMaxLimit);
        SetBuildEffect(build, row);
        if (GSBuild.GetOnlyProduct(row) is > 0 and var product)
        {
            build.SetTeamProduce(product);
        }

        if (force is { } host)
        {
            host.PushBuildDataUpdated(build);
            if (!isInit)
            {
                host.CheckAllQuestEvent(GSQuest.QET_CreateBuild, typeId, 0);
                host.CheckAllQuestEvent(GSQuest.QET_HaveBuild, typeId, 1);
            }
        }

        return 0;
    }

    public void SetBuildEffect(GSBuild? build, BuildingInfo? proto)
    {
        if (build != null && proto != null)
        {
            ChangeBuildEffect(build, proto, 1);
        }
    }

    public void UnSetBuildEffect(GSBuild? build, BuildingInfo? proto)
    {
        if (build != null && proto != null)
        {
            ChangeBuildEffect(build, proto, -1);
        }
    }

    public void SetAllBuildEffect()
    {
        foreach (var (_, build) in buildMgr.buildMap)
        {
            SetBuildEffect(build, BuildingInfo.Find(build.typeId));
        }
    }

    public void UnSetAllBuildEffect()
    {
        foreach (var (_, build) in buildMgr.buildMap)
        {
            UnSetBuildEffect(build, BuildingInfo.Find(build.typeId));
        }
    }

    public void RemoveBuild(GSBuild? build, BuildingInfo? proto)
    {
        if (build == null || proto == null)
        {
            return;
        }

        UnSetBuildEffect(build, proto);
        SetReiki(reiki - proto.reikiMaxLimit);
        buildMgr.RemoveBuild(build, proto);
        PushUpdateReiki();
    }

    private int GetObstacle(BuildingInfo row)
    {
        var type = BuildingKind.Of(row.id);
        if (row.IslandMaxBuilding >= 1 && buildMgr.buildLimit.GetValueOrDefault(type) >= row.IslandMaxBuilding)
        {
            return TooManyOnIsland;
        }

        if (row.forcesMaxBuilding >= 1 && !(force?.buildLimit.GetValueOrDefault(type) < row.forcesMaxBuilding))
        {
            return TooManyOfForce;
        }

        if (row.costMoney >= 1 && !(force?.money >= row.costMoney))
        {
            return NoMoney;
        }

        return BuildCosts.HasItems(force, row) ? 0 : NoItem;
    }

    private void ChangeBuildEffect(GSBuild build, BuildingInfo row, int sign)
    {
        var type = build.GetBuildType();
        if (row.forcesMaxBuilding >= 1 && force != null)
        {
            Count(force.buildLimit, type, sign);
        }

        if (row.IslandMaxBuilding >= 1)
        {
            Count(buildMgr.buildLimit, type, sign);
        }

        reikiMax = Math.Max(reikiMax + sign * row.reikiMaxLimit, 0);
        reikiRecover = Math.Max(reikiRecover + sign * row.reikiRecover, 0);
        if (row.gridNumber >= 1 && sign > 0)
        {
            force?.itemMgr.AddSpaceSize(row.gridNumber);
        }
        else if (row.gridNumber >= 1)
        {
            force?.itemMgr.DelSpaceSize(row.gridNumber);
        }

        PushUpdateReiki();
    }

    private static void Count(Dictionary<int, int> limits, int type, int sign)
    {
        if (sign > 0 || limits.ContainsKey(type))
        {
            limits[type] = limits.GetValueOrDefault(type) + sign;
        }
    }
}
