using Cangming.Game.Display;
using Cangming.Game.Tilemap;

namespace Cangming.Game.Tests.Display;

public class TilemapTests
{
    private readonly List<TilemapCell> way = [];

    [Fact]
    public void A_way_is_found_exactly_where_a_flood_gets_through()
    {
        var random = new Random(5);
        var found = 0;
        for (var i = 0; i < 2000; i++)
        {
            var (cols, rows, share) = (random.Next(1, 25), random.Next(2, 25), random.NextDouble() * 0.7);
            var map = Map(cols, rows, (_, _) => random.NextDouble() < share ? '#' : random.Next(9) == 0 ? '~' : '.');
            var (start, end) = (new TilemapCell(random.Next(cols), 0), new TilemapCell(random.Next(cols), random.Next(1, rows)));
            var steps = Flood(map, start);

            Assert.Equal(steps.ContainsKey(end), map.FindPath(start, end, way));
            if (steps.TryGetValue(end, out var fewest))
            {
                found++;
                Assert.Equal(end, way[0]);

                // The estimate counts a diagonal as two steps, so the way need not be the shortest.
                Assert.InRange(Walk(map, start), fewest, 2 * fewest);
            }
            else
            {
                Assert.Empty(way);
            }
        }

        Assert.InRange(found, 500, 1500);
    }

    [Theory]
    [InlineData("########/#......#/########", 6, 1, 0, "6,1 2,1")]
    [InlineData("#####/###.#/###.#/#...#/#####", 3, 3, 0, "3,3 3,2 2,1")]
    [InlineData("###/###/###", 1, 1, 0, "1,1")]
    [InlineData("..#./..#./..#.", 3, 0, 0, "")]
    [InlineData("..../..../....", 2, 1, 1, "2,1")]
    [InlineData("..../..../....", 3, 1, 1, "")]
    [InlineData("..../..../....", 4, 0, 0, "")]
    public void Way_points_run_from_the_end_over_the_turns(string picture, int col, int row, int limit, string points)
    {
        Assert.Equal(points != "", Map(picture).FindPath(new(1, 1), new(col, row), way, limit));
        Assert.Equal(points, string.Join(' ', way.Select(it => $"{it.col},{it.row}")));
    }

    [Fact]
    public void What_is_too_large_for_the_finder_is_not_called_found()
    {
        var zigzag = Map(2100, 2, (col, row) => col % 2 == row ? '.' : '#');
        Assert.True(zigzag.FindPath(default, new(2000, 0), way));
        Assert.False(zigzag.FindPath(default, new(2098, 0), way));
        Assert.Empty(way);
        Assert.False(Map(1001, 1000, (_, _) => '.').FindPath(new(1000, 999), new(998, 999), way));
    }

    [Fact]
    public void Searches_go_on_when_their_versions_start_again()
    {
        var map = Map(40, 1, (_, _) => '.');
        for (var i = 0; i < 3; i++)
        {
            // The same version as one round before, whose closed cells must not count.
            Assert.True(map.FindPath(default, new(39, 0), way));
            for (var skipped = 1; skipped < 60000; skipped++)
            {
                TilemapPathFinder.Instance.UpgradeDataVersion();
            }
        }
    }

    [Theory]
    [InlineData(CDirection.Right, -1, 3, 3)]
    [InlineData(CDirection.Right, 3, 3, 3)]
    [InlineData(CDirection.Right, 2, 2, 2)]
    [InlineData(CDirection.Right, 0.5f, 0.5f, 0)]
    [InlineData(CDirection.Left, -1, 1, -1)]
    [InlineData(CDirection.None, -1, 0, 0)]
    public void A_ray_ends_at_a_wall_or_its_limit(CDirection direction, float limit, float distance, int col)
    {
        Assert.Equal(distance, Map("...#").Raycast(default, direction, limit, out var hit), 4);
        Assert.Equal(new TilemapCell(col, 0), hit);
    }

    [Theory]
    [InlineData(".../.../...", CDirection.UpRight, -1, CDirection.UpLeft, CDirection.UpRight)]
    [InlineData("..#/.../...", CDirection.UpLeft, 1, CDirection.UpLeft, CDirection.Right)]
    [InlineData("###/..#/...", CDirection.Left, 1, CDirection.Left, CDirection.None)]
    [InlineData("###/#.#/...", CDirection.None, 0, CDirection.None, CDirection.None)]
    public void A_blocked_step_turns_to_the_nearest_free_side(string picture, CDirection either, int side, CDirection cw, CDirection ccw)
    {
        var (map, cell) = (Map(picture), new TilemapCell(1, 1));
        Assert.Equal((either, side), (map.AdjustMoveDirection(cell, CDirection.Up, out var adParam), adParam));
        Assert.Equal((cw, ccw), (map.AdjustMoveDirectionCW(cell, CDirection.Up), map.AdjustMoveDirectionCCW(cell, CDirection.Up)));
    }

