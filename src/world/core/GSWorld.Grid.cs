namespace Cangming.World;

/// <summary>The cells of the sea: which island covers them, and where there is room.</summary>
partial class GSWorld
{
    public void UpdateGridData(GSIsland island)
    {
        for (var c = Math.Max(island.col_min, 0); c < Math.Min(island.col_max, cols - 1); c++)
        {
            for (var r = Math.Max(island.row_min, 0); r < Math.Min(island.row_max, rows - 1); r++)
            {
                gridData[c, r] = island.id;
            }
        }
    }

    /// <summary>Whether every cell of the block, both ends included, is open sea inside the grid.</summary>
    public bool IsHadSpace(int start_col, int start_row, int end_col, int end_row)
    {
        if (end_col >= cols || end_row >= rows)
        {
            return false;
        }

        for (var c = start_col; c <= end_col; c++)
        {
            for (var r = start_row; r <= end_row; r++)
            {
                if (gridData[c, r] != 0)
                {
                    return false;
                }
            }
        }

        return true;
    }

    /// <summary>Draws a free place; the tested block is one cell wider and taller, so that neighbours keep a gap.</summary>
    public bool RandomSpace(int c_min, int c_max, int r_min, int r_max, int spaceW, int spaceH,
        out int x, out int z, int maxTryTimes)
    {
        for (var i = 0; i < maxTryTimes; i++)
        {
            x = c_min + space_roll.Next(c_max - c_min);
            z = r_min + space_roll.Next(r_max - r_min);
            if (IsHadSpace(x, z, x + spaceW, z + spaceH))
            {
                return true;
            }
        }

        x = z = 0;
        return false;
    }

    /// <summary>Every island with a cell in the band around the rectangle, each once, in the order met.</summary>
    public void GetAroundIslands(int col_min, int col_max, int row_min, int row_max, int range, List<GSIsland> ret)
    {
        ret.Clear();
        for (var c = Math.Max(col_min - range, 0); c < Math.Min(col_max + range, cols - 1); c++)
        {
            for (var j = 0; j < range; j++)
            {
                AddIslandAt(c, row_max + j, ret);
                AddIslandAt(c, row_min - j, ret);
            }
        }

        for (var r = row_min; r < row_max; r++)
        {
            for (var j = 0; j < range; j++)
            {
                AddIslandAt(col_max + j, r, ret);
                AddIslandAt(col_min - j, r, ret);
            }
        }
    }

    /// <summary>
    /// The islands with a cell in the rectangle widened by the margin, once for each such cell. The bounds at the
    /// far ends are exclusive, and the last column and row are never looked at.
    /// </summary>
    public IEnumerable<GSIsland> IslandCellsAround(int col_min, int col_max, int row_min, int row_max, int margin)
    {
        var colEnd = Math.Min(col_max + margin, cols - 1);
        var rowEnd = Math.Min(row_max + margin, rows - 1);
        for (var c = Math.Max(col_min - margin, 0); c < colEnd; c++)
        {
            for (var r = Math.Max(row_min - margin, 0); r < rowEnd; r++)
            {
                if (gridData[c, r] != 0 && GetIsland(gridData[c, r]) is { } island)
                {
                    yield return island;
                }
            }
        }
    }

    private void AddIslandAt(int c, int r, List<GSIsland> ret)
    {
        if (c < 0 || c >= cols || r < 0 || r >= rows)
        {
            return;
        }

        if (GetIsland(gridData[c, r]) is { } island && !ret.Contains(island))
        {
            ret.Add(island);
        }
    }
}
