using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Engine.Platform;

/// <summary>A text with tags around the node's place, with a dark rim; as large on the screen at every zoom unless it shall grow.</summary>
public class TextNode : Node
{
    private static readonly IBrush rim = new ImmutableSolidColorBrush(0xC0102A30);

    // Every step of a zoom is a new size of the font, and fitting its strokes to pixels takes longer than drawing them.
    private static readonly TextOptions unhinted = new() { TextHintingMode = TextHintingMode.None };

    private RichTextLayout? text;
    private RichTextLayout? shadow;
    private double lastScale = 1;

    public string Text
    {
        get;
        set => ChangeLook(ref field, value);
    } = "";

    /// <summary>In units of the window, or of the node when it grows with the zoom.</summary>
    public double FontSize
    {
        get;
        set => ChangeLook(ref field, value);
    } = 18;

    public Color Color
    {
        get;
        set => ChangeLook(ref field, value);
    } = Colors.White;

    /// <summary>Whether it grows with the zoom, as a picture does.</summary>
    public bool GrowsWithZoom { get; init; }

    /// <summary>One that grows with the zoom shrinks no further than to this size, in units of the window.</summary>
    public double SmallestFontSize { get; init; }

    /// <summary>Which height of the text lies on the node's place: 0 its top, 1 its foot.</summary>
    public double AnchorY
    {
        get;
        set => Change(ref field, value);
    } = 0.5;

    // Its size in the node's units depends on the zoom, which only the drawing knows: a little room keeps it in sight.
    public override Rect Extent
    {
        get
        {
            Prepare();
            return Text.Length == 0 ? default : new Rect(Corner, text!.Size).Inflate(4) * lastScale;
        }
    }

    private Point Corner => new(-text!.Size.Width / 2, -text.Size.Height * AnchorY);

    public override void Draw(NodeCanvas canvas)
    {
        var scale = lastScale = GrowsWithZoom ? Math.Max(1, SmallestFontSize / FontSize / canvas.Zoom) : 1 / canvas.Zoom;
        using (canvas.Context.PushTransform(Matrix.CreateScale(scale, scale)))
        using (GrowsWithZoom && canvas.IsZooming ? canvas.Context.PushTextOptions(unhinted) : default(DrawingContext.PushedState?))
        {
            shadow!.Draw(canvas.Context, Corner + new Point(1, 1.5));
            text!.Draw(canvas.Context, Corner);
        }
    }

    private void ChangeLook<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            text = null;
            Redraw();
        }
    }

    private void Prepare()
    {
        if (text is null)
        {
            text = new RichTextLayout(Text, FontSize, new ImmutableSolidColorBrush(Color));
            shadow = new RichTextLayout(Text, FontSize, rim, isPlain: true);
        }
    }
}
