using System.Buffers.Binary;

namespace Cangming.Config;

/// <summary>The cells of an island, diamonds of which every second row lies half a cell to the left, and which of them one may build on.</summary>
public sealed class IslandGrid(int columns, int rows, int cellWidth = IslandGrid.CellWidth, int cellHeight = IslandGrid.CellHeight)
{
    public const int CellWidth = 64;
    public const int CellHeight = 32;
    private const int HeaderSize = 6;

    private readonly bool[] free = new bool[columns * rows];

    public int Columns => columns;

    public int Rows => rows;

    public int Width => cellWidth;

    public int Height => cellHeight;

    /// <summary>Comes with some layouts; nothing reads it yet.</summary>
    public byte[]? Alpha { get; private init; }

    /// <summary>Whether one may build there. What lies outside is blocked.</summary>
    public bool this[GridCell cell]
    {
        get => Contains(cell) && free[IndexOf(cell)];
        set => free[IndexOf(cell)] = value;
    }

    public bool Contains(GridCell cell) => cell.col >= 0 && cell.col < columns && cell.row >= 0 && cell.row < rows;

    public int IndexOf(GridCell cell) => cell.col + cell.row * columns;

    public GridCell CellOf(int index) => new(index % columns, index / columns);

    public (int X, int Y) CentreOf(GridCell cell) => (cellWidth * cell.col + (cell.row % 2 == 0 ? cellWidth : cellWidth / 2), cellHeight * cell.row / 2);

    /// <summary>The bottom cell of a building of that size around a centre; null when it would not stand on whole cells.</summary>
    public GridCell? BottomCell((int X, int Y) centre, int width, int height)
    {
        var (x, y) = (centre.X - cellWidth / 4 * (width - height), centre.Y - cellHeight / 4 * (width + height - 2));
        var row = y / (cellHeight / 2);
        var cell = new GridCell((x - CentreOf(new(0, row)).X) / cellWidth, row);
        return CentreOf(cell) == (x, y) ? cell : null;
    }

    /// <summary>
    /// Columns and rows in 16 bits each, the width and the height of a cell in 8, a bit for each cell that can hold a
    /// building, and a byte that says whether as many bits of alpha follow. None when the file is damaged.
    /// </summary>
    public static IslandGrid? Read(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderSize)
        {
            return null;
        }

        var (columns, rows) = (BinaryPrimitives.ReadInt16LittleEndian(file), BinaryPrimitives.ReadInt16LittleEndian(file[2..]));
        var length = (columns * rows + 7) / 8;
        if (columns < 1 || rows < 1 || file[4] < 2 || file[5] < 2 || file.Length <= HeaderSize + length)
        {
            return null;
        }

        var alpha = file[(HeaderSize + length)..];
        if (alpha[0] != 0 && alpha.Length <= length)
        {
            return null;
        }

        var grid = new IslandGrid(columns, rows, file[4], file[5]) { Alpha = alpha[0] == 0 ? null : alpha.Slice(1, length).ToArray() };
        for (var i = 0; i < grid.free.Length; i++)
        {
            grid.free[i] = (file[HeaderSize + i / 8] >> (i % 8) & 1) != 0;
        }

        return grid;
    }

    public byte[] Write()
    {
        var file = new byte[HeaderSize + (free.Length + 7) / 8 + 1];
        BinaryPrimitives.WriteInt16LittleEndian(file, (short)columns);
        BinaryPrimitives.WriteInt16LittleEndian(file.AsSpan(2), (short)rows);
        (file[4], file[5]) = ((byte)cellWidth, (byte)cellHeight);
        for (var i = 0; i < free.Length; i++)
        {
            file[HeaderSize + i / 8] |= (byte)(free[i] ? 1 << i % 8 : 0);
        }

        return file;
    }
}
