/*
 * Checks the packed layout of each island against the rows that describe the island and its
 * buildings, and reports faults through content. Check looks up the layout in the island's own
 * bundle and reads it as a grid, in which true means a free cell. Only a grid with the expected
 * cell size goes on to CheckPanel, which judges the size and the rim, and then to CheckSites,
 * which judges the building sites. Neither of these stops the other, so one island can get reports
 * from both.
 */
namespace Cangming.Checker.Assets;

/// <summary>On each island its first buildings have room, and no building can reach over the edge.</summary>
static class LayoutRules
{
    /// <summary>The least that the window shows of an island, in units.</summary>
    private const int WindowWidth = 1280;
    private const int WindowHeight = 720;
    /// <summary>
    /// The site type whose buildings stand on blocked cells. It is also the highest type, so the
    /// loop in CheckSites runs over 1, 2 and 3.
    /// </summary>
    private const int Hidden = 3;

    public static void Check(Content content, PackedContent packed)
    {
        // The longest side in the whole table, not just among this island's buildings, sets the
        // rim for CheckPanel. An empty table gives 1, as Max would throw on no values.
        var largest = content.Rows<BuildingInfo>().Select(building => Math.Max(building.width, building.height)).DefaultIfEmpty(1).Max();
        foreach (var island in content.Rows<IslandTmpl>())
        {
            var number = island.staticRes.ToString();
            var file = packed.Find($"tilemapdata/{number}")?.Files.GetValueOrDefault(number);
            if (file == null)
            {
                content.Report(island, nameof(island.staticRes), $"needs a layout, but {IslandPlan.FileOf(island.staticRes)} is missing or can't be read");
            }
            else if (IslandGrid.Read(file) is not { Width: IslandGrid.CellWidth, Height: IslandGrid.CellHeight } grid)
            {
                content.Report(island, nameof(island.staticRes), "its layout is damaged");
            }
            else
            {
                CheckPanel(content, island, grid, largest);
                CheckSites(content, island, grid);
            }
        }
    }

    private static void CheckPanel(Content content, IslandTmpl island, IslandGrid grid, int margin)
    {
        var file = IslandPlan.FileOf(island.staticRes);
        // Rows lie half a cell height apart, so 10 rows come to 5 cell heights.
        var (width, height) = (IslandGrid.CellWidth * grid.Columns, IslandGrid.CellHeight / 2 * grid.Rows);
        // A width of exactly 1280 is still too small, while 32767 just passes.
        if (width is <= WindowWidth or > short.MaxValue || height is <= WindowHeight or > short.MaxValue)
        {
            content.Report(file, 0, $"the island must be larger than the window, {WindowWidth} × {WindowHeight}, and at most 32767, not {width} × {height}");
        }

        // A building of n × n cells is n columns wide and reaches over 2n - 1 rows.
        for (var row = 0; row < grid.Rows; row++)
        {
            for (var column = 0; column < grid.Columns; column++)
            {
                // With a margin of 3, columns 0 to 2 and rows 0 to 5 must be blocked, and as many
                // at the far sides.
                if (grid[new(column, row)] && (column < margin || column >= grid.Columns - margin || row < 2 * margin || row >= grid.Rows - 2 * margin))
                {
                    content.Report(file, 0, $"the cell {column}, {row} must be blocked, or a building of {margin} × {margin} cells reaches over the edge");
                    // Stops at the first free cell in the rim, so an island gets at most one
                    // report of this kind.
                    return;
                }
            }
        }
    }

    private static void CheckSites(Content content, IslandTmpl island, IslandGrid grid)
    {
        // Shared by all three types, so that a site also clashes with one of another type. It maps
        // a cell to the last centre that covered it.
        var taken = new Dictionary<GridCell, string>();
        var plan = content.FindPlan(island.staticRes);
        for (var type = 1; type <= Hidden; type++)
        {
            var column = $"resourceSite{type}";
            var buildings = island.buildingInitialId.Concat(island.buildingConcealId).Select(id => content.Find<BuildingInfo>(id))
                .OfType<BuildingInfo>().Where(building => building.site == type).ToList();
            // Width and height are taken separately: buildings of 2 × 3 and 3 × 2 need 3 × 3
            // cells. A type without buildings is checked with 1 × 1.
            var (width, height) = (buildings.Select(building => building.width).DefaultIfEmpty(1).Max(), buildings.Select(building => building.height).DefaultIfEmpty(1).Max());
            var sites = island.GetResourceSite(type)!;
            // The order of the centres counts too. Without a readable plan there is nothing to
            // compare, and only the checks on the grid remain.
            if (plan != null && !plan.Sites.Where(site => site.Type == type).SelectMany(site => site.Centre).SequenceEqual(sites))
            {
                content.Report(island, column, $"must be the centres that {IslandPlan.FileOf(island.staticRes)} gives for this type");
            }

            foreach (var site in sites.Chunk(2).Where(site => site.Length == 2))
            {
                var place = $"{site[0]}, {site[1]}";
                if (grid.BottomCell((site[0], site[1]), width, height) is not { } bottom)
                {
                    content.Report(island, column, $"{place} is no centre of {width} × {height} cells");
                    continue;
                }

                var cells = bottom.Footprint(width, height).ToList();
                // This must come first, so that the grid is asked only for cells that it contains.
                if (!cells.TrueForAll(grid.Contains))
                {
                    content.Report(island, column, $"a building of {width} × {height} cells at {place} reaches over the edge");
                }
                else if (type == Hidden ? cells.Exists(cell => grid[cell]) : !cells.TrueForAll(cell => grid[cell]))
                {
                    content.Report(island, column, $"{place} must lie on {(type == Hidden ? "blocked cells, as its building is hidden" : "free cells")}");
                }

                // Looks before the site's own cells are entered below, or each site would overlap
                // itself.
                if (cells.Select(cell => taken.GetValueOrDefault(cell)).FirstOrDefault(other => other != null) is { } before)
                {
                    content.Report(island, column, $"buildings of {width} × {height} cells at {place} and at {before} overlap");
                }

                foreach (var cell in cells)
                {
                    taken[cell] = place;
                }
            }
        }
    }
}
