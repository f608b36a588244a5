using Avalonia;

namespace Cangming.Engine.Platform;

/// <summary>Looks straight at a plane of nodes.</summary>
public sealed class MapCamera
{
    /// <summary>Raised when the camera moved or zoomed.</summary>
    public event Action? Changed;

    /// <summary>The point in the middle of the view, y upwards.</summary>
    public Point Position
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Half the height of what is in sight.</summary>
    public double OrthographicSize
    {
        get;
        set => Change(ref field, Math.Max(value, 1e-6));
    } = DesignScale.Height / 2;

    /// <summary>The view's width divided by its height.</summary>
    public double Aspect => ViewSize.Height > 0 ? ViewSize.Width / ViewSize.Height : 16.0 / 9;

    /// <summary>The size of the view, in units of the window.</summary>
    public Size ViewSize { get; internal set; }

    /// <summary>Units of the window for one unit of the plane.</summary>
    public double Zoom => ViewSize.Height > 0 ? ViewSize.Height / (2 * OrthographicSize) : 1;

    /// <summary>What is in sight; its upper edge is the one with the lower y.</summary>
    public Rect Sight => new(
        Position.X - OrthographicSize * Aspect, Position.Y - OrthographicSize,
        2 * OrthographicSize * Aspect, 2 * OrthographicSize);

    public Point ToPlane(Point view) => new(
        Position.X + (view.X - ViewSize.Width / 2) / Zoom,
        Position.Y - (view.Y - ViewSize.Height / 2) / Zoom);

    public Point ToView(Point plane) => new(
        (plane.X - Position.X) * Zoom + ViewSize.Width / 2,
        (Position.Y - plane.Y) * Zoom + ViewSize.Height / 2);

    private void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            Changed?.Invoke();
        }
    }
}
