namespace Cangming.Monkey;

/// <summary>A control, or a node that it shows. Those that do the same are of one kind.</summary>
public sealed record Target(string Kind, Control Control, Node? Node = null)
{
    /// <summary>Where a part of it lies in the window, from (0, 0) to (1, 1); a node may lie outside.</summary>
    public Point Place(double x = 0.5, double y = 0.5)
    {
        var own = Node is null ? new Point(Control.Bounds.Width * x, Control.Bounds.Height * y) : ((NodeView)Control).Camera.ToView(Node.PlaceOnRoot);
        return Control.TranslatePoint(own, GameWindow.Current!) ?? new Point(-1, -1);
    }
}
