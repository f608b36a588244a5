using Avalonia;
using Avalonia.Input;

namespace Cangming.Game.Display;

/// <summary>The window onto an island's panel: a drag moves it, the wheel and two fingers zoom.</summary>
public sealed class IslandDetailScrollView : NodeView
{
    private const float ZoomStep = 0.05f;

    public IslandDetailScrollView()
    {
        buildingPanel = Root.Add(new IslandDetailBuildingPanel(this));
        Listen();
    }

    public IslandDetailBuildingPanel buildingPanel { get; }

    private static Cursor Hand => field ??= new Cursor(StandardCursorType.Hand);

    public void ChangeZoomValue(float v) => buildingPanel.ChangeZoomValue(v);

    /// <summary>Moves the view by units of the panel, no further than the panel's edges.</summary>
    public void Move(Point way) => LookAt(Camera.Position + way);

    public void LookAt(Point point)
    {
        var (half, panel) = (Camera.Sight.Size / 2, buildingPanel.Size);
        Camera.Position = new Point(Keep(point.X, half.Width, panel.Width), Keep(point.Y, half.Height, panel.Height));
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        Cursor = buildingPanel.Hover(e.GetPosition(this)) ? Hand : null;
    }

    protected override void OnPointerExited(PointerEventArgs e)
    {
        base.OnPointerExited(e);
        buildingPanel.Hover(null);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        buildingPanel.FitZoom();
        return size;
    }

    // A panel smaller than the view stands in its middle.
    private static double Keep(double value, double half, double length) => half < length - half ? Math.Clamp(value, half, length - half) : length / 2;

    private void Listen()
    {
        Gestures.Pinched += ChangeZoomValue;
        Gestures.Scrolled += data =>
        {
            // What lies under the pointer stays there.
            var place = Camera.ToPlane(data.Position);
            ChangeZoomValue((float)data.Delta.Y * ZoomStep);
            Move(place - Camera.ToPlane(data.Position));
        };
    }
}
