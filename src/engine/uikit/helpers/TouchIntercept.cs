using Avalonia.Input;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>Can't be seen, and keeps the pointer from everything that lies behind it.</summary>
public class TouchIntercept : LiveControl
{
    public TouchIntercept()
    {
        Background = Brushes.Transparent;
        Gestures = new PointerGestures(this);
        Gestures.Clicked += _ => OnPointerClick();
    }

    protected PointerGestures Gestures { get; }

    /// <summary>Clicked, and not on anything inside it.</summary>
    protected virtual void OnPointerClick()
    {
    }

    protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
    {
        base.OnPointerWheelChanged(e);
        e.Handled = true;
    }
}
