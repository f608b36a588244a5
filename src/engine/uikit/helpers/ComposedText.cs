using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;

namespace Cangming.Engine.UIKit;

/// <summary>What an input method composes takes the place of the selected text at once, as typed letters do.</summary>
public static class ComposedText
{
    /// <summary>To be called once. Avalonia does the same, but only in boxes that are shown for the second time.</summary>
    public static void Init() => TextPresenter.PreeditTextProperty.Changed.AddClassHandler<TextPresenter>((presenter, e) =>
    {
        if (e.NewValue is string { Length: > 0 } composed && presenter.TemplatedParent is TextBox { SelectedText.Length: > 0 } box)
        {
            box.SelectedText = "";

            // It went with the change of the text.
            presenter.SetCurrentValue(TextPresenter.PreeditTextProperty, composed);
        }
    });
}
