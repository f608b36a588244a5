using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The sea under the pointer: what nothing above it takes moves the map, or opens an island's menu.</summary>
public sealed class SceneGroundTouch : GroundNode
{
    private const float ZoomStep = 0.05f;

    private readonly GameScene scene;

    public SceneGroundTouch(GameScene scene, Sprite? tile, Size size)
        : base(tile, size)
    {
        this.scene = scene;
        IsTouchable = true;
        scene.View.Gestures.Pinched += ZoomIn;
    }

    /// <summary>It must be pressed and released on the same island.</summary>
    public override void OnPointerClick(PointerEventData data)
    {
        if (scene.FindIslandAt(data.Position) is { } island && island == scene.FindIslandAt(data.PressPosition))
        {
            island.OnPointerClick(data.Position);
        }
    }

    public override void OnDrag(PointerEventData data)
    {
        if (scene.View.Gestures.PressedCount == 1)
        {
            scene.Drag(data.Delta);
        }
    }

    public override void OnScroll(PointerEventData data) => ZoomIn((float)data.Delta.Y * ZoomStep);

    protected override void OnDestroyed() => scene.View.Gestures.Pinched -= ZoomIn;

    private void ZoomIn(float change) => scene.mSceneCamera.AdjustCameraDistance(-change);
}
