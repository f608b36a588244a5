using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>A line of a card: a caption, and beside it whatever it holds.</summary>
public sealed class Fact : DockPanel
{
    private readonly TextBlock caption = new() { Classes = { "faint", "caption" } };

    public Fact()
    {
        // The whole line answers with its tooltip.
        Background = Brushes.Transparent;
        Children.Add(caption);
    }

    public string? Caption
    {
        get => caption.Text;
        set => caption.Text = value;
    }
}
