using SkiaSharp;

namespace Cangming.Packer;

/// <summary>Finds places for pictures on a sheet: the tallest first, side by side, one shelf below the other.</summary>
static class Shelves
{
    /// <summary>Smaller copies of a sheet, down to an eighth, must not mix neighbours.</summary>
    private const int Step = 8;

    /// <summary>The upper left corner of each picture, and the size of the sheet.</summary>
    public static (SKPointI[] Places, SKSizeI Sheet) Arrange(IReadOnlyList<SKSizeI> sizes)
    {
        if (sizes.Count == 1)
        {
            return ([default], sizes[0]);
        }

        var area = sizes.Sum(size => (double)Round(size.Width) * Round(size.Height));
        var width = Round((int)Math.Max(Math.Sqrt(area), sizes.Max(size => size.Width)));
        var places = new SKPointI[sizes.Count];
        var (x, y, shelf) = (0, 0, 0);
        foreach (var i in Enumerable.Range(0, sizes.Count).OrderByDescending(i => sizes[i].Height).ThenByDescending(i => sizes[i].Width))
        {
            if (x + Round(sizes[i].Width) > width)
            {
                (x, y, shelf) = (0, y + shelf, 0);
            }

            places[i] = new SKPointI(x, y);
            x += Round(sizes[i].Width);
            shelf = Math.Max(shelf, Round(sizes[i].Height));
        }

        return (places, new SKSizeI(width, y + shelf));
    }

    /// <summary>With at least one empty line between neighbours.</summary>
    private static int Round(int length) => (length + Step) / Step * Step;
}
