/*
 * Raises a building by moving its typeId to the next row, and refills a spring without reiki for
 * the price of its own row. The two orders that cost something find their rows, let Pay check and
 * charge, and act only when it returns 0. BuildLevelUpEffect makes the change itself and charges
 * nothing, so CheckActorDead uses it too when deaths have filled a building's points.
 */
namespace Cangming.World;

/// <summary>Raising and repairing buildings.</summary>
partial class GSBuildMgr
{
    // Why not; the window has a text for each.
    private const int NoBuild = 1;
    private const int NoRow = 2;
    private const int NoMoney = 3;
    private const int NoOre = 4;
    private const int NoItem = 5;
    private const int NoNeed = 8;

    /// <summary>0 when it is done, otherwise the number of the reason why not.</summary>
    public int BuildLevelUp(GSForce force, int buildId)
    {
        if (FindBuild(buildId) is not { } build)
        {
            return NoBuild;
        }

        // The present row says whether the building may be raised; the row at typeId + 1 must
        // exist, and it sets the price.
        if (BuildingInfo.Find(build.typeId) is not { isUpgrade: >= 1 } row || BuildingInfo.Find(build.typeId + 1) is not { } next)
        {
            return NoRow;
        }

        var error = Pay(force, next);
        if (error == 0)
        {
            BuildLevelUpEffect(build, row, next);
        }

        return error;
    }

    /// <summary>Fills a reiki spring that ran dry. 0 when it is done, otherwise the number of the reason why not.</summary>
    public int BuildRepair(GSForce force, int buildId)
    {
        if (FindBuild(buildId) is not { } build)
        {
            return NoBuild;
        }

        if (BuildingInfo.Find(build.typeId) is not { } row)
        {
            return NoRow;
        }

        // Only a spring whose row holds reiki can be filled, and only while the island has none
        // left: at a reiki of 1 the order is refused before anything is paid.
        if (build.GetBuildType() != ReikiOreBuild || row.reikiMaxLimit < 1 || island.reiki > 0)
        {
            return NoNeed;
        }

        var error = Pay(force, row);
        if (error == 0)
        {
            island.AddReiki(row.reikiMaxLimit);
            force.PushBuildDataUpdated(build);
        }

        return error;
    }

    /// <summary>One level up, at no cost.</summary>
    public void BuildLevelUpEffect(GSBuild build, BuildingInfo proto, BuildingInfo nextProto)
    {
        // Whoever is helped is booked while the old level still stands, and timed anew only at the
        // end, when the new one is in place.
        var helped = build.BookHelped(proto);
        // The old row's effects and buff must go before typeId changes, and both rows are passed
        // along so that each step takes away or gives what belongs to its level.
        island.UnSetBuildEffect(build, proto);
        IslandActorRemoveBuff(build, proto);
        IslandActorAddBuff(build, nextProto);
        build.ChangeWorkerEffects(proto, nextProto);
        // Holds only if nextProto is the row at typeId + 1, as both callers see to.
        build.typeId++;
        island.SetBuildEffect(build, nextProto);
        island.AddReiki(nextProto.reikiMaxLimit);
        island.force?.PushBuildDataUpdated(build);
        helped?.TimeAnew();
    }

    /// <summary>Some buildings grow with the dead: each by one level at most.</summary>
    public void CheckActorDead(GSActor actor)
    {
        if (RoleState.Find(actor.realm) is not { diePoints: > 0 } realm)
        {
            return;
        }

        foreach (var (_, build) in buildMap)
        {
            if (BuildingInfo.Find(build.typeId) is not { needPoints: > 0 } row)
            {
                continue;
            }

            // Points stop at the row's need and the surplus is lost: at 90 of 100, a death worth
            // 30 gives 100, one level, and then 0 again. With no next row they stay at the need.
            build.lvPoints = Math.Min(build.lvPoints + realm.diePoints, row.needPoints);
            if (build.lvPoints == row.needPoints && BuildingInfo.Find(build.typeId + 1) is { } next)
            {
                BuildLevelUpEffect(build, row, next);
                build.lvPoints = 0;
            }
        }
    }

    /// <summary>
    /// Checks everything before it takes anything, so a refusal leaves money and items as they
    /// were. The first lack found is the one told: money, then ore, then items. The ore is only
    /// looked for, not used up; a needSpirit below 1 asks for none.
    /// </summary>
    private int Pay(GSForce force, BuildingInfo row)
    {
        if (force.money < row.upgradeMoney)
        {
            return NoMoney;
        }

        if (row.needSpirit >= 1 && !island.HasOre(row.needSpirit))
        {
            return NoOre;
        }

        if (!BuildCosts.HasItems(force, row))
        {
            return NoItem;
        }

        force.DecreaseMoney(row.upgradeMoney);
        BuildCosts.TakeItems(force, row);
        return 0;
    }
}