    [Fact]
    public void The_nearest_free_cell_is_looked_for_ring_by_ring()
    {
        var map = Map(5, 5, (col, row) => (col, row) == (2, 2) ? '#' : '.');
        Assert.False(map.SamplePosition(new(2, 2), out _, 1));
        List<string> order = [];
        while (map.SamplePosition(new(2, 2), out var cell, 3))
        {
            order.Add($"{cell.col}{cell.row}");
            map.blockData[cell.col + 5 * cell.row] = GameTilemap.Blocked;
        }

        Assert.Equal("23 21 33 31 11 13 32 12 24 20 34 30 10 14 44 40 00 04 43 03 41 01 42 02", string.Join(' ', order));
    }

    [Fact]
    public void Points_and_lines_meet_the_cells_they_lie_in()
    {
        var map = Map(50, 50, (col, row) => (col, row) == (20, 20) ? '#' : '.');
        Assert.Equal([1, 0, 0, 1], new[] { -0.1f, 0.1f, 49.9f, 50.1f }.Select(x => (int)map.GetBlockValue(x, 0.5f)));
        Assert.All(Enumerable.Range(0, 50), col => Assert.False(map.IsStraightThrough(new(col, 3), new(20, 20))));
        Assert.False(map.IsStraightThrough(new(10, 10), new(30, 30)));
        Assert.True(map.IsStraightThrough(new(20, 20), new(30, 30)));
        Assert.Equal([false, true, true, false, false], new[] { -1, 0, 1, 2, 3 }.Select(i => map.IsGridInLine(default, new(4, 2), new(2 * i, i))));
        Assert.False(map.IsGridInLine(default, new(4, 2), new(2, 2)));
    }

    /// <summary>The top row first, with cells one unit wide.</summary>
    private static GameTilemapOrthogonal Map(string picture)
    {
        var rows = picture.Split('/');
        return Map(rows[0].Length, rows.Length, (col, row) => rows[^(row + 1)][col]);
    }

    private static GameTilemapOrthogonal Map(int cols, int rows, Func<int, int, char> cell)
    {
        byte[] cells = [.. Enumerable.Range(0, cols * rows).Select(i => (byte)".#~".IndexOf(cell(i % cols, i / cols)))];
        var map = new GameTilemapOrthogonal { colsCount = cols, rowsCount = rows, tileWidth = 100, blockData = cells };
        map.Init();
        return map;
    }

    private static bool IsFree(GameTilemap map, TilemapCell cell) =>
        cell.col >= 0 && cell.col < map.colsCount && cell.row >= 0 && cell.row < map.rowsCount && map.blockData[cell.col + cell.row * map.colsCount] != 1;

    /// <summary>The fewest steps to every cell that can be reached.</summary>
    private static Dictionary<TilemapCell, int> Flood(GameTilemap map, TilemapCell start)
    {
        var steps = new Dictionary<TilemapCell, int>();
        var open = new Queue<(TilemapCell Cell, int Steps)>([(start, 0)]);
        while (open.TryDequeue(out var next))
        {
            if (IsFree(map, next.Cell) && steps.TryAdd(next.Cell, next.Steps))
            {
                for (var i = 0; i < 9; i++)
                {
                    open.Enqueue((next.Cell + new TilemapCell(i % 3 - 1, i / 3 - 1), next.Steps + 1));
                }
            }
        }

        return steps;
    }

    /// <summary>Goes from point to point in straight lines, over free cells only, and counts the steps.</summary>
    private int Walk(GameTilemap map, TilemapCell at)
    {
        var steps = 0;
        foreach (var point in Enumerable.Reverse(way))
        {
            var direction = map.GetGridToGridDirection(at, point);
            Assert.NotEqual(CDirection.None, direction);
            for (; at != point; steps++)
            {
                at = map.GetNeighboringGridCoord(at, direction);
                Assert.True(IsFree(map, at));
            }
        }

        return steps;
    }
}
