using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;

namespace Cangming.Engine.UIKit;

/// <summary>
/// Avalonia blurs a shadow anew whenever what throws it is painted, which without a graphics card takes longer than all
/// the rest of a view. Here each kind is blurred once, and stretched.
/// </summary>
internal static class SoftShadow
{
    private static readonly Dictionary<BoxShadow, Sprite> blurred = [];

    /// <summary>The shadow that a border of this place would throw around itself.</summary>
    public static void Draw(DrawingContext context, Rect place, BoxShadow shadow)
    {
        var reach = Math.Ceiling(shadow.Blur + Math.Abs(shadow.Spread));
        if (Math.Min(place.Width, place.Height) < 2 * reach)
        {
            // It has no middle that could be stretched, and is blurred in no time.
            context.DrawRectangle(null, null, place, 0, 0, new BoxShadows(shadow));
            return;
        }

        if (!blurred.TryGetValue(shadow, out var picture))
        {
            blurred.Add(shadow, picture = Blur(shadow, reach));
        }

        picture.DrawFrame(context, place.Translate(new Vector(shadow.OffsetX, shadow.OffsetY)).Inflate(reach), isHollow: true);
    }

    private static Sprite Blur(BoxShadow shadow, double reach)
    {
        var side = 4 * (int)reach + 1;
        var picture = new RenderTargetBitmap(new PixelSize(side, side));
        using (var context = picture.CreateDrawingContext())
        {
            // What throws it stands beside the picture: its own shape is left out.
            (shadow.OffsetX, shadow.OffsetY) = (side, 0);
            var place = new Rect(picture.Size).Deflate(reach).Translate(new Vector(-side, 0));
            context.DrawRectangle(null, null, place, 0, 0, new BoxShadows(shadow));
        }

        return Sprite.Of("shadow", new Texture(picture)) with { PixelsPerUnit = 1, Border = new Thickness(2 * reach) };
    }
}
