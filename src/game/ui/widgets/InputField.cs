using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Cangming.Game.UI;

/// <summary>A field whose text counts once the player is done with it: on Enter, on leaving it, and before its view or the window closes.</summary>
public class InputField : TextBox
{
    private Window? window;

    /// <summary>The player is done typing; the text may be as it was.</summary>
    public event Action? Finished;

    protected override Type StyleKeyOverride => typeof(TextBox);

    public virtual void Finish() => Finished?.Invoke();

    protected override void OnKeyDown(KeyEventArgs e)
    {
        if (e.Key == Key.Enter)
        {
            Finish();
        }

        base.OnKeyDown(e);
    }

    protected override void OnLostFocus(FocusChangedEventArgs e)
    {
        base.OnLostFocus(e);
        FinishInSight();
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == LiveControl.IsActiveProperty && !change.GetNewValue<bool>())
        {
            Finish();
        }
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this) as Window;
        window?.Closing += OnWindowClosing;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnDetachedFromVisualTree(e);
        window?.Closing -= OnWindowClosing;
        window = null;
    }

    // The world is saved right after this, while the views are still open.
    private void OnWindowClosing(object? sender, WindowClosingEventArgs e) => FinishInSight();

    private void FinishInSight()
    {
        if (GetValue(LiveControl.IsActiveProperty))
        {
            Finish();
        }
    }
}
