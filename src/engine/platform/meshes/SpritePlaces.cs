using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>Where a sprite lies on its texture, as a <see cref="VertexList"/> counts: from 0 to 1, y upwards.</summary>
public static class SpritePlaces
{
    /// <summary>Lower left and upper right corner of all that was kept of it.</summary>
    public static (Point Min, Point Max) OuterPlace(this Sprite sprite) => PlaceOf(sprite, sprite.Area.ToRect(1));

    /// <summary>The same for what lies within its border.</summary>
    public static (Point Min, Point Max) InnerPlace(this Sprite sprite)
    {
        var canvas = new PixelRect(sprite.Area.Position - sprite.Offset, sprite.Canvas).ToRect(1);
        return PlaceOf(sprite, canvas.Deflate(sprite.Border).Intersect(sprite.Area.ToRect(1)));
    }

    /// <summary>The transparent edges that were cut off, in pixels.</summary>
    public static Thickness Margins(this Sprite sprite) => new(
        sprite.Offset.X, sprite.Offset.Y,
        sprite.Canvas.Width - sprite.Offset.X - sprite.Area.Width, sprite.Canvas.Height - sprite.Offset.Y - sprite.Area.Height);

    private static (Point Min, Point Max) PlaceOf(Sprite sprite, Rect pixels)
    {
        var size = sprite.Texture.Size;
        return (new Point(pixels.Left / size.Width, 1 - pixels.Bottom / size.Height), new Point(pixels.Right / size.Width, 1 - pixels.Top / size.Height));
    }
}
