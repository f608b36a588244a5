/*
 * Paints both brows from one set of measures. The public Draw calls the private one for each side,
 * with a negative and smaller factor for the far brow. That one bends a spine, wraps a tapering
 * shape around it, fills it with a gradient and then strokes single hairs over it.
 */
namespace Cangming.Painter.People;

/// <summary>A pair of brows of fine hairs. Heights are pixels above the inner end.</summary>
public sealed record Brows(float Rise, float Arch)
{
    public float Length { get; init; } = 33;

    public float Width { get; init; } = 4;

    /// <summary>Where along the brow it is widest.</summary>
    public float Belly { get; init; } = 0.35f;

    public float Height { get; init; }

    public float Strength { get; init; } = 0.85f;

    public void Draw(SKCanvas canvas)
    {
        Draw(canvas, new(132.5f, 170), -0.84f);
        Draw(canvas, new(156.5f, 170), 1);
    }

    private void Draw(SKCanvas canvas, SKPoint start, float side)
    {
        // Here y counts upwards from the inner end, and a negative side runs the brow to the left.
        SKPoint Place(float t, float y) => new(start.X + t * Length * side, start.Y - Height - y);
        SKPoint[] spine = [Place(0, 0), Place(0.35f, Rise * 0.35f + Arch * 0.75f), Place(0.65f, Rise * 0.65f + Arch), Place(1, Rise)];
        // Thickness starts at 62 percent, is full at Belly and ends at zero. With Width 4 and
        // Belly 0.35 it gives 2.48, 4 and 0. Belly has to stay below 1, or the last division is
        // zero by zero.
        float Thickness(float t) => Width * (t < Belly ? 0.62f + 0.38f * t / Belly : MathF.Pow(1 - (t - Belly) / (1 - Belly), 0.75f));

        var (upper, lower) = (new List<SKPoint>(), new List<SKPoint>());
        for (var i = 0; i <= 24; i++)
        {
            var t = i / 24f;
            var point = Spline.At(spine, t);
            upper.Add(new(point.X, point.Y - Thickness(t) / 2));
            lower.Add(new(point.X, point.Y + Thickness(t) / 2));
        }

        // The lower edge must run backwards so that the outline goes round the brow instead of
        // crossing itself.
        lower.Reverse();
        using var shape = Shapes.Straight(true, [.. upper, .. lower]);
        using var fade = SKShader.CreateLinearGradient(Place(-0.05f, 0), Place(0.4f, 0),
            [HairColours.Top.Fade(Strength * Math.Clamp(Width / 14, 0.25f, 0.8f)), HairColours.Top.Fade(Strength)], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = fade, IsAntialias = true };
        canvas.DrawPath(shape, paint);

        using var hairs = new Ink();
        // The seed comes from the brow's own measures, so both sides share one pattern of hairs
        // and it repeats on each drawing.
        var random = new Random((int)(Length * 10 + Arch));
        for (var i = 0; i < 26; i++)
        {
            // The divisor 27 keeps t below 26 / 27, so no hair starts at the very tip.
            var t = (i + random.NextSingle()) / 27;
            var (root, way) = (Spline.At(spine, t), Spline.At(spine, Math.Min(1, t + 0.12f)));
            var lift = Thickness(t) * 0.55f;
            hairs.Stroke([new(root.X, root.Y + lift * 0.8f), new(way.X, way.Y - lift * (1 - t))], 0.9f, Pressure.Falling);
        }

        hairs.Draw(canvas, HairColours.Foot.Fade(Strength * 0.8f));
    }
}
