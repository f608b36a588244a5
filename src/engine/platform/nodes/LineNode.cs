using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Engine.Platform;

/// <summary>A line between two points, as thick on the screen at every zoom.</summary>
public class LineNode : Node
{
    /// <summary>Counts from the node's place, y upwards.</summary>
    public Point From
    {
        get;
        set => Change(ref field, value);
    }

    public Point To
    {
        get;
        set => Change(ref field, value);
    }

    public Color Color
    {
        get;
        set => Change(ref field, value);
    } = Colors.Gray;

    /// <summary>In units of the window.</summary>
    public double Thickness
    {
        get;
        set => Change(ref field, value);
    } = 2;

    public bool IsDashed
    {
        get;
        set => Change(ref field, value);
    }

    public override Rect Extent => From == To ? default : new Rect(
        Math.Min(From.X, To.X), -Math.Max(From.Y, To.Y), Math.Max(Math.Abs(From.X - To.X), 1e-3), Math.Max(Math.Abs(From.Y - To.Y), 1e-3));

    public override void Draw(NodeCanvas canvas) => canvas.Context.DrawLine(
        new ImmutablePen(
            new ImmutableSolidColorBrush(Color), Thickness / canvas.Zoom, IsDashed ? new ImmutableDashStyle([4, 3], 0) : null, PenLineCap.Round),
        new Point(From.X, -From.Y),
        new Point(To.X, -To.Y));
}
