using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Cangming.Engine.Platform;

/// <summary>
/// Sprites as large as a view shows them, in pieces that are made as they come into sight. Without a graphics card,
/// copying pixel for pixel costs a fraction of scaling a picture anew in every frame.
/// </summary>
public sealed class FittedPictures(Action redraw)
{
    /// <summary>Seconds that a zoom must last to be worth its copies.</summary>
    private const double RestTime = 0.25;
    private const int Side = 256;
    private const int PixelsInFrame = 4 * Side * Side;
    private const int MostPixels = 32_000_000;

    private static readonly RenderOptions pixelForPixel = Sprite.Seamless with { BitmapInterpolationMode = BitmapInterpolationMode.None };

    private readonly Dictionary<(Sprite Sprite, PixelSize Size, PixelRect Part), RenderTargetBitmap> pieces = [];
    private int pixels;
    private int allowance;
    private double density;
    private double? redrawTime;

    /// <summary>Starts a frame at so many pixels to a unit; false while that number changes.</summary>
    public bool BeginFrame(double density)
    {
        if (this.density != density || pixels > MostPixels)
        {
            this.density = density;
            Clear();
            RedrawAt(FrameClock.Now + RestTime);
        }

        allowance = PixelsInFrame;
        return redrawTime is null || redrawTime <= FrameClock.Now;
    }

    /// <summary>Draws a sprite on whole pixels; the slow way as long as pieces are missing.</summary>
    public void Draw(NodeCanvas canvas, Sprite sprite, Rect target)
    {
        var size = new PixelSize((int)Math.Round(target.Width * density), (int)Math.Round(target.Height * density));
        var place = new Rect(canvas.Snap(target.TopLeft), size.ToSize(density));
        var parts = Parts(size, canvas.Sight.Translate(-(Vector)place.TopLeft) * density).ToList();
        if (!parts.TrueForAll(part => TryMake(sprite, size, part)))
        {
            sprite.Draw(canvas.Context, place, density);
            RedrawAt(FrameClock.Now);
            return;
        }

        using var options = canvas.Context.PushRenderOptions(pixelForPixel);
        foreach (var part in parts)
        {
            canvas.Context.DrawImage(pieces[(sprite, size, part)], part.ToRect(density).Translate(place.TopLeft));
        }
    }

    public void Clear()
    {
        foreach (var piece in pieces.Values)
        {
            piece.Dispose();
        }

        pieces.Clear();
        pixels = 0;
    }

    private static IEnumerable<PixelRect> Parts(PixelSize size, Rect sight)
    {
        for (var y = Math.Max((int)sight.Top / Side, 0) * Side; y < Math.Min(size.Height, sight.Bottom); y += Side)
        {
            for (var x = Math.Max((int)sight.Left / Side, 0) * Side; x < Math.Min(size.Width, sight.Right); x += Side)
            {
                yield return new PixelRect(x, y, Math.Min(Side, size.Width - x), Math.Min(Side, size.Height - y));
            }
        }
    }

    private bool TryMake(Sprite sprite, PixelSize size, PixelRect part)
    {
        if (pieces.ContainsKey((sprite, size, part)))
        {
            return true;
        }

        if (allowance <= 0)
        {
            return false;
        }

        allowance -= part.Width * part.Height;
        pixels += part.Width * part.Height;
        var piece = pieces[(sprite, size, part)] = new RenderTargetBitmap(part.Size);
        using var context = piece.CreateDrawingContext();
        sprite.Draw(context, new Rect(-part.X, -part.Y, size.Width, size.Height));
        return true;
    }

    // Nobody may ask for a new picture while one is being drawn.
    private void RedrawAt(double time)
    {
        if (redrawTime is null)
        {
            FrameClock.Update += Wait;
        }

        redrawTime = time;
    }

    private void Wait()
    {
        if (FrameClock.Now >= redrawTime)
        {
            redrawTime = null;
            FrameClock.Update -= Wait;
            redraw();
        }
    }
}
