using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>A seamless sprite repeated over a wide place, from its upper left corner on.</summary>
public class TileNode(Sprite tile) : Node
{
    /// <summary>How large one tile is, in the node's units.</summary>
    public Size TileSize
    {
        get;
        set => Change(ref field, value);
    } = tile.Size;

    /// <summary>How much is covered, around the node's place.</summary>
    public Size Size
    {
        get;
        set => Change(ref field, value);
    } = tile.Size;

    public override Rect Extent => new(-Size.Width / 2, -Size.Height / 2, Size.Width, Size.Height);

    public override void Draw(NodeCanvas canvas)
    {
        var place = Extent;
        using (canvas.Context.PushClip(place))
        using (canvas.Context.PushRenderOptions(Sprite.Seamless))
        {
            for (var y = place.Top; y < place.Bottom; y += TileSize.Height)
            {
                for (var x = place.Left; x < place.Right; x += TileSize.Width)
                {
                    tile.Draw(canvas.Context, new Rect(new Point(x, y), TileSize), canvas.Density);
                }
            }
        }
    }
}
