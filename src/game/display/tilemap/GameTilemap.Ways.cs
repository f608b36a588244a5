using Cangming.Game.Display;

namespace Cangming.Game.Tilemap;

/// <summary>Getting past what is blocked.</summary>
partial class GameTilemap
{
    private TilemapPathFinder? pathFinder;

    /// <summary>
    /// The way points run backwards: the end, the cells where the way turns, and the first after the start.
    /// A limit of 0 leaves it to the settings how many cells are tried.
    /// </summary>
    public bool FindPath(TilemapCell startGrid, TilemapCell endGrid, List<TilemapCell> wayPoints, int maxFindPathTimes = 0)
    {
        wayPoints.Clear();
        if (startGrid == endGrid)
        {
            wayPoints.Add(endGrid);
            return true;
        }

        if (IsBlocked(startGrid) || IsBlocked(endGrid))
        {
            return false;
        }

        pathFinder ??= TilemapPathFinder.Instance;
        pathFinder.UpgradeDataVersion();
        return pathFinder.CalculatePath(IndexOf(startGrid), IndexOf(endGrid), this, wayPoints, maxFindPathTimes);
    }

    /// <summary>How far it is to the first blocked cell, or to the limit if that is not negative and comes first.</summary>
    public float Raycast(TilemapCell cell, CDirection dir, float maxDistance, out TilemapCell hit)
    {
        hit = cell;
        if (dir == CDirection.None || IsBlocked(cell))
        {
            return 0;
        }

        var weight = GetDirectionWeight(dir);
        for (var total = weight; maxDistance < 0 || total <= maxDistance; total += weight)
        {
            hit = GetNeighboringGridCoord(hit, dir);
            if (IsBlocked(hit))
            {
                return total;
            }
        }

        return maxDistance;
    }

    /// <summary>The nearest other direction that is free; <paramref name="adParam"/> tells to which side it lies, 0 when there is none.</summary>
    public CDirection AdjustMoveDirection(TilemapCell cell, CDirection dir, out int adParam) => TurnAside(cell, dir, out adParam, -1, 1);

    public CDirection AdjustMoveDirectionCW(TilemapCell cell, CDirection dir) => TurnAside(cell, dir, out _, 1);

    public CDirection AdjustMoveDirectionCCW(TilemapCell cell, CDirection dir) => TurnAside(cell, dir, out _, -1);

    /// <summary>The cell itself if it is free, else a free one from the nearest ring around it that lies below the distance.</summary>
    public bool SamplePosition(TilemapCell cell, out TilemapCell hitGrid, int distance)
    {
        foreach (var step in Enumerable.Range(1, Math.Max(distance, 1) - 1).SelectMany(Ring).Prepend(default))
        {
            hitGrid = cell + step;
            if (!IsBlocked(hitGrid))
            {
                return true;
            }
        }

        hitGrid = default;
        return false;
    }

    /// <summary>Top and bottom from their middle outwards, then the sides from the corners inwards.</summary>
    private static IEnumerable<TilemapCell> Ring(int r) =>
    [
        .. Enumerable.Range(0, r + 1).SelectMany(j => new TilemapCell[] { new(j, r), new(j, -r), new(-j, -r), new(-j, r) }).Distinct(),
        .. Enumerable.Range(0, r).Reverse().SelectMany(y => new TilemapCell[] { new(r, y), new(-r, y), new(r, -y), new(-r, -y) }).Distinct(),
    ];

    private CDirection TurnAside(TilemapCell cell, CDirection dir, out int side, params ReadOnlySpan<int> sides)
    {
        for (var i = 1; i < GAMECFG.Instance.maxAdjustDirectionMoveBlock; i++)
        {
            foreach (var sign in sides)
            {
                var turned = (CDirection)(((int)dir + sign * i) & 7);
                if (!IsBlocked(GetNeighboringGridCoord(cell, turned)))
                {
                    side = sign;
                    return turned;
                }
            }
        }

        side = 0;
        return CDirection.None;
    }
}
