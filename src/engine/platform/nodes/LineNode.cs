using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Engine.Platform;

/// <summary>A line from the node's place to another, as thick on the screen at every zoom.</summary>
public class LineNode : Node
{
    /// <summary>Counts from the node's place, y upwards.</summary>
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

    public override Rect Extent => To == default ? default : new Rect(
        Math.Min(0, To.X), Math.Min(0, -To.Y), Math.Max(Math.Abs(To.X), 1e-3), Math.Max(Math.Abs(To.Y), 1e-3));

    public override void Draw(NodeCanvas canvas) => canvas.Context.DrawLine(
        new ImmutablePen(new ImmutableSolidColorBrush(Color), Thickness / canvas.Zoom, null, PenLineCap.Round),
        default,
        new Point(To.X, -To.Y));
}
