/*
 * Turns positions into square cells and back, and tells which cells are neighbours, lie in a line
 * or block a straight way. InitMap builds the sizes and weights from tileSize, so Init has to set
 * that first. The step table follows the values of CDirection, so one index serves for steps,
 * directions and weights. Cells beyond the edge are not turned away here; the base class reads
 * them as blocked.
 */
using System.Numerics;
using Cangming.Game.Display;

namespace Cangming.Game.Tilemap;

/// <summary>A tile map of square cells.</summary>
public sealed class GameTilemapOrthogonal : GameTilemap
{
    /// <summary>One step in each <see cref="CDirection"/>.</summary>
    private static readonly TilemapCell[] beighboring_range = [new(0, 1), new(-1, 1), new(-1, 0), new(-1, -1), new(0, -1), new(1, -1), new(1, 0), new(1, 1)];

    public float diagonalWeight { get; private set; }

    public float horizontalWeight { get; private set; }

    public float verticalWeight { get; private set; }

    public override void InitMap()
    {
        horizontalWeight = verticalWeight = tileSize;
        diagonalWeight = MathF.Sqrt(2 * tileSize * tileSize);
        (mapWidth, mapHeight) = (tileSize * colsCount, tileSize * rowsCount);
        directionWeight = [.. beighboring_range.Select(step => step.col == 0 ? verticalWeight : step.row == 0 ? horizontalWeight : diagonalWeight)];
    }

    public override Vector3 GetGridCenterPositionByGridCoord(int col, int row) => new(tileSize_half + tileSize * col, 0, tileSize_half + tileSize * row);

    /// <summary>
    /// Floor, unlike a plain cast, puts -0.1 into cell -1, which is blocked, and not into cell 0.
    /// </summary>
    public override TilemapCell GetGridCoord(float px, float pz) => new((int)MathF.Floor(px * tileSize_reciprocal), (int)MathF.Floor(pz * tileSize_reciprocal));

    public override TilemapCell GetNeighboringGridCoord(TilemapCell cell, CDirection d) => d == CDirection.None ? cell : cell + beighboring_range[(int)d];

    /// <summary>
    /// The same cell or one further off gives index -1, so CDirection.None has to be -1.
    /// </summary>
    public override CDirection GetNeighboringGridDirection(TilemapCell g1, TilemapCell g2) => (CDirection)Array.IndexOf(beighboring_range, g2 - g1);

    public override CDirection GetGridToGridDirection(TilemapCell sg, TilemapCell eg)
    {
        var (x, y) = eg - sg;
        // A way of (4, -4) shrinks to the step (1, -1), index 5; (3, 1) gives None.
        return x == 0 || y == 0 || Math.Abs(x) == Math.Abs(y) ? GetNeighboringGridDirection(default, new(Math.Sign(x), Math.Sign(y))) : CDirection.None;
    }

    public override float ValuationDistance(int index1, int index2)
    {
        var (x, y) = GetGridCoordByGridIndex(index2) - GetGridCoordByGridIndex(index1);
        return verticalWeight * Math.Abs(y) + horizontalWeight * Math.Abs(x);
    }

    public override bool Raycast(Vector3 position, Vector3 direction, float distance, out TilemapGridHitInfo hit) =>
        throw new NotImplementedException("A square map casts rays from cell to cell only.");

    public override bool IsGridInLine(TilemapCell s, TilemapCell e, TilemapCell p)
    {
        var (behind, ahead) = (p - s, e - p);
        // The products keep p between the ends, the last test keeps it on the slope: from (0, 0)
        // to (4, 2), (2, 1) passes and (3, 1) fails. The start itself passes.
        return p != e && ahead.col * behind.col >= 0 && ahead.row * behind.row >= 0 && ahead.row * behind.col == ahead.col * behind.row;
    }

    public override bool IsStraightThrough(TilemapCell s, TilemapCell e)
    {
        var (x, y) = e - s;
        // From (0, 0) to (2, 1) the 3 samples fall on the start, which is skipped, on (1, 0) and
        // on the end. If s equals e there are none, so nothing is divided by 0 and the way counts
        // as free.
        var steps = Math.Abs(x) + Math.Abs(y);
        for (var i = 1; i <= steps; i++)
        {
            var cell = new TilemapCell((int)(s.col + (double)x * i / steps), (int)(s.row + (double)y * i / steps));
            if (cell != s && IsBlocked(cell))
            {
                return false;
            }
        }

        return true;
    }

    public override int GetGridOutline(TilemapGrid grid, Span<Vector3> results)
    {
        var (x, z, h) = (grid.center_x, grid.center_z, tileSize_half);
        ReadOnlySpan<Vector3> corners = [new(x - h, 0, z - h), new(x - h, 0, z + h), new(x + h, 0, z + h), new(x + h, 0, z - h)];
        // All or nothing: a span shorter than 4 stays untouched.
        return corners.TryCopyTo(results) ? corners.Length : 0;
    }
}
