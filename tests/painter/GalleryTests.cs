using Cangming.Painter.Gallery;
using Cangming.Painter.Landscapes;
using SkiaSharp;

namespace Cangming.Painter.Tests;

public class GalleryTests
{
    /// <summary>Two subjects that paint the same file would overwrite each other, the last one at random.</summary>
    [Fact]
    public void Every_file_has_one_painter() =>
        Assert.Empty(Studio.Works.GroupBy(work => work.Name).Where(works => works.Count() > 1).Select(works => works.Key));

    [Fact]
    public void The_sea_repeats_without_a_seam()
    {
        using var file = new MemoryStream();
        new SeaTile().Works.Single().Write(file);
        using var sea = SKBitmap.Decode(file.ToArray());
        var last = sea.Width - 1;
        float Step(int x0, int y0, int x1, int y1) => MathF.Abs(sea.GetPixel(x0, y0).Green - sea.GetPixel(x1, y1).Green);
        float Across(int x0, int x1) => Enumerable.Range(0, sea.Height).Average(y => Step(x0, y, x1, y));
        float Down(int y0, int y1) => Enumerable.Range(0, sea.Width).Average(x => Step(x, y0, x, y1));

        // From edge to edge the colour changes no more than from any pixel to the next.
        var usual = Enumerable.Range(1, 64).Max(i => Math.Max(Across(i, i + 1), Down(i, i + 1)));
        Assert.InRange(Across(last, 0), 0, usual);
        Assert.InRange(Down(last, 0), 0, usual);
    }
}
