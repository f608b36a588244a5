using Avalonia;
using Cangming.Config;
using Cangming.Game.Display;

namespace Cangming.Game.Tests.Display;

public class StaggeredBlockDataTests
{
    /// <summary>Six columns and twelve rows, all free but (2, 5).</summary>
    private static StaggeredBlockData Island()
    {
        var bits = Enumerable.Repeat((byte)0xFF, 9).ToArray();
        bits[(2 + 5 * 6) / 8] &= unchecked((byte)~(1 << (2 + 5 * 6) % 8));
        return StaggeredBlockData.CreateTilemap([6, 0, 12, 0, 64, 32, .. bits, 0])!;
    }

    [Fact]
    public void Every_point_lies_in_the_cell_whose_centre_is_nearest()
    {
        var island = Island();
        for (var col = 0; col < 6; col++)
        {
            for (var row = 1; row < 12; row++)
            {
                var centre = island.GetGridCenterPosition(new GridCell(col, row)).ToPoint(1);
                foreach (var way in new Point[] { new(0, 0), new(30, 0), new(-30, 0), new(0, 14), new(0, -14), new(15, 7), new(-15, -7) })
                {
                    Assert.Equal(new GridCell(col, row), island.LocateGrid(centre + way));
                }
            }
        }
    }

    [Fact]
    public void The_border_of_a_blocked_cell_belongs_to_it()
    {
        var island = Island();
        var blocked = island.GetGridCenterPosition(new GridCell(2, 5)).ToPoint(1);

        Assert.All<Point>([new(16, 8), new(-16, 8), new(16, -8), new(-16, -8)], way => Assert.Equal(new GridCell(2, 5), island.LocateGrid(blocked + way)));
    }

    [Theory]
    [InlineData(3, 4, CDirection.UpLeft, 3, 5)]
    [InlineData(3, 5, CDirection.UpLeft, 2, 6)]
    [InlineData(3, 5, CDirection.Down, 3, 3)]
    [InlineData(3, 4, CDirection.DownRight, 4, 3)]
    [InlineData(3, 5, CDirection.DownRight, 3, 4)]
    [InlineData(3, 5, CDirection.Left, 2, 5)]
    [InlineData(3, 5, CDirection.None, 3, 5)]
    public void Cells_know_their_neighbours(int col, int row, CDirection direction, int toCol, int toRow) =>
        Assert.Equal(new GridCell(toCol, toRow), Island().LocateNeighboringGrid(new GridCell(col, row), direction));

    [Fact]
    public void A_building_snaps_to_cells_and_takes_them()
    {
        var island = Island();
        var place = island.GetGridCenterPosition(new Point(201, 103), 2, 1);
        var cells = island.GetLeftBottomGrid(place, 2, 1).Footprint(2, 1).ToList();

        Assert.Equal(place, island.GetGridCenterPosition(place + new Point(5, 3), 2, 1));
        Assert.Equal(cells[0].Step(1, 0), cells[1]);
        Assert.False(island.IsAreaExistBlock(place, 2, 1));
        island.SetDynamicBlockValue(place, 2, 1);
        Assert.All(cells, cell => Assert.True(island.TestBlock(cell)));
        island.ClearDynamicBlockData();
        Assert.False(island.IsAreaExistBlock(place, 2, 1));
    }

    [Theory]
    [InlineData(64, 16)]
    [InlineData(384, 96)]
    [InlineData(200, 192)]
    public void Nothing_hangs_over_the_edge(double x, double y) => Assert.True(Island().IsAreaExistBlock(new Point(x, y), 3, 3));

    [Theory]
    [InlineData(0, 5, -1, 6)]
    [InlineData(5, 4, 6, 5)]
    public void A_building_over_the_side_takes_no_cell_of_another_row(int col, int row, int outerCol, int outerRow)
    {
        var island = Island();
        var (bottom, all) = (new GridCell(col, row), Enumerable.Range(0, 6 * 12).ToList());
        var place = island.GetGridCenterPosition(bottom).ToPoint(1) + new Point(0, 16);

        Assert.True(island.TestBlock(new GridCell(outerCol, outerRow)));
        Assert.True(island.IsAreaExistBlock(place, 2, 2));
        island.SetDynamicBlockValue(place, 2, 2);
        Assert.Equal(
            bottom.Footprint(2, 2).Where(it => it != new GridCell(outerCol, outerRow)).Select(it => it.col + 6 * it.row).Order(),
            all.Where(island.GetDynamicBlockValue));
    }

    [Theory]
    [InlineData(64, 31)]
    [InlineData(63, 33)]
    [InlineData(101, 21)]
    public void Cells_of_odd_sizes_span_areas_too(int width, int height)
    {
        var island = new StaggeredBlockData(40, 80, width, height);
        var bottom = new GridCell(20, 40);
        Assert.Equal(40 * height, island.mapHeight);
        foreach (var (right, left) in from right in Enumerable.Range(-15, 31) from left in Enumerable.Range(-15, 31) select (right, left))
        {
            var top = island.LocateGrid(island.GetGridCenterPosition(bottom.Step(right, left)).ToPoint(1));

            Assert.Equal((Math.Abs(right), Math.Abs(left)), island.GetQuadSize(bottom, top));
            Assert.Equal((Math.Abs(right) + 1) * (Math.Abs(left) + 1), bottom.AreaTo(top).Distinct().Count());
        }
    }

    [Fact]
    public void An_area_reaches_from_corner_to_corner()
    {
        var (bottom, top) = (new GridCell(2, 2), new GridCell(2, 2).Step(2, 1));
        var (right, left) = (bottom.Step(2, 0), bottom.Step(0, 1));

        Assert.Equal([bottom, left, top, right, top.Step(-1, 0), right.Step(-1, 0)], bottom.AreaTo(top));
        Assert.Equal((2, 1), Island().GetQuadSize(bottom, top));
        Assert.Equal([bottom], bottom.AreaTo(bottom));
        Assert.Equal(6, right.AreaTo(left).Distinct().Count());
    }

    [Theory]
    [InlineData(new byte[] { 3, 0, 3, 0, 64, 32, 0xFF, 0xFF, 0 }, true)]
    [InlineData(new byte[] { 3, 0, 3, 0, 64, 32, 0xFF, 0xFF, 1, 0xFF, 0x01 }, true)]
    [InlineData(new byte[] { 3, 0, 3, 0, 64, 32, 0xFF, 0xFF }, false)]
    [InlineData(new byte[] { 3, 0, 3, 0, 64, 32, 0xFF, 0xFF, 1, 0xFF }, false)]
    [InlineData(new byte[] { 0, 0, 3, 0, 64, 32, 0 }, false)]
    [InlineData(new byte[] { 3, 0 }, false)]
    public void A_damaged_layout_is_refused(byte[] file, bool isSound) => Assert.Equal(isSound, StaggeredBlockData.CreateTilemap(file) is not null);
}
