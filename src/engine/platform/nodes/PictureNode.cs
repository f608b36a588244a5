using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>A sprite whose middle, or whose <see cref="Anchor"/>, stands on the node's place.</summary>
public class PictureNode : Node
{
    public PictureNode(Sprite? sprite = null) => Sprite = sprite;

    public Sprite? Sprite
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>The point of the picture that lies on the node's place: (0, 0) its upper left corner, (1, 1) its lower right.</summary>
    public Point Anchor
    {
        get;
        set => Change(ref field, value);
    } = new(0.5, 0.5);

    /// <summary>The picture's size in the node's units; the sprite's own when null.</summary>
    public Size? Size
    {
        get;
        set => Change(ref field, value);
    }

    public override Rect Extent
    {
        get
        {
            var size = Size ?? Sprite?.Size ?? default;
            return new Rect(-size.Width * Anchor.X, -size.Height * Anchor.Y, size.Width, size.Height);
        }
    }

    /// <summary>What of its extent is painted, without the transparent edges.</summary>
    public Rect Painted
    {
        get
        {
            if (Sprite is not { } it)
            {
                return default;
            }

            var (whole, x, y) = (Extent, Extent.Width / it.Canvas.Width, Extent.Height / it.Canvas.Height);
            return new Rect(whole.X + it.Offset.X * x, whole.Y + it.Offset.Y * y, it.Area.Width * x, it.Area.Height * y);
        }
    }

    public override void Draw(NodeCanvas canvas)
    {
        if (Sprite is not null)
        {
            canvas.Draw(Sprite, Extent);
        }
    }
}
