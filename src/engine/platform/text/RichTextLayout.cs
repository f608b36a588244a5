using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Media.TextFormatting;
using Avalonia.Utilities;

namespace Cangming.Engine.Platform;

/// <summary>A text with tags, broken into lines and ready to draw. Keep its height rather than itself: it takes 14 KB.</summary>
public sealed class RichTextLayout
{
    private readonly List<RichTextRun> runs;

    /// <param name="isPlain">Every character in the one colour, for a shadow.</param>
    public RichTextLayout(
        string text, double fontSize, IBrush colour, double maxWidth = double.PositiveInfinity,
        TextAlignment alignment = TextAlignment.Left, bool isPlain = false)
    {
        var parsed = new RichTextParser(text, fontSize);
        var plain = parsed.Text;
        runs = parsed.Runs;
        var typeface = new Typeface(FontFamily.Default);
        double top = 0, right = 0;
        for (var i = 0; i < parsed.Indents.Count; i++)
        {
            var (start, indent) = parsed.Indents[i];
            var end = i + 1 < parsed.Indents.Count ? parsed.Indents[i + 1].Start : plain.Length;
            if (end == start && parsed.Indents.Count > 1)
            {
                continue;
            }

            var layout = new TextLayout(
                plain[start..end], typeface, fontSize, colour, alignment, TextWrapping.Wrap,
                maxWidth: Math.Max(fontSize, maxWidth - indent), textStyleOverrides: Styles(start, end));

            // An indented piece goes on in the line in which the one before it ended.
            if (Blocks.Count > 0)
            {
                top = Size.Height - Blocks[^1].Layout.TextLines[^1].Height;
            }

            Blocks.Add(new Block(layout, new Point(indent, top), start));
            right = Math.Max(right, indent + layout.WidthIncludingTrailingWhitespace);
            Size = new Size(right, Math.Max(Size.Height, top + layout.Height));
        }

        List<ValueSpan<TextRunProperties>> Styles(int start, int end) =>
        [
            .. from run in runs
               let first = Math.Max(run.Start, start)
               let length = Math.Min(run.Start + run.Length, end) - first
               where length > 0
               select new ValueSpan<TextRunProperties>(first - start, length, new GenericTextRunProperties(
                   typeface,
                   run.Size ?? fontSize,
                   run.Link is null ? null : TextDecorations.Underline,
                   !isPlain && run.Color is { } own ? new ImmutableSolidColorBrush(MakeLegible(own, colour)) : colour)),
        ];
    }

    public Size Size { get; }

    /// <summary>Pieces of one indent each.</summary>
    internal List<Block> Blocks { get; } = [];

    public void Draw(DrawingContext context, Point origin)
    {
        foreach (var block in Blocks)
        {
            block.Layout.Draw(context, origin + block.Place);
        }
    }

    /// <summary>The link under a point, or null.</summary>
    public string? LinkAt(Point point)
    {
        foreach (var block in Blocks)
        {
            var hit = block.Layout.HitTestPoint(point - block.Place);
            var character = block.Start + hit.TextPosition;
            if (hit.IsInside && runs.Find(run => run.Start <= character && character < run.Start + run.Length) is { Link: { } link })
            {
                return link;
            }
        }

        return null;
    }

    // The same texts stand on parchment, where ink is dark, and on the sea, where it is light.
    private static Color MakeLegible(Color own, IBrush ink)
    {
        const double LightOnSea = 0.7;
        if (ink is not ISolidColorBrush { Color: var around })
        {
            return own;
        }

        var colour = own.ToHsl();
        return around.ToHsl().L <= 0.5 ? Ink.OnPaper(own)
            : colour.L >= LightOnSea ? own : new HslColor(colour.A, colour.H, colour.S, LightOnSea).ToRgb();
    }

    internal readonly record struct Block(TextLayout Layout, Point Place, int Start);
}
