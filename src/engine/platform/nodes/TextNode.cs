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
    private double lastZoom = 1;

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

    // Its size in the node's units depends on the zoom, which only the drawing knows: a little room keeps it in sight.
    public override Rect Extent
    {
        get
        {
            Prepare();
            var zoom = GrowsWithZoom ? 1 : lastZoom;
            var size = text!.Size / zoom;
            return Text.Length == 0 ? default : new Rect(-size.Width / 2, -size.Height / 2, size.Width, size.Height).Inflate(4 / zoom);
        }
    }

    public override void Draw(NodeCanvas canvas)
    {
        lastZoom = canvas.Zoom;
        var size = text!.Size;
        var scale = GrowsWithZoom ? 1 : 1 / canvas.Zoom;
        using (canvas.Context.PushTransform(Matrix.CreateScale(scale, scale)))
        using (GrowsWithZoom && canvas.IsZooming ? canvas.Context.PushTextOptions(unhinted) : default(DrawingContext.PushedState?))
        {
            var place = new Point(-size.Width / 2, -size.Height / 2);
            shadow!.Draw(canvas.Context, place + new Point(1, 1.5));
            text.Draw(canvas.Context, place);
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
