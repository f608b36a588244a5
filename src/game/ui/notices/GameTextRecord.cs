/*
 * Holds one text and, if wanted, a counter of its repeats. GameTextRecords keeps a fixed set of
 * these and uses them in turn: InitText fills a line, TryCollapse counts a repeat and Clear
 * empties it. An empty text is what marks a line as free, and it hides the line as well.
 */
using Avalonia;
using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>One line of <see cref="GameTextRecords"/>, with how often it came.</summary>
public sealed class GameTextRecord : Panel
{
    /// <summary>
    /// Limits both the label and the measuring in PreferredHeight; if they differed, stacked lines
    /// would overlap or gape.
    /// </summary>
    private const double TextWidth = 400;
    private const double TextSize = 16;

    /// <summary>The plate's edges, and the gap to the next one.</summary>
    private const double Air = 6;

    private readonly StackPanel labels = new() { Orientation = Avalonia.Layout.Orientation.Horizontal, Spacing = 8 };

    /// <summary>
    /// Whether repeats are counted is settled here for good: without it textCollapse stays null and
    /// ShowCount does nothing.
    /// </summary>
    public GameTextRecord(bool supportCollapse = true)
    {
        labels.Children.Add(textContent);
        if (supportCollapse)
        {
            labels.Children.Add(textCollapse = new TextBlock { Classes = { "gold" }, FontSize = TextSize });
        }

        Children.Add(new Border { Classes = { "tip" }, Padding = new Thickness(8, 2), Child = labels });
        Clear();
    }

    public RichText textContent { get; } = new() { FontSize = TextSize, MaxWidth = TextWidth };

    public TextBlock? textCollapse { get; }

    /// <summary>
    /// Repeats after the first showing, so the third arrival makes it 2 and shows "x3".
    /// </summary>
    public int collapseTimes { get; private set; }

    /// <summary>
    /// Measured from the text itself, so lines can be stacked before a layout pass has run.
    /// </summary>
    public double PreferredHeight => RichText.HeightOf(textContent.Text ?? "", TextSize, TextWidth) + Air;

    public bool SupportCollapse => textCollapse is not null;

    public bool IsShowing => !string.IsNullOrEmpty(textContent.Text);

    public void InitText(string info)
    {
        (textContent.Text, collapseTimes) = (info, 0);
        ShowCount("");
        IsVisible = IsShowing;
    }

    /// <summary>From the column's upper left corner, y upwards.</summary>
    public void SetPosition(double x, double y)
    {
        Canvas.SetLeft(this, x);
        Canvas.SetTop(this, -y);
    }

    /// <summary>Counts the text if it is the line's own.</summary>
    public bool TryCollapse(string info)
    {
        if (textContent.Text != info)
        {
            return false;
        }

        collapseTimes++;
        ShowCount($"x{collapseTimes + 1}");
        return true;
    }

    public void Clear() => InitText("");

    private void ShowCount(string count)
    {
        textCollapse?.Text = count;
        textCollapse?.IsVisible = count.Length > 0;
    }
}
