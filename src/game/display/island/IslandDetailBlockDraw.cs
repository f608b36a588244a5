using Avalonia;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

/// <summary>Shows which cells a building would take, and whether they are free.</summary>
public sealed class IslandDetailBlockDraw : Node
{
    private readonly List<(Sprite Sprite, PixelPoint Centre)> quads = [];
    private StaggeredBlockData? blockData;
    private Sprite?[] sprites = [];
    private (GridCell Bottom, int Width, int Height)? shown;

    public override Rect Extent => quads.Count == 0 ? default : new Rect(0, -blockData!.mapHeight, blockData.mapWidth, blockData.mapHeight);

    /// <summary>The middle of the lower edge of all cells shown.</summary>
    public Point Foot => new(MiddleX, quads.Min(it => it.Centre.Y) - blockData!.tileHeight / 2.0);

    /// <summary>The middle of their upper edge.</summary>
    public Point Crown => new(MiddleX, quads.Max(it => it.Centre.Y) + blockData!.tileHeight / 2.0);

    private double MiddleX => (quads.Min(it => it.Centre.X) + quads.Max(it => it.Centre.X)) / 2.0;

    public void SetData(StaggeredBlockData data)
    {
        ClearShowBlockData();
        blockData = data;
    }

    /// <summary>The cells of a building.</summary>
    public void ShowBlockData(GridCell bottom, int w, int h)
    {
        // Most moves of a pointer stay within the same cells.
        if (shown != (bottom, w, h))
        {
            Show(bottom.Footprint(w, h));
            shown = (bottom, w, h);
        }
    }

    /// <summary>The cells of a building around a centre.</summary>
    public void ShowBlockData(Point pCenter, int w, int h)
    {
        if (w >= 1 && h >= 1)
        {
            ShowBlockData(blockData!.GetLeftBottomGrid(pCenter, w, h), w, h);
        }
    }

    /// <summary>The whole grid, and a free cell beside it to compare with.</summary>
    public void ShowBlockData()
    {
        Show(from col in Enumerable.Range(0, blockData!.colsCount) from row in Enumerable.Range(0, blockData.rowsCount) select new GridCell(col, row));
        Draw(1, new PixelPoint(-100, 100));
    }

    /// <summary>All cells between two corners.</summary>
    public void ShowBlockData(GridCell bottom, GridCell top) => Show(bottom.AreaTo(top));

    public void ClearShowBlockData() => Show([]);

    public void BegainDraw()
    {
        quads.Clear();
        shown = null;
    }

    /// <summary>The picture of a taken cell (0) or a free one (1), around a point.</summary>
    public void Draw(sbyte st, PixelPoint p)
    {
        if (sprites.Length == 0)
        {
            sprites = [.. Enumerable.Range(0, 2).Select(it => SpriteAtlasMgr.InitInstance().GetSprite("cells", it))];
        }

        if (sprites.ElementAtOrDefault(st) is { } sprite)
        {
            quads.Add((sprite, p));
        }
    }

    public void DrawGrid(GridCell cell) => Draw(blockData!.GetBlockValue(cell), blockData.GetGridCenterPosition(cell));

    public void EndDraw() => Redraw();

    public override void Draw(NodeCanvas canvas)
    {
        foreach (var (sprite, centre) in quads)
        {
            var size = new Size(blockData!.tileWidth, blockData.tileHeight);
            sprite.Draw(canvas.Context, new Rect(centre.X - size.Width / 2, -centre.Y - size.Height / 2, size.Width, size.Height), canvas.Density);
        }
    }

    private void Show(IEnumerable<GridCell> cells)
    {
        BegainDraw();
        foreach (var cell in cells)
        {
            DrawGrid(cell);
        }

        EndDraw();
    }
}
