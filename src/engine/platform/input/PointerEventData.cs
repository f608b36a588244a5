using Avalonia;
using Avalonia.Input;

namespace Cangming.Engine.Platform;

/// <summary>A pointer over a control, in the control's own units, y downwards.</summary>
/// <param name="PointerId">-1 for the mouse, from 0 for fingers.</param>
/// <param name="Travel">From where it was pressed.</param>
/// <param name="Delta">Since the event before; for the wheel its turn, one for a notch, forward positive.</param>
public readonly record struct PointerEventData(int PointerId, MouseButton Button, Point Position, Vector Travel, Vector Delta)
{
    public Point PressPosition => Position - Travel;
}
