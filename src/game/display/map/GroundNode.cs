using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The sea: one tile, laid out again and again. What nothing above it takes of the pointer moves the map.</summary>
public sealed class GroundNode : Node
{
    /// <summary>How much of the world a tile covers.</summary>
    private const double TileSize = 20.48;
    private const float ZoomStep = 0.05f;

    private readonly GameScene scene;
    private readonly Sprite? tile;
    private readonly Size size;

    public GroundNode(GameScene scene, Sprite? tile, Size size)
    {
        (this.scene, this.tile, this.size) = (scene, tile, size);
        Name = "groundRender";
        Layer = MapLayer.Ground;
        IsTouchable = true;
        scene.View.Gestures.Pinched += Pinch;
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

    /// <summary>A click on an island, pressed and released there, opens its menu.</summary>
    public override void OnPointerClick(PointerEventData data)
    {
        if (FindIsland(data.Position) is { } island && island == FindIsland(data.PressPosition))
        {
            island.OnPointerClick(data.Position);
        }
    }

    /// <summary>The map stays under the finger.</summary>
    public override void OnDrag(PointerEventData data)
    {
        if (scene.View.Gestures.PressedCount == 1)
        {
            var zoom = scene.View.Camera.Zoom;
            scene.MoveLookAtPoint(-data.Delta.X / zoom, data.Delta.Y / zoom);
        }
    }

    public override void OnScroll(PointerEventData data) => scene.mSceneCamera.AdjustCameraDistance((float)data.Delta.Y * -ZoomStep);

    protected override void OnDestroyed() => scene.View.Gestures.Pinched -= Pinch;

    private void Pinch(double ratio) => scene.mSceneCamera.AdjustCameraDistance((float)(1 / ratio - 1));

    private GameIsland? FindIsland(Point point)
    {
        var place = scene.View.Camera.ToPlane(point);
        return scene.FindIsland(scene.GetClickableIsland(
            (int)Math.Floor(place.X / GameScene.CellSize), (int)Math.Floor(place.Y / GameScene.CellSize)));
    }
}
