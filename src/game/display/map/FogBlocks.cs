/*
 * Sorts the cells of a mask into blocks of 16 by 16, so that drawing can skip clear ones and fill
 * dark ones flat. Update judges every block through Judge, and Find joins equal neighbours in a
 * row into one piece. Find reads only the stored kinds, so Update has to follow each change of the
 * mask.
 */
using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The map in blocks of cells: which of them are all clear, all dark, or neither.</summary>
internal sealed class FogBlocks(int cols, int rows)
{
    private const int Size = 16;

    /// <summary>
    /// Rounded up, so 100 cells make 7 blocks, the last with 4 cells.
    /// </summary>
    private readonly Kind[,] kinds = new Kind[(cols + Size - 1) / Size, (rows + Size - 1) / Size];

    private enum Kind : byte
    {
        Clear,
        Fading,
        Dark,
    }

    public void Update(byte[] mask)
    {
        for (var x = 0; x < kinds.GetLength(0); x++)
        {
            for (var y = 0; y < kinds.GetLength(1); y++)
            {
                kinds[x, y] = Judge(mask, x * Size, y * Size);
            }
        }
    }

    /// <summary>What is to be darkened within a place, y downwards, in as few pieces as rows of blocks allow.</summary>
    public IEnumerable<(Rect Place, bool IsDark)> Find(Rect sight)
    {
        const double BlockSize = Size * GameScene.CellSize;
        var (first, end) = Range(sight.Left, sight.Right, kinds.GetLength(0));
        // Blocks count upwards while the sight's y runs downwards, so its negated bottom is the
        // lower bound.
        var (bottom, top) = Range(-sight.Bottom, -sight.Top, kinds.GetLength(1));
        for (var y = bottom; y < top; y++)
        {
            for (int from = first, to; from < end; from = to)
            {
                var kind = kinds[from, y];
                // Ends at the first block of another kind, where the next run begins.
                for (to = from + 1; to < end && kinds[to, y] == kind; to++)
                {
                }

                if (kind != Kind.Clear)
                {
                    var place = new Rect(from * BlockSize, -(y + 1) * BlockSize, (to - from) * BlockSize, BlockSize);
                    yield return (place.Intersect(new Rect(0, -rows * GameScene.CellSize, cols * GameScene.CellSize, rows * GameScene.CellSize)), kind == Kind.Dark);
                }
            }
        }

        // Clamping gives an empty range when the sight lies wholly beside the map.
        static (int Begin, int End) Range(double from, double to, int count) =>
            (Math.Clamp((int)Math.Floor(from / BlockSize), 0, count), Math.Clamp((int)Math.Ceiling(to / BlockSize), 0, count));
    }

    // With the cells around it, into which the picture blends.
    private Kind Judge(byte[] mask, int col, int row)
    {
        // The right end is exclusive: for col 16 the columns 15 to 32 are looked at, one more on
        // each side than the block has.
        var (left, right) = (Math.Max(col - 1, 0), Math.Min(col + Size + 1, cols));
        var sight = mask[row * cols + col];
        for (var y = Math.Max(row - 1, 0); y < Math.Min(row + Size + 1, rows); y++)
        {
            // A single differing cell is enough, even one just outside the block.
            if (mask.AsSpan(y * cols + left, right - left).ContainsAnyExcept(sight))
            {
                return Kind.Fading;
            }
        }

        return sight switch
        {
            byte.MaxValue => Kind.Clear,
            0 => Kind.Dark,
            _ => Kind.Fading,
        };
    }
}
