using System.Buffers.Binary;

namespace Cangming.Checker.Assets;

/// <summary>The cells of an island, diamonds of which every second row lies half a cell to the left, and which of them one may build on.</summary>
public sealed class IslandGrid(int columns, int rows)
{
    public const int CellWidth = 64;
    public const int CellHeight = 32;
    private const int HeaderSize = 6;

    private readonly bool[] free = new bool[columns * rows];

    public int Columns => columns;

    public int Rows => rows;

    public bool this[int column, int row]
    {
        get => column >= 0 && column < columns && row >= 0 && row < rows && free[column + row * columns];
        set => free[column + row * columns] = value;
    }

    public static (int X, int Y) CentreOf(int column, int row) =>
        (CellWidth * column + (row % 2 == 0 ? CellWidth : CellWidth / 2), CellHeight / 2 * row);

    /// <summary>The bottom cell of a building of that size around a centre; null when it would not stand on whole cells.</summary>
    public static (int Column, int Row)? BottomCell((int X, int Y) centre, int width, int height)
    {
        var (x, y) = (centre.X - CellWidth / 4 * (width - height), centre.Y - CellHeight / 4 * (width + height - 2));
        var row = y / (CellHeight / 2);
        var column = (x - CentreOf(0, row).X) / CellWidth;
        return CentreOf(column, row) == (x, y) ? (column, row) : null;
    }

    /// <summary>The cells of a building: its width goes up to the right, its height up to the left.</summary>
    public static IEnumerable<(int Column, int Row)> Footprint((int Column, int Row) bottom, int width, int height)
    {
        for (var right = 0; right < width; right++)
        {
            for (var left = 0; left < height; left++)
            {
                var row = bottom.Row + right + left;
                var shift = CentreOf(0, bottom.Row).X - CentreOf(0, row).X + CellWidth / 2 * (right - left);
                yield return (bottom.Column + shift / CellWidth, row);
            }
        }
    }

    /// <summary>Reads the file that the game reads; null when it is damaged.</summary>
    public static IslandGrid? Read(ReadOnlySpan<byte> file)
    {
        if (file.Length < HeaderSize || file[4] != CellWidth || file[5] != CellHeight)
        {
            return null;
        }

        var (columns, rows) = (BinaryPrimitives.ReadInt16LittleEndian(file), BinaryPrimitives.ReadInt16LittleEndian(file[2..]));
        if (columns < 1 || rows < 1 || file.Length != HeaderSize + (columns * rows + 7) / 8 + 1)
        {
            return null;
        }

        var grid = new IslandGrid(columns, rows);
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
        (file[4], file[5]) = (CellWidth, CellHeight);
        for (var i = 0; i < free.Length; i++)
        {
            file[HeaderSize + i / 8] |= (byte)(free[i] ? 1 << i % 8 : 0);
        }

        return file;
    }
}
