namespace Cangming.Player;

/// <summary>What is put up, and what is raised.</summary>
partial class ScriptedPlayer
{
    private const int CellsOfBuild = 5;     // of the sea's grid
    private const double FullStore = 0.8;
    private const int ShareForLevels = 3;   // of the money, one such part goes into a new level

    /// <summary>What an island gets, in this order. A kind named twice comes twice.</summary>
    private static readonly int[] wishes =
    [
        7001, 5001, 7001, 20001, 32001, 10001, 7001, 18001, 17001, 6001, 13001, 19001, 34001, 7001, 36001, 8001, 9001,
        12001, 23001, 33001, 20001, 27001, 35001, 7001, 7001, 1001, 5001,
    ];

    private void Build()
    {
        foreach (var island in OwnIslands.Where(static it => it.actorsCount > 0).ToArray())
        {
            TendSpring(island);
            if (FindWish(island) is { } wish && Spare > 2 * wish.costMoney
                && IslandTmpl.Find(island.tmplId) is { } land && BuildsOn(island).Count() < land.width * land.height / CellsOfBuild)
            {
                TryBuild(island, wish.id);
            }
        }

        if (copy.Force.items.Count > copy.Force.wareSize * FullStore)
        {
            EnlargeStore();
        }

        RaiseBuild();
    }

    /// <summary>What comes while the warehouse is full is lost, and only the largest one counts.</summary>
    private void EnlargeStore()
    {
        if (OwnBuilds.Where(static it => BuildingKind.Of(it.typeId) == BuildingKind.Warehouse).MaxBy(static it => it.typeId) is { } store
            && BuildingInfo.Find(store.typeId + 1) is { } next && BuildingKind.Of(next.id) == BuildingKind.Warehouse && TryProcure(next.Needs()))
        {
            TryRaise(store, Money);
        }
    }

    private BuildingInfo? FindWish(IslandData island)
    {
        List<int> kinds = [.. BuildsOn(island).Select(static it => BuildingKind.Of(it.typeId))];
        foreach (var wish in wishes)
        {
            if (!kinds.Remove(BuildingKind.Of(wish)))
            {
                return BuildingInfo.Find(wish);
            }
        }

        return null;
    }

    private void TryBuild(IslandData island, int typeId)
    {
        if (BuildingInfo.Find(typeId) is { } row && Money >= row.costMoney && Ground.FindPlace(island, BuildsOn(island), row) is var (x, y))
        {
            window.Ask("GS.CreateIslandBuild", new CreateIslandBuild { islandId = island.id, buildId = typeId, x = (short)x, y = (short)y });
        }
    }

    private void RaiseBuild()
    {
        // What a quest counts stays at its level, and what it needs in store.
        foreach (var build in OwnBuilds.Where(it => it.typeId != Quest?.parameter
                && BuildingInfo.Find(it.typeId + 1)?.Needs().All(need => Stock(need.Item) - KeptForQuest(need.Item) >= need.Num) == true)
            .OrderBy(static it => BuildingInfo.Find(it.typeId + 1)?.upgradeMoney ?? int.MaxValue).ToArray())
        {
            if (TryRaise(build, Spare / ShareForLevels))
            {
                return;
            }
        }
    }

    private bool TryRaise(BuildData build, int budget)
    {
        if (BuildingInfo.Find(build.typeId) is not { isUpgrade: > 0 } || BuildingInfo.Find(build.typeId + 1) is not { } next
            || next.upgradeMoney > budget || !HasGoods(next))
        {
            return false;
        }

        window.Ask(new C2S_BuildLevelUp { islandId = build.islandId, buildId = build.buildId });
        return true;
    }

    /// <summary>A spring that gives less than is used eats stones, and a dry one stops all work.</summary>
    private void TendSpring(IslandData island)
    {
        if (BuildsOn(island).FirstOrDefault(static it => BuildingKind.Of(it.typeId) == GSBuildMgr.ReikiOreBuild) is not { } spring)
        {
            return;
        }

        var isRaised = island.reikiCost > island.reikiRecover && TryRaise(spring, Money);
        if (!isRaised && island.reiki < 1)
        {
            window.Ask(new C2S_BuildRepair { islandId = island.id, buildId = spring.buildId });
        }
    }

    private bool HasGoods(BuildingInfo row) => row.Needs().All(need => Stock(need.Item) >= need.Num);

    private IEnumerable<BuildData> BuildsOn(IslandData island) => copy.Builds.Values.Where(it => it.islandId == island.id);
}
