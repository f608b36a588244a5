/*
 * Paints the layers of a portrait once into a bitmap, clipped to a circle with a rim, and
 * afterwards draws only that bitmap. Show decides whether a new one is needed, Paint composes it,
 * and Layers finds the sprites. The node owns the bitmap and disposes of it when it is replaced or
 * the node is destroyed.
 */
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Media.Immutable;
using Cangming.Engine.UIKit;
using Cangming.Game.UI;

namespace Cangming.Game.Display;

/// <summary>The face of somebody at work, in a round frame.</summary>
public sealed class ActorFaceNode : Node
{
    private const double Radius = 20;
    private const double PixelsPerUnit = 2;

    /// <summary>Which part of a portrait lies in the frame, in shares of its width.</summary>
    private static readonly Rect head = new(0.12, 0.12, 0.76, 0.76);
    private static readonly Rect frame = new(-Radius, -Radius, 2 * Radius, 2 * Radius);
    private static readonly ImmutablePen rim = new(new ImmutableSolidColorBrush(0xFFE3C067), 2.5);

    private RenderTargetBitmap? picture;
    /// <summary>
    /// The key that the present picture was painted from; it means nothing while picture is null.
    /// </summary>
    private (byte Type, long Face) shown;

    public override Rect Extent => picture is null ? default : frame;

    /// <summary>Nobody hides it.</summary>
    public void Show(ActorData? actor)
    {
        IsActive = actor is not null;
        // The type is part of the key, since the same face number names other sprites for another
        // type.
        if (actor is not null && (picture is null || shown != (actor.type, Portrait.FaceOf(actor))))
        {
            shown = (actor.type, Portrait.FaceOf(actor));
            picture?.Dispose();
            picture = Paint(shown.Type, shown.Face);
            Redraw();
        }
    }

    public override void Draw(NodeCanvas canvas) => canvas.Context.DrawImage(picture!, frame);

    protected override void OnDestroyed() => picture?.Dispose();

    // Once, since a face is made of many layers.
    private static RenderTargetBitmap Paint(byte type, long face)
    {
        var side = (int)(frame.Width * PixelsPerUnit);
        var bitmap = new RenderTargetBitmap(new PixelSize(side, side));
        // Half of the rim's 2.5 pixels lies outside the circle, so without this margin the
        // bitmap's edge would cut it.
        var circle = new Rect(0, 0, side, side).Deflate(rim.Thickness);
        using var context = bitmap.CreateDrawingContext();
        using (context.PushGeometryClip(new EllipseGeometry(circle)))
        {
            foreach (var layer in Layers(type, face))
            {
                // For a side of 80 the whole portrait becomes 80 / 0.76, about 105 pixels wide,
                // and is shifted by 0.12 of that, about 13, so that the head's share fills the
                // bitmap.
                var width = side / head.Width;
                layer.Draw(context, new Rect(-head.X * width, -head.Y * width, width, width * layer.Size.Height / layer.Size.Width));
            }
        }

        // Drawn after the clip has ended, which would take away the rim's outer half.
        context.DrawEllipse(null, rim, circle);
        return bitmap;
    }

    private static IEnumerable<Sprite> Layers(byte type, long face)
    {
        var isHuman = type == GSConstants.EAT_Role;
        var atlas = SpriteAtlasMgr.InitInstance().LoadSpriteAtlas(IconImage.AtlasName(isHuman ? "head" : "monster"));
        // A human face packs one part into each byte, lowest first: 0x0503 gives parts 3 and 5.
        // Parts that are 0, or have no sprite, are left out below.
        long[] parts = isHuman ? [.. Enumerable.Range(0, FaceDataHelper.kPartNum).Select(it => face >> (8 * it) & 0xFF)] : [face];
        return parts.Where(it => it != 0).Select(it => atlas.GetSprite(it.ToString())).OfType<Sprite>();
    }
}
