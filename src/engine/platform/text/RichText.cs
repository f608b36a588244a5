/*
 * Lays out a tagged text, draws it and raises LinkClicked for a link that is pressed and released.
 * Measuring, arranging, drawing and finding links take their RichTextLayout from Layout, which
 * keeps the last one and builds another only when the width asks for it. A change of text, font
 * size, alignment or colour drops the kept layout, so the next call builds it anew. The press
 * handler notes the link and the release handler compares with it, so the two must stay a pair.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Input;
using Avalonia.Media;

namespace Cangming.Engine.Platform;

/// <summary>Shows a text with the tags color, size, indent and link, and tells which link is clicked.</summary>
public class RichText : Control
{
    public static readonly StyledProperty<string?> TextProperty = AvaloniaProperty.Register<RichText, string?>(nameof(Text));

    public static readonly StyledProperty<TextAlignment> TextAlignmentProperty = TextBlock.TextAlignmentProperty.AddOwner<RichText>();

    public static readonly StyledProperty<double> FontSizeProperty = TextElement.FontSizeProperty.AddOwner<RichText>();

    public static readonly StyledProperty<IBrush?> ForegroundProperty = TextElement.ForegroundProperty.AddOwner<RichText>();

    /// <summary>
    /// RichTextParser reads back with this table what Escape writes by hand, so the two must change
    /// together.
    /// </summary>
    internal static readonly (string Escape, char Character)[] Escapes = [("&lt;", '<'), ("&amp;", '&')];

    private double layoutWidth;
    private string? pressedLink;

    static RichText()
    {
        AffectsMeasure<RichText>(TextProperty, TextAlignmentProperty, FontSizeProperty, ForegroundProperty);
        AffectsRender<RichText>(TextProperty, TextAlignmentProperty, FontSizeProperty, ForegroundProperty);
    }

    /// <summary>Raised with what stands after "link=".</summary>
    public event Action<string>? LinkClicked;

    /// <summary>None while it has no size.</summary>
    internal RichTextLayout? ShownLayout { get; private set; }

    private static Cursor Hand => field ??= new Cursor(StandardCursorType.Hand);

    public string? Text
    {
        get => GetValue(TextProperty);
        set => SetValue(TextProperty, value);
    }

    public TextAlignment TextAlignment
    {
        get => GetValue(TextAlignmentProperty);
        set => SetValue(TextAlignmentProperty, value);
    }

    public double FontSize
    {
        get => GetValue(FontSizeProperty);
        set => SetValue(FontSizeProperty, value);
    }

    public IBrush? Foreground
    {
        get => GetValue(ForegroundProperty);
        set => SetValue(ForegroundProperty, value);
    }

    /// <summary>Names that players chose are text, whatever they hold: escape them where a text with tags is built.</summary>
    public static string Escape(string? text) => (text ?? "").Replace("&", "&amp;").Replace("<", "&lt;");

    /// <summary>How high a text becomes at a width.</summary>
    public static double HeightOf(string text, double fontSize, double width) =>
        new RichTextLayout(text, fontSize, Brushes.Black, width).Size.Height;

    public string? LinkAt(Point point) => Layout(Bounds.Width).LinkAt(point);

    public override void Render(DrawingContext context)
    {
        // The whole rectangle answers to the pointer, not just the strokes.
        context.FillRectangle(Brushes.Transparent, new Rect(Bounds.Size));
        Layout(Bounds.Width).Draw(context, default);
    }

    protected override Size MeasureOverride(Size availableSize) => Layout(availableSize.Width).Size;

    protected override Size ArrangeOverride(Size finalSize)
    {
        Layout(finalSize.Width);
        return finalSize;
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == TextProperty || change.Property == TextAlignmentProperty
            || change.Property == FontSizeProperty || change.Property == ForegroundProperty)
        {
            // Layout compares width and alignment, not the text, so an old layout of the same
            // width would otherwise be shown again.
            ShownLayout = null;
        }
    }

    protected override void OnPointerMoved(PointerEventArgs e)
    {
        base.OnPointerMoved(e);
        Cursor = LinkClicked is not null && LinkAt(e.GetPosition(this)) is not null ? Hand : null;
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        pressedLink = LinkClicked is null ? null : LinkAt(e.GetPosition(this));
        // A press that was already handled stays so, and one beside a link is left for others.
        e.Handled |= pressedLink is not null;
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        base.OnPointerReleased(e);
        // Pressing one link and releasing on another does nothing. Links are compared by their
        // value, so two stretches with the same one count as one link.
        if (pressedLink is { } link && LinkAt(e.GetPosition(this)) == link)
        {
            e.Handled = true;
            LinkClicked?.Invoke(link);
        }

        pressedLink = null;
    }

    private RichTextLayout Layout(double width)
    {
        // A width that only shrank to the text's own leaves every line as it is.
        var fits = ShownLayout is not null && (width == layoutWidth || (TextAlignment == TextAlignment.Left && width < layoutWidth && width >= ShownLayout.Size.Width));
        // A left-aligned text built for 300 and 120 wide serves widths from 120 to 300, but 100
        // breaks its lines anew. Centred or right-aligned lines stand relative to the width, so
        // any other width needs a new layout.
        if (!fits)
        {
            ShownLayout = new RichTextLayout(Text ?? "", FontSize, Foreground ?? Brushes.Black, width, TextAlignment);
            // This stays the width it was built for when a narrower one is served: after 300 and
            // then 120, a width of 250 still fits.
            layoutWidth = width;
        }

        return ShownLayout!;
    }
}
