/*
 * Builds striped sprites in memory, so that tests can tell from a pixel's colour which part of a
 * picture is shown.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using Cangming.Engine.Platform;

namespace Cangming.Game.Tests;

internal static class TestPictures
{
    /// <summary>A picture of equal columns in these colours.</summary>
    public static unsafe Sprite Columns(int width, int height, params Color[] colours)
    {
        var bitmap = new WriteableBitmap(new PixelSize(width, height), new Vector(96, 96), PixelFormat.Bgra8888, AlphaFormat.Premul);
        using (var frame = bitmap.Lock())
        {
            for (var i = 0; i < width * height; i++)
            {
                // Multiplying before dividing spreads the columns evenly: with width 6 and two
                // colours, x from 0 to 2 takes the first and 3 to 5 the second.
                var (x, y) = (i % width, i / width);
                ((uint*)(frame.Address + y * frame.RowBytes))[x] = colours[x * colours.Length / width].ToUInt32();
            }
        }

        return Sprite.Of("columns", new Texture(bitmap));
    }
}
