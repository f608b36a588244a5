using Avalonia;
using Avalonia.Media.Imaging;

namespace Cangming.Game.Platform;

/// <summary>
/// Sprites as large as a view shows them, pixel for pixel. Without a graphics card, copying such a picture costs a tenth
/// of scaling it anew in every frame.
/// </summary>
public sealed class FittedPictures(Action redraw)
{
    /// <summary>Seconds that a zoom must last to be worth its copies.</summary>
    private const double RestTime = 0.25;
    private const long MostPixels = 16_000_000;

    private readonly Dictionary<(Sprite, PixelSize), RenderTargetBitmap> copies = [];
    private long pixels;
    private double density;
    private double? restEnd;

    /// <summary>Takes note of how many pixels a unit covers now; false while that changes.</summary>
    public bool IsSteadyAt(double density)
    {
        if (this.density != density)
        {
            this.density = density;
            Clear();
            if (restEnd is null)
            {
                FrameClock.Update += Wait;
            }

            restEnd = FrameClock.Now + RestTime;
        }

        return restEnd is null;
    }

    /// <summary>None for a size that is not worth its memory.</summary>
    public Bitmap? Get(Sprite sprite, PixelSize size)
    {
        var area = (long)size.Width * size.Height;
        if (area is <= 0 or > MostPixels * 3 / 4)
        {
            return null;
        }

        if (!copies.TryGetValue((sprite, size), out var copy))
        {
            // What is still in sight comes back by itself.
            if (pixels + area > MostPixels)
            {
                Clear();
            }

            pixels += area;
            copies.Add((sprite, size), copy = new RenderTargetBitmap(size));
            using var context = copy.CreateDrawingContext();
            sprite.Draw(context, new Rect(size.ToSize(1)));
        }

        return copy;
    }

    public void Clear()
    {
        foreach (var copy in copies.Values)
        {
            copy.Dispose();
        }

        copies.Clear();
        pixels = 0;
    }

    private void Wait()
    {
        if (FrameClock.Now >= restEnd)
        {
            restEnd = null;
            FrameClock.Update -= Wait;
            redraw();
        }
    }
}
