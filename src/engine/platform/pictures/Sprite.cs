using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>A picture, or a named part of a sheet, whose transparent edges may have been cut off.</summary>
/// <param name="Area">What is left of it on the texture, in pixels.</param>
/// <param name="Canvas">Its size before, in pixels.</param>
/// <param name="Offset">Where on that canvas the area lies.</param>
public sealed record Sprite(string Name, Texture Texture, PixelRect Area, PixelSize Canvas, PixelPoint Offset)
{
    /// <summary>For pictures that meet: soft edges would let the ground shine through between them.</summary>
    public static readonly RenderOptions Seamless = new() { EdgeMode = EdgeMode.Aliased };

    /// <summary>Edges, in pixels, that keep their width when the sprite is stretched as a frame.</summary>
    public Thickness Border { get; init; }

    /// <summary>The point that it stands on, from (0, 0) at its lower left to (1, 1) at its upper right.</summary>
    public Point Pivot { get; init; } = new(0.5, 0.5);

    /// <summary>How many of its pixels make one unit of the window.</summary>
    public double PixelsPerUnit { get; init; } = 2;

    /// <summary>Its size in units of the window.</summary>
    public Size Size => Canvas.ToSize(PixelsPerUnit);

    /// <summary>A whole texture as a sprite.</summary>
    public static Sprite Of(string name, Texture texture) => new(name, texture, new PixelRect(texture.Size), texture.Size, default);

    /// <summary>Draws the whole canvas into a rectangle. <paramref name="density"/> is the number of screen pixels to a unit.</summary>
    public void Draw(DrawingContext context, Rect target, double density = 1)
    {
        var (x, y) = (target.Width / Canvas.Width, target.Height / Canvas.Height);
        if (x > 0 && y > 0)
        {
            var place = new Rect(target.X + Offset.X * x, target.Y + Offset.Y * y, Area.Width * x, Area.Height * y);
            DrawPart(context, Area.ToRect(1), place, density);
        }
    }

    /// <summary>Draws it as a frame: the border keeps its width, the rest is stretched, or left out within a hollow one.</summary>
    public void DrawFrame(DrawingContext context, Rect target, double density = 1, bool isHollow = false)
    {
        // A frame smaller than its own corners shrinks them.
        var corner = 1 / PixelsPerUnit;
        corner *= Math.Min(1, Math.Min(
            target.Width / Math.Max(1, (Border.Left + Border.Right) * corner),
            target.Height / Math.Max(1, (Border.Top + Border.Bottom) * corner)));
        ReadOnlySpan<double> sourceX = [0, Border.Left, Canvas.Width - Border.Right, Canvas.Width];
        ReadOnlySpan<double> sourceY = [0, Border.Top, Canvas.Height - Border.Bottom, Canvas.Height];
        ReadOnlySpan<double> targetX = [target.X, target.X + Border.Left * corner, target.Right - Border.Right * corner, target.Right];
        ReadOnlySpan<double> targetY = [target.Y, target.Y + Border.Top * corner, target.Bottom - Border.Bottom * corner, target.Bottom];
        using var _ = context.PushRenderOptions(Seamless);
        for (var row = 0; row < 3; row++)
        {
            for (var column = 0; column < 3; column++)
            {
                var source = new Rect(new Point(sourceX[column], sourceY[row]), new Point(sourceX[column + 1], sourceY[row + 1]));
                var place = new Rect(new Point(targetX[column], targetY[row]), new Point(targetX[column + 1], targetY[row + 1]));
                var isLeftOut = isHollow && row == 1 && column == 1;
                if (!isLeftOut && source.Width > 0 && source.Height > 0 && place.Width > 0 && place.Height > 0)
                {
                    DrawPart(context, source.Translate(new Vector(Area.X - Offset.X, Area.Y - Offset.Y)), place, density);
                }
            }
        }
    }

    /// <summary>Whether more than air lies at a point, in units of the window from the upper left corner of the whole canvas.</summary>
    public bool IsOpaqueAt(Point point, double leastAlpha = 0.5)
    {
        var pixel = PixelPoint.FromPoint(point, PixelsPerUnit) - Offset;
        return pixel.X >= 0 && pixel.Y >= 0 && pixel.X < Area.Width && pixel.Y < Area.Height
            && Texture.AlphaAt(Area.Position + pixel) >= byte.MaxValue * leastAlpha;
    }

    public Sprite Tint(Color colour)
    {
        var texture = Texture.Tint(Area, colour);
        return this with { Texture = texture, Area = new PixelRect(texture.Size) };
    }

    private void DrawPart(DrawingContext context, Rect source, Rect target, double density)
    {
        var zoom = Math.Max(target.Width / source.Width, target.Height / source.Height) * density;
        var (bitmap, scale) = Texture.For(zoom);
        context.DrawImage(bitmap, source * scale, target);
    }
}
