/*
 * Checks buildings by row, by kind and against other tables. Check first gathers what it needs
 * from the whole content: the kinds that are there, the ores from events, the starting buildings
 * and the kinds that help recipes. Then it goes through the rows grouped by kind, with CheckKind
 * for rules that compare levels and the other methods for single rows. Rows that an island starts
 * with must pass CheckStarting as well.
 */
namespace Cangming.Checker.Tables;

static class BuildingInfoRules
{
    /// <summary>Kinds with a job that the game knows by number.</summary>
    private static readonly int[] fixedKinds =
    [
        BuildingKind.ElixirRoom, BuildingKind.Forge, BuildingKind.Field, BuildingKind.TalismanRoom, BuildingKind.FormationStage, BuildingKind.Mine,
        BuildingKind.Pasture, BuildingKind.Forest, BuildingKind.SecretPlace, BuildingKind.Market, BuildingKind.Spring, BuildingKind.MeritHall,
        BuildingKind.Retreat, BuildingKind.Orchard, BuildingKind.Rebirth, BuildingKind.PetGarden,
    ];

    public static void Check(Content content)
    {
        // Only the first level of each kind is looked for, and all missing kinds go into one
        // report on the table, as there is no row to put it on.
        var missing = fixedKinds.Where(kind => !content.Has<BuildingInfo>(BuildingKind.FirstLevel(kind))).ToList();
        if (missing.Count > 0)
        {
            content.Report<BuildingInfo>($"the game needs a building of each of these kinds: {string.Join(", ", missing)}");
        }

        var ores = OresGivenByEvents(content);
        var starting = content.Rows<IslandTmpl>().SelectMany(island => island.buildingInitialId.Concat(island.buildingConcealId)).ToHashSet();
        // These are kinds, not ids of rows, which is why they are compared with kind.Key below.
        var helpers = content.Rows<MakingItemInfo>().Select(recipe => recipe.buildingAdditionId).ToHashSet();
        foreach (var kind in content.Rows<BuildingInfo>().GroupBy(building => BuildingKind.Of(building.id)))
        {
            CheckKind(content, [.. kind]);
            foreach (var building in kind)
            {
                CheckBuilding(content, building);
                CheckRecipes(content, building);
                if (starting.Contains(building.id))
                {
                    CheckStarting(content, building);
                }

                // A higher ore will do for a lower need: with ores 1 and 3 from events, a
                // needSpirit of 2 passes and 4 is reported.
                if (building.needSpirit > 0 && !ores.Any(ore => ore >= building.needSpirit))
                {
                    content.Report(building, nameof(building.needSpirit), "no event gives this ore, so nobody can rise to this level");
                }

                if (building.IslandMaxBuilding != 1 && (building.affectBuildingId > 0 || helpers.Contains(kind.Key)))
                {
                    content.Report(building, nameof(building.IslandMaxBuilding), "must be 1 for a building that helps others: only the first on an island counts");
                }
            }
        }
    }

    private static void CheckBuilding(Content content, BuildingInfo building)
    {
        // A row with resourceReservesMax is taken for a deposit and may have isUpgrade 0.
        if (building.isUpgrade == 0 && building.resourceReservesMax == 0)
        {
            content.Report(building, nameof(building.isUpgrade), "must be 1, on the top level too, except for deposits that must stay");
        }

        if (building.islandBuff > 0 && building.IslandMaxBuilding != 1)
        {
            content.Report(building, nameof(building.IslandMaxBuilding), "must be 1 for a building with an islandBuff");
        }

        if (BuildingKind.Of(building.id) == BuildingKind.Market && building.sellItemMax.Length == 0)
        {
            content.Report(building, nameof(building.sellItemMax), "must be filled for a market, as sellItemMin");
        }

        if (BuildingKind.Of(building.id) == BuildingKind.Spring && building.reikiMaxLimit < 1)
        {
            content.Report(building, nameof(building.reikiMaxLimit), "must be at least 1 for kind 18, the reiki building");
        }

        // Only the first level is checked, and a wrong height is reported under width too.
        if (building.id == BuildingKind.FirstLevel(BuildingKind.Field) && (building.width != 1 || building.height != 1))
        {
            content.Report(building, nameof(building.width), "a field must be 1 wide and 1 high, so that the player can lay it out over an area");
        }

        // An item without a row in ItemTmpl doesn't match the pattern, so this rule passes over
        // it.
        foreach (var item in building.useItem.Where(item => content.Find<ItemTmpl>(item) is { childType: not GSConstants.ICT_PlantWater }))
        {
            content.Report(building, nameof(building.useItem), $"must be water, items with childType 2; {item} is not");
        }
    }

