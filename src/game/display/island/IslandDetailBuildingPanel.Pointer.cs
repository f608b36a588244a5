using Avalonia;

namespace Cangming.Game.Display;

/// <summary>The pointer on the panel: a click opens a building, a drag moves the view.</summary>
partial class IslandDetailBuildingPanel
{
    private IslandDetailBuildsItem? hovered;

    /// <summary>A click beside all buildings, at a point of the panel.</summary>
    public event Action<Point>? GroundClicked;

    public event Action<BuildData>? BuildClicked;

    public Point ToPanel(Point viewPoint) => view.Camera.ToPlane(viewPoint);

    public Point ToView(Point panelPoint) => view.Camera.ToView(panelPoint);

    public override void OnPointerClick(PointerEventData data)
    {
        var place = ToPanel(data.Position);
        if (builds?.FindBuild(place) is { } item)
        {
            BuildClicked?.Invoke(item.mData!);
            item.OnClicked();
        }
        else
        {
            GroundClicked?.Invoke(place);
        }
    }

    public override void OnDrag(PointerEventData data)
    {
        if (view.Gestures.PressedCount == 1)
        {
            view.Move(new Point(-data.Delta.X, data.Delta.Y) / view.Camera.Zoom);
        }
    }

    /// <summary>Shows the building under the pointer; none when the pointer is elsewhere.</summary>
    internal bool Hover(Point? viewPoint)
    {
        var item = viewPoint is { } point && view.HitTest(point) == this ? builds?.FindBuild(ToPanel(point)) : null;
        if (item != hovered)
        {
            hovered?.OnHover(false);
            hovered = item;
            hovered?.OnHover(true);
        }

        return item is not null;
    }
}
