using Avalonia;
using Cangming.Game.Client;

namespace Cangming.Game.Display;

/// <summary>The sea: one tile, laid out again and again.</summary>
public class GroundNode : Node
{
    /// <summary>How much of the world a tile covers.</summary>
    private const double TileSize = 20.48;

    private readonly Sprite? tile;
    private readonly Size size;

    public GroundNode(Sprite? tile, Size size)
    {
        (this.tile, this.size) = (tile, size);
        Name = "groundRender";
        Layer = MapLayer.Ground;
        HitLayer = LayerHelper.groundLayerValue;
    }

    public override Rect Extent => new(0, -size.Height, size.Width, size.Height);

    public override void Draw(NodeCanvas canvas)
    {
        if (tile is null)
        {
            return;
        }

        using var clip = canvas.Context.PushClip(Extent);

        // A pixel more, or the edges of neighbours would shine through.
        var tileSize = TileSize + 1 / canvas.Density;
        var sight = canvas.Sight.Intersect(Extent);
        for (var x = Math.Floor(sight.X / TileSize) * TileSize; x < sight.Right; x += TileSize)
        {
            for (var y = Math.Floor(sight.Y / TileSize) * TileSize; y < sight.Bottom; y += TileSize)
            {
                canvas.Draw(tile, new Rect(x, y, tileSize, tileSize));
            }
        }
    }
}
