namespace Cangming.Config;

public sealed partial record IslandPlan
{
    /// <summary>Cells that stay empty at each side, so that no building reaches over the edge.</summary>
    private const int SideMargin = 4;
    private const int RowMargin = 8;

    /// <summary>A cell is free when its whole diamond lies on land, outside of everything blocked and not behind a height.</summary>
    public IslandGrid ToGrid()
    {
        var grid = new IslandGrid(Columns, Rows);
        for (var row = RowMargin; row < Rows - RowMargin; row++)
        {
            for (var column = SideMargin; column < Columns - SideMargin; column++)
            {
                var cell = new GridCell(column, row);
                grid[cell] = IsFree(grid.CentreOf(cell));
            }
        }

        return grid;
    }

    private bool IsFree((int X, int Y) cell)
    {
        (double X, double Y)[] corners =
        [
            (cell.X - IslandGrid.CellWidth / 2, cell.Y), (cell.X, cell.Y + IslandGrid.CellHeight / 2),
            (cell.X + IslandGrid.CellWidth / 2, cell.Y), (cell.X, cell.Y - IslandGrid.CellHeight / 2),
        ];
        var sides = corners.Zip([.. corners[1..], corners[0]]).ToList();
        return sides.All(side => IsLand(side.First) && IsLand(((side.First.X + side.Second.X) / 2, (side.First.Y + side.Second.Y) / 2)))
            && !Blocked.Any(obstacle => Covers(obstacle.Area) || cell.Y > obstacle.Area[1] && Covers([.. obstacle.Area[..3], obstacle.Height]));

        bool Covers(double[] ellipse) => Distance(ellipse, cell, cell) < 1 || sides.Any(side => Distance(ellipse, side.First, side.Second) < 1);
    }

    private bool IsLand((double X, double Y) point) => Land.Any(ellipse => Distance(ellipse, point, point) <= 1);

    /// <summary>How far a line lies from the middle of an ellipse, measured in its radii.</summary>
    private static double Distance(double[] ellipse, (double X, double Y) from, (double X, double Y) to)
    {
        var (x, y) = ((from.X - ellipse[0]) / ellipse[2], (from.Y - ellipse[1]) / ellipse[3]);
        var (dx, dy) = ((to.X - from.X) / ellipse[2], (to.Y - from.Y) / ellipse[3]);
        var length = dx * dx + dy * dy;
        var share = length > 0 ? Math.Clamp(-(x * dx + y * dy) / length, 0, 1) : 0;
        return double.Hypot(x + share * dx, y + share * dy);
    }
}
