using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>The node that was pressed hears of the pointer until it is released.</summary>
public partial class NodeView
{
    public const int AllLayers = ~0;

    private readonly Dictionary<int, Node> pressed = [];

    public PointerGestures Gestures => field ??= new PointerGestures(this);

    /// <summary>The topmost touchable node under a point of this view, or null.</summary>
    public Node? HitTest(Point point, int layerMask = AllLayers) => NodesAt(point, layerMask).FirstOrDefault(node => node.IsTouchable);

    /// <summary>Every node that covers a point of this view, the topmost first.</summary>
    public IEnumerable<Node> NodesAt(Point point, int layerMask = AllLayers) =>
        from place in Enumerable.Reverse(PlaceNodes())
        where (layerMask & 1 << place.Node.HitLayer) != 0
        where place.Matrix.TryInvert(out var inverse) && place.Node.Extent.Contains(point * inverse)
        select place.Node;

    private void Listen()
    {
        Gestures.Down += data =>
        {
            if (HitTest(data.Position) is { } node)
            {
                pressed[data.PointerId] = node;
                node.OnPointerDown(data);
            }
        };
        Gestures.DragStarted += data => Pressed(data)?.OnBeginDrag(data);
        Gestures.Dragged += data => Pressed(data)?.OnDrag(data);
        Gestures.DragEnded += data => Pressed(data)?.OnEndDrag(data);
        Gestures.Clicked += data =>
        {
            if (Pressed(data) is { } node && HitTest(data.Position) == node)
            {
                node.OnPointerClick(data);
            }
        };
        Gestures.Up += data =>
        {
            Pressed(data)?.OnPointerUp(data);
            pressed.Remove(data.PointerId);
        };
        Gestures.Scrolled += data => HitTest(data.Position)?.OnScroll(data);
    }

    private Node? Pressed(PointerEventData data) =>
        pressed.GetValueOrDefault(data.PointerId) is { IsDestroyed: false } node ? node : null;
}
