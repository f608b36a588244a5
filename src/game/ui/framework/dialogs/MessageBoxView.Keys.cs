using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Cangming.Game.UI;

/// <summary>The box holds the keyboard while it is shown, or keys would go on filling a field behind it.</summary>
partial class MessageBoxView
{
    private TopLevel? window;
    private IInputElement? focusBehind;

    protected override void OnEnable()
    {
        window = TopLevel.GetTopLevel(this);
        focusBehind = window?.FocusManager?.GetFocusedElement();
        window?.AddHandler(GotFocusEvent, KeepFocus);
        Focus();
    }

    protected override void OnDisable()
    {
        window?.RemoveHandler(GotFocusEvent, KeepFocus);
        focusBehind?.Focus();
        (window, focusBehind) = (null, null);
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        e.Handled |= e.Key == Key.Tab;
    }

    private void KeepFocus(object? sender, RoutedEventArgs e)
    {
        if (e.Source != this)
        {
            focusBehind = e.Source as TextBox ?? focusBehind;
            Focus();
        }
    }
}
