using Avalonia.Input;
using Avalonia.Media;

namespace Cangming.Game.UIKit;

/// <summary>Can't be seen, and keeps the pointer from everything that lies behind it.</summary>
public class TouchIntercept : LiveControl
{
    public TouchIntercept()
    {
        Background = Brushes.Transparent;
        new PointerGestures(this).Clicked += _ => OnPointerClick();
    }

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
