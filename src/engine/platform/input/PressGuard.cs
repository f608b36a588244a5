using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;

namespace Cangming.Engine.Platform;

/// <summary>A control can come to show something else between press and release. That press is then no click.</summary>
public sealed class PressGuard
{
    private readonly Control control;
    private IPointer? pointer;
    private object? shown;

    public PressGuard(Control control)
    {
        this.control = control;
        control.AddHandler(InputElement.PointerPressedEvent, (_, e) => pointer = e.Pointer, RoutingStrategies.Tunnel, handledEventsToo: true);
    }

    /// <summary>Nor is a press on what Escape or the world has closed meanwhile: a hidden control would keep the pointer.</summary>
    public static void Listen(Window window) => window.AddHandler(InputElement.PointerReleasedEvent, (_, e) =>
    {
        if (e.Pointer.Captured is Visual { IsEffectivelyVisible: false })
        {
            e.Pointer.Capture(null);
            e.Handled = true;
        }
    }, RoutingStrategies.Tunnel);

    /// <summary>Tells what the control stands for from now on.</summary>
    public void Show(object? id)
    {
        if (!Equals(id, shown) && pointer?.Captured is Visual held && held.GetSelfAndVisualAncestors().Contains(control))
        {
            pointer.Capture(null);
        }

        shown = id;
    }
}
