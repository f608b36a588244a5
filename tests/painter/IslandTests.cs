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
        var layout = Layout.Read(Path.Combine(Folders.Content, "islands", $"{island}.json"));
        var coast = new Coast(layout);
        var land = layout.Land.Select(layout.OvalOf).ToList();
        var blocked = layout.Blocked.Select(place => layout.OvalOf(place.Area)).ToList();
        bool IsFree(SKPoint point) => land.Any(oval => oval.Depth(point.X, point.Y) >= 0) && blocked.All(oval => oval.Depth(point.X, point.Y) <= 0);

        var free = 0;
        for (var row = 8; row < layout.Rows - 8; row++)
        {
            for (var column = 4; column < layout.Columns - 4; column++)
            {
                var (x, y) = (column * 64 + (row % 2 == 0 ? 64 : 32), layout.Height - row * 16);
                SKPoint[] corners = [new(x - 32, y), new(x + 32, y), new(x, y - 16), new(x, y + 16)];
                if (!corners.All(IsFree))
                {
                    continue;
                }

                free++;
                Assert.All(corners, corner => Assert.True(coast.Grass(corner.X, corner.Y) > 0, $"{corner} of cell {column}, {row}"));
            }
        }

        Assert.True(free > 100);
    }
}