    private static void CheckKind(Content content, BuildingInfo[] levels)
    {
        var limited = levels.Where(level => level.forcesMaxBuilding > 0).ToList();
        // Some levels with a limit and some without is the fault. Limits of 0, 2, 2 give 2 of 3,
        // so the first level with a limit is reported.
        if (limited.Count > 0 && limited.Count < levels.Length)
        {
            content.Report(limited[0], nameof(BuildingInfo.forcesMaxBuilding), "must be 0 on all levels of a kind or on none");
        }

        limited = [.. levels.Where(level => level.IslandMaxBuilding > 0)];
        if (limited.Count > 0 && limited.Count < levels.Length)
        {
            content.Report(limited[0], nameof(BuildingInfo.IslandMaxBuilding), "must be 0 on all levels of a kind or on none");
        }

        // Runs up the price level by level, so the levels must come in rising order. It is a long
        // because the sum of several int prices may not fit an int.
        long paid = 0;
        foreach (var level in levels.OrderBy(level => level.id))
        {
            paid += BuildingKind.LevelOf(level.id) == 1 ? level.costMoney : level.upgradeMoney;
            // With costMoney 100 and upgradeMoney 50 on level 2, paid is 150 there: a return of
            // 149 passes, 150 is reported. 0 gives nothing back and is always fine.
            if (level.dismantleLingShi > 0 && level.dismantleLingShi >= paid)
            {
                content.Report(level, nameof(level.dismantleLingShi), $"must be below what the building has cost up to this level, {paid}");
            }
        }
    }

    private static void CheckRecipes(Content content, BuildingInfo building)
    {
        // Only a pair names a range of recipes; with any other number of entries there is nothing
        // to check here.
        if (building.buildingId is not [var first, var last])
        {
            return;
        }

        if (first > last)
        {
            content.Report(building, nameof(building.buildingId), "must be the first and the last recipe, in this order");
        }

        foreach (var recipe in Recipes.Of(content, building))
        {
            // FirstOrDefault gives 0 when no other kind offers the recipe, and 0 fails the
            // pattern.
            if (Recipes.Kinds(content, recipe.id).FirstOrDefault(kind => kind != BuildingKind.Of(building.id)) is > 0 and var other)
            {
                content.Report(building, nameof(building.buildingId), $"reaches into the recipes of building {other}, which offers {content.NameOf(recipe)} too");
                // One shared recipe is enough, as the next ones in the range would probably repeat
                // the report. Leaving here also skips the two rules below for this recipe and the
                // rest.
                break;
            }
            if (building.minPeople == 0 && recipe.lifeProfessionId > 0)
            {
                content.Report(building, nameof(building.minPeople), $"a building that runs without people never makes {content.NameOf(recipe)}, which has a lifeProfessionId");
            }

            // Applies where nothing refills the reserves, resourceAdd being 0. Reserves of 100
            // with a recipe that takes 30 leave 10 that no work can use up. The test of
            // costResource must come before the remainder, or a 0 would divide by zero.
            if (building.resourceReservesMax > 0 && building.resourceAdd == 0 && recipe.costResource > 0
                && building.resourceReservesMax % recipe.costResource != 0)
            {
                content.Report(building, nameof(building.resourceReservesMax),
                    $"must be a multiple of what {content.NameOf(recipe)} takes, {recipe.costResource}, or a rest stays for ever");
            }
        }
    }

    /// <summary>Islands put up their first buildings by the ordinary rules, and with next to nothing.</summary>
    private static void CheckStarting(Content content, BuildingInfo building)
    {
        const string Why = "islands start with it, and a refusal is silent";
        if (building.site is < 1 or > 3)
        {
            content.Report(building, nameof(building.site), $"must be 1 to 3: {Why}");
        }

        if (building.costMoney != 0)
        {
            content.Report(building, nameof(building.costMoney), $"must be 0: {Why}");
        }

        if (building.forcesMaxBuilding != 0)
        {
            content.Report(building, nameof(building.forcesMaxBuilding), $"must be 0: {Why}");
        }

        // The three columns share one report, placed at needItem1 even when another of them is
        // filled.
        if (building.needItem1 != 0 || building.needItem2 != 0 || building.needItem3 != 0)
        {
            content.Report(building, nameof(building.needItem1), $"needItem1 to needItem3 must be 0: {Why}");
        }
    }

    /// <summary>
    /// The ores that events can give, as numbers from 1 to 5. rewardAttr holds triples, and an odd
    /// first number from 3 to 11 stands for an ore: 7,0,20 gives (7 - 1) / 2 = 3. Triples that are
    /// cut short or whose amount isn't above 0 don't count, nor do events outside triggers 300 to
    /// 399 and FollowUp.
    /// </summary>
    private static HashSet<int> OresGivenByEvents(Content content) =>
    [
        .. content.Rows<EventTmpl>()
            .Where(happening => happening.trigType is >= 300 and < 400 or Events.EventTriggers.FollowUp)
            .SelectMany(happening => happening.rewardAttr.Chunk(3))
            .Where(change => change is [3 or 5 or 7 or 9 or 11, 0 or 1, > 0])
            .Select(change => (change[0] - 1) / 2),
    ];
}
