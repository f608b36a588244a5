namespace Cangming.Painter.Items;

/// <summary>
/// A thing on a small square: its middle is (0, 0), and it reaches 58 to every side. Light comes from the upper left.
/// </summary>
public sealed partial class Icon
{
    private float zoom = 1;

    public Icon(SKCanvas canvas, int seed, int grade = 1, float side = 128)
    {
        Canvas = canvas;
        Grade = grade;
        Random = new(seed);
        canvas.Translate(side / 2, side / 2);
        canvas.Scale(side / 128);
    }

    public SKCanvas Canvas { get; }

    public Random Random { get; }

    /// <summary>How precious it is, 1 to 6.</summary>
    public int Grade { get; }

    /// <summary>What vessels and fittings of its grade are made of: clay, celadon, blue porcelain, enamel, gold.</summary>
    public SKColor Ware => SKColor.Parse(Grade switch { 1 => "#B98A5E", 2 => "#8DBB9A", 3 => "#86AFD8", 4 => "#A583C8", _ => "#E6B048" });

    /// <summary>Outlines stay as wide in a smaller thing.</summary>
    private float Pen => 2.8f / MathF.Sqrt(zoom);

    /// <summary>Draws something moved, smaller and turned.</summary>
    public void Put(float x, float y, float scale, float degrees, Action draw)
    {
        var before = zoom;
        zoom *= MathF.Abs(scale);
        Canvas.Save();
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(degrees);
        Canvas.Scale(scale, MathF.Abs(scale));
        draw();
        Canvas.Restore();
        zoom = before;
    }

    public void Put(float x, float y, float scale, float degrees, Action<Icon> draw) => Put(x, y, scale, degrees, () => draw(this));

    /// <summary>The light of its grade: the better, the brighter, and the best sparkles.</summary>
    public void Aura()
    {
        if (Grade < 2)
        {
            return;
        }

        var colour = Grades.Colour(Grade);
        Canvas.DrawGlow(default, 63, 63, colour.Fade(0.4f + 0.08f * Grade));
        if (Grade >= 5)
        {
            Canvas.DrawGlow(default, 44, 44, colour.Light(0.75f).Fade(0.8f));
        }
    }

    public static SKPath Shape(FormattableString path) => Shapes.Svg(FormattableString.Invariant(path));

    /// <summary>Ink of a thing's own colour.</summary>
    private static SKColor InkOf(SKColor colour) => colour.WithAlpha(255).Mix(Palette.Ink, 0.78f);
}
