/*
 * Checks for 16 islands, numbered 0 to 15, that the building grid and the painted coast, both
 * derived from the same JSON file, agree.
 */
using Cangming.Config;
using Cangming.Painter.Gallery;
using Cangming.Painter.Landscapes;
using SkiaSharp;

namespace Cangming.Painter.Tests;

public class IslandTests
{
    public static TheoryData<int> Islands => [.. Enumerable.Range(0, 16)];

    /// <summary>Wherever the game lets the player build, the picture shows grass.</summary>
    [Theory, MemberData(nameof(Islands))]
    public void Every_free_cell_lies_on_grass(int island)
    {
        var file = Path.Combine(Folders.Content, "islands", $"{island}.json");
        var layout = Layout.Read(file);
        var coast = new Coast(layout);
        var grid = IslandPlan.Parse(File.ReadAllBytes(file))!.ToGrid();
        var free = 0;
        for (var row = 0; row < grid.Rows; row++)
        {
            for (var column = 0; column < grid.Columns; column++)
            {
                var cell = new GridCell(column, row);
                if (!grid[cell])
                {
                    continue;
                }

                var centre = grid.CentreOf(cell);
                // The grid's y runs opposite to the picture's, so it is flipped: at height 1000, a
                // centre at y 300 lies at 700.
                var (x, y) = (centre.X, layout.Height - centre.Y);
                // A cell is a diamond 64 wide and 32 high, tested at its four tips.
                SKPoint[] corners = [new(x - 32, y), new(x + 32, y), new(x, y - 16), new(x, y + 16)];
                free++;
                Assert.All(corners, corner => Assert.True(coast.Grass(corner.X, corner.Y) > 0, $"{corner} of cell {column}, {row}"));
            }
        }

        // Keeps the test from passing on a grid with hardly a free cell.
        Assert.True(free > 100);
    }
}
