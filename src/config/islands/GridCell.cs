namespace Cangming.Config;

/// <summary>
/// A diamond of an island's ground. Odd rows lie half a cell to the left of even ones, so neighbours are easier found
/// by counting along the two diagonals, <see cref="UpRight"/> and <see cref="UpLeft"/>.
/// </summary>
public readonly record struct GridCell(int col, int row)
{
    private bool IsInEvenRow => (row & 1) == 0;

    private int HalfCols => 2 * col + (IsInEvenRow ? 2 : 1);

    public int UpRight => (row + HalfCols) / 2;

    public int UpLeft => (row - HalfCols) / 2;

    public static GridCell At(int upRight, int upLeft)
    {
        var (row, halfCols) = (upRight + upLeft, upRight - upLeft);
        return new GridCell((halfCols >> 1) - ((row & 1) == 0 ? 1 : 0), row);
    }

    public GridCell Step(int upRight, int upLeft) => At(UpRight + upRight, UpLeft + upLeft);

    /// <summary>The cells of a building on this bottom cell: its width goes up to the right, its height up to the left.</summary>
    public IEnumerable<GridCell> Footprint(int width, int height)
    {
        for (var right = 0; right < width; right++)
        {
            for (var left = 0; left < height; left++)
            {
                yield return Step(right, left);
            }
        }
    }

    /// <summary>
    /// The cells between this corner and the opposite one: first those along the left diagonal up to the row of the
    /// other, then line after line from the other back.
    /// </summary>
    public IEnumerable<GridCell> AreaTo(GridCell top)
    {
        var (steps, lines) = (top.UpLeft - UpLeft, UpRight - top.UpRight);
        for (var i = 0; i <= Math.Abs(steps); i++)
        {
            yield return Step(0, i * Math.Sign(steps));
        }

        for (var line = 0; line < Math.Abs(lines); line++)
        {
            for (var i = 0; i <= Math.Abs(steps); i++)
            {
                yield return top.Step(line * Math.Sign(lines), -i * Math.Sign(steps));
            }
        }
    }
}
