using Avalonia;

namespace Cangming.Game.Display;

/// <summary>
/// The ground of an island as diamonds: which of them can hold buildings and which do. Positions are units of the
/// island's panel, from its lower left corner, y upwards. Nobody but this grid decides where a building may stand.
/// </summary>
public sealed partial class StaggeredBlockData
{
    private readonly IslandGrid grid;
    private readonly double tw_half;
    private readonly double th_half;

    public StaggeredBlockData(int colsCount, int rowsCount, int tileWidth, int tileHeight)
        : this(new IslandGrid(colsCount, rowsCount, tileWidth, tileHeight))
    {
    }

    private StaggeredBlockData(IslandGrid grid)
    {
        this.grid = grid;
        (tw_half, th_half) = (tileWidth / 2.0, tileHeight / 2.0);
        dynamicBlockData = new bool[colsCount * rowsCount];
    }

    public int colsCount => grid.Columns;

    public int rowsCount => grid.Rows;

    public int tileWidth => grid.Width;

    public int tileHeight => grid.Height;

    public int mapWidth => colsCount * tileWidth;

    public int mapHeight => rowsCount * tileHeight / 2;

    private double slope => th_half / tw_half;

    public PixelRect GetMapAreaRange() => new(0, 0, mapWidth, mapHeight);

    /// <summary>The cell under a point. The border between a free cell and one that is not belongs to the latter.</summary>
    public GridCell LocateGrid(Point p)
    {
        // Half a cell wide and high, a rectangle holds one edge, rising or falling, between an upper and a lower cell.
        var (i, j) = ((int)Math.Floor(p.X / tw_half), (int)Math.Floor(p.Y / th_half));
        var isFalling = ((i ^ j) & 1) == 0;
        var edge = (isFalling ? tw_half * (i + 1) - p.X : p.X - tw_half * i) * slope + th_half * j;
        var upper = new GridCell((isFalling ? i : i - 1) >> 1, j + 1);
        var lower = new GridCell((isFalling ? i - 1 : i) >> 1, j);
        return p.Y < edge || (p.Y == edge && !TestBlock(upper) && TestBlock(lower)) ? lower : upper;
    }

    public GridCell LocateNeighboringGrid(GridCell cell, CDirection direction) => direction switch
    {
        CDirection.Up => cell.Step(1, 1),
        CDirection.UpLeft => cell.Step(0, 1),
        CDirection.Left => cell.Step(-1, 1),
        CDirection.DownLeft => cell.Step(-1, 0),
        CDirection.Down => cell.Step(-1, -1),
        CDirection.DownRight => cell.Step(0, -1),
        CDirection.Right => cell.Step(1, -1),
        CDirection.UpRight => cell.Step(1, 0),
        _ => cell,
    };

    public int LocateNeighboringGridIndex(int index, CDirection direction) => grid.IndexOf(LocateNeighboringGrid(grid.CellOf(index), direction));

    public PixelPoint GetGridCenterPosition(GridCell cell)
    {
        var (x, y) = grid.CentreOf(cell);
        return new(x, y);
    }

    public PixelPoint GetGridCenterPositionByGridIndex(int index) => GetGridCenterPosition(grid.CellOf(index));

    /// <summary>The centre of a building, moved so that it stands on whole cells.</summary>
    public Point GetGridCenterPosition(Point pCenter, int w, int h) =>
        GetGridCenterPosition(GetLeftBottomGrid(pCenter, w, h)).ToPoint(1) + ToCentre(w, h);

    /// <summary>The lowest cell of a building around a centre.</summary>
    public GridCell GetLeftBottomGrid(Point pCenter, int w, int h) => LocateGrid(pCenter - ToCentre(w, h));

    /// <summary>How many steps up to the right, and to the left, lie between two cells.</summary>
    public (int w, int h) GetQuadSize(GridCell bottom, GridCell top) =>
        (Math.Abs(top.UpRight - bottom.UpRight), Math.Abs(top.UpLeft - bottom.UpLeft));

    private Point ToCentre(int w, int h)
    {
        var (a, b) = (Math.Max(w - 1, 0) / 2.0, Math.Max(h - 1, 0) / 2.0);
        return new Point((a - b) * tw_half, (a + b) * th_half);
    }
}
