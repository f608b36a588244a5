using Avalonia.Controls.Presenters;
using Avalonia.Media.TextFormatting;
using Avalonia.VisualTree;

namespace Cangming.Gallery;

/// <summary>A text as it is laid out in a control, at a place of that control.</summary>
public sealed record ShownText(Control Owner, TextLayout Layout, Point Origin)
{
    public string Words => string.Concat(Runs.Select(it => it.Text.ToString())).Trim();

    public IEnumerable<ShapedTextRun> Runs =>
        Layout.TextLines.SelectMany(it => it.TextRuns).OfType<ShapedTextRun>().Where(it => !it.Text.Span.IsWhiteSpace());

    /// <summary>Where the characters of each line stand, without the room above and below them.</summary>
    public IEnumerable<Rect> Lines
    {
        get
        {
            var top = Origin.Y;
            foreach (var line in Layout.TextLines)
            {
                var size = line.TextRuns.OfType<ShapedTextRun>().Select(it => it.Properties.FontRenderingEmSize).DefaultIfEmpty().Max();
                if (line.Width > 0)
                {
                    yield return new Rect(Origin.X + line.Start, top + line.Baseline - size * 0.8, line.Width, size * 0.9);
                }

                top += line.Height;
            }
        }
    }

    /// <summary>It ends in an ellipsis, or its last lines were dropped.</summary>
    public bool IsTrimmed => Layout.TextLines.Any(it => it.HasCollapsed)
        || (Owner is TextBlock { Text: { } text } && Layout.TextLines.Sum(it => it.Length) < text.TrimEnd().Length);

    /// <summary>All that can be seen under a visual, in the order of the tree.</summary>
    public static IEnumerable<ShownText> Under(Visual visual) => visual is { IsVisible: true, Opacity: > 0.05 }
        ? Of(visual).Where(it => it.Runs.Any()).Concat(visual.GetVisualChildren().SelectMany(Under))
        : [];

    private static IEnumerable<ShownText> Of(Visual visual) => visual switch
    {
        TextBlock block => [new(block, block.TextLayout, new Point(block.Padding.Left, TopOf(block)))],
        TextPresenter field => [new(field, field.TextLayout, default)],
        RichText { ShownLayout: { } layout } rich => layout.Blocks.Select(it => new ShownText(rich, it.Layout, it.Place)),
        Game.UI.Views.ItemShow { NameLayout: { } name } item => [new(item, name, Game.UI.Views.ItemShow.NamePlace)],
        _ => [],
    };

    // A text that is higher than its block hangs over on the side that its alignment says.
    private static double TopOf(TextBlock block) => block.Padding.Top + Math.Min(block.Bounds.Height - block.TextLayout.Height, 0) * block.VerticalAlignment switch
    {
        Avalonia.Layout.VerticalAlignment.Center => 0.5,
        Avalonia.Layout.VerticalAlignment.Bottom => 1,
        _ => 0,
    };
}
