using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The sea: one tile, laid out again and again.</summary>
public sealed class GroundNode(Sprite tile, Size size) : Node
{
    /// <summary>How much of the world a tile covers.</summary>
    private const double TileSize = 20.48;

    public override Rect Extent => new(0, -size.Height, size.Width, size.Height);

    public override void Draw(NodeCanvas canvas)
    {
        using var clip = canvas.Context.PushClip(Extent);
        var sight = canvas.Sight.Intersect(Extent);
        for (var x = Math.Floor(sight.X / TileSize) * TileSize; x < sight.Right; x += TileSize)
        {
            for (var y = Math.Floor(sight.Y / TileSize) * TileSize; y < sight.Bottom; y += TileSize)
            {
                tile.Draw(canvas.Context, new Rect(x, y, TileSize, TileSize), canvas.Density);
            }
        }
    }
}
