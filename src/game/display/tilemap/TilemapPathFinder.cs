using Cangming.Game.Display;

namespace Cangming.Game.Tilemap;

/// <summary>A* for all tile maps. It clears nothing between searches: an entry counts only if it carries the search's version.</summary>
public sealed class TilemapPathFinder
{
    public const byte kNodeStateNone = 0;
    public const byte kNodeStateOpen = 1;
    public const byte kNodeStateClosed = 2;
    public const byte kNodeStateFinsh = 3;

    private const int LastVersion = 60000;
    private const int MostWayPoints = 2002;

    /// <summary>The most promising last.</summary>
    private readonly List<int> openList = new(256);
    private readonly byte[] nodesState;
    private readonly int[] nodesParent;
    private readonly float[] nodesGv;
    private readonly float[] nodesHv;
    private readonly ushort[] nodesDataVersion;
    private ushort dataVersion;

    private TilemapPathFinder()
    {
        var cells = GAMECFG.Instance.findPathMaxWidth * GAMECFG.Instance.findPathMaxHeight;
        (nodesState, nodesParent, nodesGv, nodesHv, nodesDataVersion) = (new byte[cells], new int[cells], new float[cells], new float[cells], new ushort[cells]);
    }

    public static TilemapPathFinder Instance => field ??= new();

    public int maxFindPathTimes { get; } = GAMECFG.Instance.findPathMaxTimes;

    /// <summary>Before every search.</summary>
    public void UpgradeDataVersion()
    {
        if (++dataVersion > LastVersion)
        {
            Array.Clear(nodesDataVersion);
            dataVersion = 1;
        }
    }

    public bool CalculatePath(int startNodeIdx, int endNodeIdx, GameTilemap nav, List<TilemapCell> wayPoints, int maxFindTimes)
    {
        if ((long)nav.colsCount * nav.rowsCount > nodesState.Length)
        {
            Log.Error($"TilemapPathFinder: a map of {nav.colsCount}x{nav.rowsCount} has more than {nodesState.Length} cells");
            return false;
        }

        openList.Clear();
        Write(startNodeIdx, kNodeStateOpen, 0, 0, 0);
        openList.Add(startNodeIdx);
        Write(endNodeIdx, kNodeStateNone, 0, 0, 0);
        for (var left = maxFindTimes > 0 ? maxFindTimes : maxFindPathTimes; left > 0 && openList.Count > 0; left--)
        {
            var node = openList[^1];
            openList.RemoveAt(openList.Count - 1);
            nodesState[node] = kNodeStateClosed;
            for (var direction = CDirection.Up; direction <= CDirection.UpRight; direction++)
            {
                TryNeighbour(node, direction, endNodeIdx, nav);
                if (nodesState[endNodeIdx] == kNodeStateFinsh)
                {
                    return FillWayPoints(startNodeIdx, endNodeIdx, nav, wayPoints);
                }
            }
        }

        return false;
    }

    /// <summary>Walks back along the last search. False, with no points, when the way has too many turns.</summary>
    public bool FillWayPoints(int startNodeIdx, int endNodeIdx, GameTilemap nav, List<TilemapCell> wayPoints)
    {
        wayPoints.Add(nav.GetGridCoordByGridIndex(endNodeIdx));
        var before = CDirection.None;
        for (var node = nodesParent[endNodeIdx]; node != startNodeIdx; node = nodesParent[node])
        {
            if (wayPoints.Count >= MostWayPoints)
            {
                Log.Error("BUG-TilemapPathFinder");
                wayPoints.Clear();
                return false;
            }

            var cell = nav.GetGridCoordByGridIndex(node);
            var direction = nav.GetNeighboringGridDirection(cell, wayPoints[^1]);
            if (direction == before && wayPoints.Count >= 2)
            {
                wayPoints[^1] = cell;
            }
            else
            {
                wayPoints.Add(cell);
            }

            before = direction;
        }

        return true;
    }

    private void TryNeighbour(int node, CDirection direction, int end, GameTilemap nav)
    {
        var next = nav.GetNeighboringGridIndex(node, direction);
        if (nav.GetBlockValueByGridIndex(next) == GameTilemap.Blocked)
        {
            return;
        }

        var cost = nodesGv[node] + nav.GetDirectionWeight(direction);
        if (next == end)
        {
            Write(next, kNodeStateFinsh, node, cost, 0);
        }
        else if (nodesState[next] == kNodeStateNone || nodesDataVersion[next] != dataVersion)
        {
            Write(next, kNodeStateOpen, node, cost, nav.ValuationDistance(next, end));
            AddToOpenList(next);
        }
        else if (nodesState[next] != kNodeStateClosed && nodesGv[next] > cost)
        {
            openList.Remove(next);
            (nodesParent[next], nodesGv[next]) = (node, cost);
            AddToOpenList(next);
        }
    }

    private void AddToOpenList(int node)
    {
        var (low, high, f) = (0, openList.Count - 1, nodesGv[node] + nodesHv[node]);
        while (low <= high)
        {
            var middle = (low + high) / 2;
            var other = nodesGv[openList[middle]] + nodesHv[openList[middle]];
            (low, high) = f == other ? (middle, -1) : f < other ? (middle + 1, high) : (low, middle - 1);
        }

        openList.Insert(low, node);
    }

    private void Write(int node, byte state, int parent, float g, float h) =>
        (nodesState[node], nodesParent[node], nodesGv[node], nodesHv[node], nodesDataVersion[node]) = (state, parent, g, h, dataVersion);
}
