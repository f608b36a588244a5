using Avalonia;
using Cangming.Engine.UIKit;

namespace Cangming.Game.Display;

/// <summary>Lies over the map, and passes on to it nothing but clicks and the drags of the mouse or the first finger.</summary>
public sealed class SceneTouch : TouchIntercept
{
    public SceneTouch()
    {
        Gestures.Clicked += OnClicked;
        Gestures.Dragged += OnDragged;
    }

    private static void OnDragged(PointerEventData data)
    {
        if (data.PointerId <= 0)
        {
            GameScene.Current?.Drag(data.Delta);
        }
    }

    private void OnClicked(PointerEventData data)
    {
        if (GameScene.Current is { } scene && this.TranslatePoint(data.Position, scene.View) is { } point)
        {
            scene.FindIslandAt(point)?.OnPointerClick(point);
        }
    }
}
