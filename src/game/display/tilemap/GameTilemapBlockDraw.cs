namespace Cangming.Game.Tilemap;

/// <summary>The cells of a map sorted by what lies on them, for whoever hunts a fault in it.</summary>
public sealed class GameTilemapBlockDraw
{
    public bool IsEnabled { get; set; } = true;

    public List<TilemapGrid> emptyGrids { get; } = [];

    public List<TilemapGrid> alphaGrids { get; } = [];

    public List<TilemapGrid> blockGrids { get; } = [];

    public GameTilemap? mTilemap { get; private set; }

    public int showColsNum { get; set; } = 32;

    public int showRowsNum { get; set; } = 32;

    public bool showGridCoord { get; set; }

    public bool enableDrawMovePath { get; set; } = true;

    public bool showBlockGrid { get; private set; } = true;

    public bool showAlphaGrid { get; private set; } = true;

    public bool showEmptyGrid { get; private set; } = true;

    /// <summary>Level 1 collects the blocked cells, as far again beyond the right edge; 2 also those behind something; 3 all.</summary>
    public void Init(GameTilemap gtm, int showLevel)
    {
        mTilemap = gtm;
        (showBlockGrid, showAlphaGrid, showEmptyGrid) = (showLevel >= 1, showLevel >= 2, showLevel >= 3);
        for (var row = 0; row < gtm.rowsCount; row++)
        {
            for (var col = 0; col < 2 * gtm.colsCount; col++)
            {
                var grid = gtm.GetGrid(new TilemapCell(col, row));
                var (list, isShown) = grid.blockValue switch
                {
                    GameTilemap.Alpha => (alphaGrids, showAlphaGrid),
                    GameTilemap.Blocked => (blockGrids, showBlockGrid),
                    _ => (emptyGrids, showEmptyGrid),
                };
                if (isShown)
                {
                    list.Add(grid);
                }
            }
        }
    }
}
