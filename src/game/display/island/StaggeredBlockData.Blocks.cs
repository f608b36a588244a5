using Avalonia;

namespace Cangming.Game.Display;

/// <summary>Where one can build. What lies outside the grid is blocked.</summary>
partial class StaggeredBlockData
{
    /// <summary>Where buildings of the island on the screen stand; islands of one layout share the grid.</summary>
    private readonly bool[] dynamicBlockData;

    /// <summary>Whether nobody can ever build there.</summary>
    public bool GetBlockValueByGridIndex(int index) => index < 0 || !grid[grid.CellOf(index)];

    /// <summary>Whether a building stands there.</summary>
    public bool GetDynamicBlockValue(int index) => index < 0 || index >= dynamicBlockData.Length || dynamicBlockData[index];

    /// <summary>Blocked, or taken by a building.</summary>
    public bool TestBlock(GridCell cell) =>
        !grid[cell] || GetDynamicBlockValue(grid.IndexOf(cell));

    /// <summary>1 for a free cell, else 0.</summary>
    public sbyte GetBlockValue(GridCell cell) => (sbyte)(TestBlock(cell) ? 0 : 1);

    public bool IsAreaExistBlock(Point pCenter, int w, int h) => GetLeftBottomGrid(pCenter, w, h).Footprint(w, h).Any(TestBlock);

    /// <summary>The free place for a building that lies nearest to a point; the point itself when there is none.</summary>
    public Point FindFreePlace(Point near, int w, int h) => Enumerable.Range(0, dynamicBlockData.Length)
        .Where(index => !GetBlockValueByGridIndex(index) && !GetDynamicBlockValue(index))
        .Select(index => GetGridCenterPositionByGridIndex(index).ToPoint(1) + ToCentre(w, h))
        .OrderBy(place => Point.Distance(place, near))
        .FirstOrDefault(place => !IsAreaExistBlock(place, w, h), near);

    public void SetDynamicBlockValue(Point pCenter, int w, int h)
    {
        foreach (var cell in GetLeftBottomGrid(pCenter, w, h).Footprint(w, h).Where(grid.Contains))
        {
            dynamicBlockData[grid.IndexOf(cell)] = true;
        }
    }

    public void ClearDynamicBlockData() => Array.Clear(dynamicBlockData);
}
