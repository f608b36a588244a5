using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Cangming.Game.Platform;

/// <summary>A text with tags around the node's place, as large on the screen at every zoom, with a dark rim.</summary>
public class TextNode : Node
{
    private static readonly IBrush rim = new ImmutableSolidColorBrush(0xC0102A30);

    private RichTextLayout? text;
    private RichTextLayout? shadow;
    private double lastZoom = 1;

    public string Text
    {
        get;
        set => ChangeLook(ref field, value);
    } = "";

    /// <summary>In units of the window.</summary>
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

    // Its size in the node's units depends on the zoom, which only the drawing knows: a little room keeps it in sight.
    public override Rect Extent
    {
        get
        {
            Prepare();
            var size = text!.Size / lastZoom;
            return Text.Length == 0 ? default : new Rect(-size.Width / 2, -size.Height / 2, size.Width, size.Height).Inflate(4 / lastZoom);
        }
    }

    public override void Draw(NodeCanvas canvas)
    {
        lastZoom = canvas.Zoom;
        var size = text!.Size;
        using (canvas.Context.PushTransform(Matrix.CreateScale(1 / canvas.Zoom, 1 / canvas.Zoom)))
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
