namespace Cangming.Game.Tilemap;

/// <summary>A cell of a tile map, or the way from one to another. Columns run along x, rows along z.</summary>
public readonly record struct TilemapCell(int col, int row)
{
    public static TilemapCell operator +(TilemapCell a, TilemapCell b) => new(a.col + b.col, a.row + b.row);

    public static TilemapCell operator -(TilemapCell a, TilemapCell b) => new(a.col - b.col, a.row - b.row);
}
