using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>What a node draws on.</summary>
/// <param name="Zoom">How many units of the window one unit of the node covers.</param>
/// <param name="Density">How many pixels of the screen one unit of the node covers.</param>
/// <param name="Sight">What of the node's plane is on the screen, y downwards.</param>
/// <param name="Fitted">None while the camera zooms, and for a node that is turned or scaled.</param>
public readonly record struct NodeCanvas(DrawingContext Context, double Zoom, double Density, Rect Sight, FittedPictures? Fitted)
{
    public bool IsZooming { get; init; }

    /// <summary>Draws a sprite the cheapest way there is.</summary>
    public void Draw(Sprite sprite, Rect target)
    {
        if (Fitted is null)
        {
            sprite.Draw(Context, target, Density);
        }
        else
        {
            Fitted.Draw(this, sprite, target);
        }
    }

    /// <summary>The nearest point between whole pixels of the screen.</summary>
    public Point Snap(Point point) => new(
        Sight.X + Math.Round((point.X - Sight.X) * Density) / Density,
        Sight.Y + Math.Round((point.Y - Sight.Y) * Density) / Density);
}
