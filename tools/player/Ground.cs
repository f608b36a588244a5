using System.Collections.Concurrent;
using Spot = (int X, int Y);

namespace Cangming.Player;

/// <summary>Where a building may stand, and where it looks well.</summary>
static class Ground
{
    private const double ElbowRoom = 300;   // panel units between two centres
    private const int Depth = 2;            // the ground is seen from the side

    private static readonly ConcurrentDictionary<int, IslandGrid> grids = [];

    /// <summary>The centre for a new building; none on a full island. Fields lie together, all else keeps its distance.</summary>
    public static Spot? FindPlace(IslandData island, IEnumerable<BuildData> builds, BuildingInfo row)
    {
        var grid = grids.GetOrAdd(IslandTmpl.Find(island.tmplId)!.staticRes, Read);
        (Spot Centre, BuildingInfo Row)[] standing = [.. builds.Select(static it => (((int)it.x, (int)it.y), BuildingInfo.Find(it.typeId)!))];
        HashSet<GridCell> taken = [.. standing.SelectMany(it => CellsOf(grid, it.Centre, it.Row))];
        Spot[] places =
        [
            .. from y in Enumerable.Range(0, grid.Rows)
               from x in Enumerable.Range(0, grid.Columns)
               let cell = new GridCell(x, y)
               where grid[cell] && cell.Footprint(row.width, row.height).All(it => grid[it] && !taken.Contains(it))
               select CentreOf(grid, cell, row),
        ];
        if (places.Length == 0)
        {
            return null;
        }

        if (IsField(row) && standing.Where(static it => IsField(it.Row)).Select(static it => it.Centre).ToArray() is { Length: > 0 } fields)
        {
            return places.MinBy(place => fields.Sum(it => Distance(place, it)));
        }

        Spot middle = ((int)places.Average(static it => it.X), (int)places.Average(static it => it.Y));
        return places.MaxBy(place => (
            standing.Select(it => Distance(place, it.Centre)).Append(ElbowRoom).Min(),
            -Distance(place, middle)));
    }

    private static bool IsField(BuildingInfo row) => row is { width: 1, height: 1 };

    private static double Distance(Spot a, Spot b) => double.Hypot(a.X - b.X, (a.Y - b.Y) * Depth);

    private static Spot CentreOf(IslandGrid grid, GridCell bottom, BuildingInfo row)
    {
        (var x, var y) = grid.CentreOf(bottom);
        return (x + IslandGrid.CellWidth / 4 * (row.width - row.height), y + IslandGrid.CellHeight / 4 * (row.width + row.height - 2));
    }

    // The sites that islands start with are made for the largest building, so a smaller one may stand between cells.
    private static IEnumerable<GridCell> CellsOf(IslandGrid grid, Spot centre, BuildingInfo row) =>
        grid.BottomCell(centre, row.width, row.height) is { } bottom ? bottom.Footprint(row.width, row.height)
        : grid.BottomCell(centre, row.width + 1, row.height + 1) is { } wider ? wider.Footprint(row.width + 1, row.height + 1)
        : [];

    private static IslandGrid Read(int staticRes)
    {
        using var file = new BinaryReader(typeof(Ground).Assembly.GetManifestResourceStream(IslandPlan.FileOf(staticRes))!);
        return IslandPlan.Parse(file.ReadBytes((int)file.BaseStream.Length))!.ToGrid();
    }
}
