using Avalonia.Layout;
using Avalonia.Media;

namespace Cangming.Gallery;

/// <summary>A page of controls: each line holds one kind in its states.</summary>
abstract class Sheet : UserControl, ISheet
{
    private static readonly string?[] states = [null, ":pointerover", ":pressed", ":disabled"];

    private readonly StackPanel lines = new() { Spacing = 14, Margin = new Thickness(24) };

    protected Sheet()
    {
        Background = new SolidColorBrush(Color.Parse("#F3EAD2"));
        Content = lines;
    }

    protected void Line(string name, params IEnumerable<Control> controls)
    {
        var line = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 18 };
        line.Children.Add(new TextBlock { Text = name, Classes = { "faint", "small" }, Width = 90, VerticalAlignment = VerticalAlignment.Center });
        line.Children.AddRange(controls);
        lines.Children.Add(line);
    }

    /// <summary>One control for each state: at rest, under the pointer, pressed, disabled.</summary>
    protected static IEnumerable<T> InStates<T>(Func<T> make) where T : Control => states.Select(state =>
    {
        var control = make();
        if (state == ":disabled")
        {
            control.IsEnabled = false;
        }
        else if (state is not null)
        {
            // Controls reset their states while they come into the window.
            control.Loaded += (_, _) => ((IPseudoClasses)control.Classes).Add(state);
        }

        return control;
    });
}
