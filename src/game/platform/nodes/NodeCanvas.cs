using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Cangming.Game.Platform;

/// <summary>What a node draws on.</summary>
/// <param name="Zoom">How many units of the window one unit of the node covers.</param>
/// <param name="Density">How many pixels of the screen one unit of the node covers.</param>
/// <param name="Sight">What of the node's plane is on the screen, y downwards.</param>
/// <param name="Fitted">None while the camera zooms, and for a node that is turned or scaled.</param>
public readonly record struct NodeCanvas(DrawingContext Context, double Zoom, double Density, Rect Sight, FittedPictures? Fitted)
{
    private static readonly RenderOptions pixelForPixel = Sprite.Seamless with { BitmapInterpolationMode = BitmapInterpolationMode.None };

    /// <summary>Draws a sprite the cheapest way there is.</summary>
    public void Draw(Sprite sprite, Rect target)
    {
        var size = new PixelSize((int)Math.Round(target.Width * Density), (int)Math.Round(target.Height * Density));
        if (Fitted?.Get(sprite, size) is not { } copy)
        {
            sprite.Draw(Context, target, Density);
            return;
        }

        using (Context.PushRenderOptions(pixelForPixel))
        {
            Context.DrawImage(copy, new Rect(Snap(target.TopLeft), size.ToSize(Density)));
        }
    }

    /// <summary>The nearest point between whole pixels of the screen.</summary>
    public Point Snap(Point point) => new(
        Sight.X + Math.Round((point.X - Sight.X) * Density) / Density,
        Sight.Y + Math.Round((point.Y - Sight.Y) * Density) / Density);
}
