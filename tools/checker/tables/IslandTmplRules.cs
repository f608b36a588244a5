/*
 * Checks the size, view, building sites and first buildings of each island, and then whether each
 * size type has an island that can be drawn. CheckSites compares an island's buildings with its
 * resource sites, and CheckFirstBuildings asks which of them are certain to stand. Both look the
 * ids up in BuildingInfo and leave out those without a row.
 */
namespace Cangming.Checker.Tables;

static class IslandTmplRules
{
    public static void Check(Content content)
    {
        foreach (var island in content.Rows<IslandTmpl>())
        {
            if (island.islandSizeType == 3 && (island.width > 19 || island.height > 26))
            {
                content.Report(island, nameof(island.width), $"a large island may be at most 19 wide and 26 high, or it fits into no corner of the sea; this is {island.width} × {island.height}");
            }

            // From the middle of the island the corners are half a diagonal away: 6 × 8 gives 5,
            // so fov must be at least 10. The report rounds up before it doubles, so 5 × 5 with
            // about 3.54 asks for 8.
            var halfDiagonal = Math.Sqrt(island.width * island.width + island.height * island.height) / 2;
            if (island.fov / 2 < halfDiagonal)
            {
                content.Report(island, nameof(island.fov), $"must be at least {Math.Ceiling(halfDiagonal) * 2}, or the island does not see its own corners");
            }

            CheckSites(content, island);
            CheckFirstBuildings(content, island);
        }

        // One island with a weight is enough for its size type, so the fault belongs to the group
        // and is reported once, on its first row.
        foreach (var size in content.Rows<IslandTmpl>().GroupBy(island => island.islandSizeType).Where(size => size.All(island => island.weight < 1)))
        {
            content.Report(size.First(), nameof(IslandTmpl.weight), $"some island of islandSizeType {size.Key} must have a weight of at least 1");
        }
    }

    private static int[] Sites(IslandTmpl island, int site) => site switch
    {
        1 => island.resourceSite1,
        2 => island.resourceSite2,
        3 => island.resourceSite3,
        _ => [],
    };

    private static void CheckSites(Content content, IslandTmpl island)
    {
        var initial = Buildings(content, island.buildingInitialId).ToList();
        var hidden = Buildings(content, island.buildingConcealId).ToList();
        // Grouping brings one report for each site type, however many buildings share it.
        // Buildings with a site outside 1 to 3 have no column to look at and are left out.
        foreach (var site in initial.Concat(hidden).GroupBy(building => building.site).Where(site => site.Key is >= 1 and <= 3))
        {
            if (Sites(island, site.Key).Length == 0)
            {
                content.Report(island, $"resourceSite{site.Key}", $"must be filled, as the island starts with {content.NameOf(site.First())}, which has site {site.Key}");
            }
        }
        // Here the sites aren't limited to 1 to 3: a hidden building is reported as soon as any
        // open one has the same site.
        foreach (var building in hidden.Where(building => initial.Any(other => other.site == building.site)))
        {
            content.Report(island, nameof(island.buildingConcealId),
                $"hidden buildings must have a site type of their own, but {content.NameOf(building)} has site {building.site} as open ones have");
        }
    }

    /// <summary>Sites are drawn, so only the first building of each site type is certain to stand.</summary>
    private static void CheckFirstBuildings(Content content, IslandTmpl island)
    {
        // With no buildings to find, the list below would be empty and each island would be blamed
        // for having no warehouse.
        if (!content.TableOf<BuildingInfo>().IsRead)
        {
            return;
        }

        // The order of the steps matters. DistinctBy keeps the first building of each site type,
        // and only then is its chance tested: if A with 5000 stands before B with 10000 on the
        // same site type, A is kept and then dropped, and B doesn't count. Ids without a row must
        // go before that, as they have no site to compare.
        var certain = island.buildingInitialId.Zip(island.buildingInitialPro)
            .Select(pair => (Building: content.Find<BuildingInfo>(pair.First), Chance: pair.Second))
            .Where(pair => pair.Building != null)
            .DistinctBy(pair => pair.Building!.site)
            .Where(pair => pair.Chance >= 10000)
            .Select(pair => pair.Building!)
            .ToList();
        const string How = "with the chance 10000 and before all others of its site type";
        if (!certain.Any(building => building.gridNumber > 0))
        {
            content.Report(island, nameof(island.buildingInitialId), $"must hold a warehouse, a building with gridNumber, {How}: without it all gifts are lost");
        }

        // One and the same building must be of the kind and have both values above 0; two that
        // share these between them don't do.
        if (island.id == 1 && !certain.Any(building => BuildingKind.Of(building.id) == BuildingKind.Spring && building.reikiMaxLimit > 0 && building.reikiRecover > 0))
        {
            content.Report(island, nameof(island.buildingInitialId), $"the first island must hold a building of kind 18 with reikiMaxLimit and reikiRecover, {How}");
        }
    }

    /// <summary>
    /// OfType drops the nulls of ids without a row, so the callers can read each building's site
    /// without a test.
    /// </summary>
    private static IEnumerable<BuildingInfo> Buildings(Content content, int[] ids) =>
        ids.Select(id => content.Find<BuildingInfo>(id)).OfType<BuildingInfo>();
}
