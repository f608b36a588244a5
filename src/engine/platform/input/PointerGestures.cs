using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Cangming.Engine.Platform;

/// <summary>Turns what a control hears of the pointer into presses, clicks, drags and pinches.</summary>
public sealed class PointerGestures
{
    /// <summary>Fingers that part or close by no more than this in one step only tremble.</summary>
    private const double PinchThreshold = 5;
    private const float PinchStep = 0.05f;

    private readonly Control control;
    private readonly List<Press> presses = [];

    public PointerGestures(Control control)
    {
        this.control = control;
        control.PointerPressed += OnPressed;
        control.PointerMoved += OnMoved;
        control.PointerReleased += (_, e) => End(e.Pointer, isReleased: true);
        control.PointerCaptureLost += (_, e) => End(e.Pointer, isReleased: false);
        control.PointerWheelChanged += OnWheel;
        control.PointerTouchPadGestureMagnify += (_, e) => Pinched?.Invoke((float)e.Delta.X);
    }

    public event Action<PointerEventData>? Down;

    /// <summary>Follows every <see cref="Down"/>, after <see cref="Clicked"/> or <see cref="DragEnded"/>.</summary>
    public event Action<PointerEventData>? Up;

    /// <summary>Pressed and released without being dragged, and with no second pointer down meanwhile.</summary>
    public event Action<PointerEventData>? Clicked;

    public event Action<PointerEventData>? DragStarted;

    public event Action<PointerEventData>? Dragged;

    public event Action<PointerEventData>? DragEnded;

    public event Action<PointerEventData>? Scrolled;

    /// <summary>Two fingers moved apart (above 0) or together (below 0): how much nearer to zoom.</summary>
    public event Action<float>? Pinched;

    /// <summary>The pointers that are down now.</summary>
    public int PressedCount => presses.Count;

    /// <summary>How far a pointer may stray before a press becomes a drag, in the control's units.</summary>
    private double DragThreshold =>
        DragPixels(TopLevel.GetTopLevel(control) is { } window ? (int)Math.Round(window.ClientSize.Height * window.RenderScaling) : 0) / Density.Of(control);

    /// <summary>Forgets a pointer without a word to anybody; false when it wasn't down.</summary>
    public bool RemovePointerEventData(int pointerId) => presses.RemoveAll(press => press.Id == pointerId) > 0;

    private static int DragPixels(int windowHeight) => Math.Clamp(windowHeight / 50, 10, 30);

    private void OnPressed(object? sender, PointerPressedEventArgs e)
    {
        // A second button of the mouse while the first is down belongs to the first.
        if (e.Handled || presses.Exists(press => press.Pointer == e.Pointer))
        {
            return;
        }

        var place = e.GetPosition(control);
        var id = e.Pointer.Type == PointerType.Mouse ? -1 : Enumerable.Range(0, presses.Count + 1).First(free => !presses.Exists(press => press.Id == free));
        presses.Add(new Press(e.Pointer, id, e.GetCurrentPoint(control).Properties.PointerUpdateKind.GetMouseButton(), place));
        presses.ForEach(press => press.IsPinch |= presses.Count > 1);
        e.Handled = true;
        Down?.Invoke(presses[^1].ToData(default));
    }

    private void OnMoved(object? sender, PointerEventArgs e)
    {
        if (presses.Find(press => press.Pointer == e.Pointer) is not { } press)
        {
            return;
        }

        var apart = Apart();
        var delta = e.GetPosition(control) - press.Last;
        press.Last += delta;
        if (!press.IsDragged)
        {
            if (Point.Distance(press.Last, press.Start) < DragThreshold)
            {
                return;
            }

            press.IsDragged = true;
            delta = press.Last - press.Start;
            DragStarted?.Invoke(press.ToData(default));
        }

        Dragged?.Invoke(press.ToData(delta));
        if (Apart() - apart is var change && Math.Abs(change) > PinchThreshold)
        {
            Pinched?.Invoke(Math.Sign(change) * PinchStep);
        }
    }

    private double Apart() => presses.Count == 2 ? Point.Distance(presses[0].Last, presses[1].Last) : 0;

    private void End(IPointer pointer, bool isReleased)
    {
        if (presses.Find(press => press.Pointer == pointer) is not { } press)
        {
            return;
        }

        RemovePointerEventData(press.Id);
        var data = press.ToData(default);
        if (press.IsDragged)
        {
            DragEnded?.Invoke(data);
        }
        else if (isReleased && !press.IsPinch)
        {
            Clicked?.Invoke(data);
        }

        Up?.Invoke(data);
    }

    private void OnWheel(object? sender, PointerWheelEventArgs e)
    {
        // A row that only wants clicks leaves the wheel to its list.
        e.Handled |= Scrolled is not null;
        Scrolled?.Invoke(new PointerEventData(-1, MouseButton.Middle, e.GetPosition(control), default, e.Delta));
    }

    private sealed record Press(IPointer Pointer, int Id, MouseButton Button, Point Start)
    {
        public Point Last { get; set; } = Start;

        public bool IsDragged { get; set; }

        public bool IsPinch { get; set; }

        public PointerEventData ToData(Vector delta) => new(Id, Button, Last, Last - Start, delta);
    }
}
