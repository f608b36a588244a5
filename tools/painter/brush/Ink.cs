namespace Cangming.Painter.Brush;

/// <summary>
/// Lines of a soft brush: they swell and thin. Collect many of one colour and draw them at once: that is quick, and
/// where they cross they do not darken.
/// </summary>
public sealed class Ink : IDisposable
{
    private readonly SKPathBuilder strokes = new();

    /// <summary>Adds a stroke through the points, at its widest as wide as told.</summary>
    public Ink Stroke(ReadOnlySpan<SKPoint> points, float width, Pressure pressure = Pressure.Swelling)
    {
        if (points.Length < 2)
        {
            return this;
        }

        var seed = (int)(points[0].X * 31 + points[0].Y * 17);
        var edge = points.Length <= 128 ? stackalloc SKPoint[points.Length * 2] : new SKPoint[points.Length * 2];
        for (var i = 0; i < points.Length; i++)
        {
            var along = points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)];
            var t = i / (points.Length - 1f);
            var half = Math.Max(0.15f, width / 2 * Press(pressure, t) * (1 + 0.3f * Noise.At(i * 0.35f, 0.5f, seed)));
            var length = Math.Max(0.001f, along.Length);
            var side = new SKPoint(-along.Y / length * half, along.X / length * half);
            edge[i] = points[i] + side;
            edge[^(i + 1)] = points[i] - side;
        }

        strokes.AddPoly(edge, true);
        return this;
    }

    public Ink Stroke(SKPath path, float width, Pressure pressure = Pressure.Swelling)
    {
        foreach (var line in Shapes.Trace(path, Math.Clamp(width * 1.5f, 2, 12)))
        {
            Stroke(line, width, pressure);
        }

        return this;
    }

    /// <summary>A curved stroke from one point to another that bends to the left by a part of its length.</summary>
    public Ink Stroke(SKPoint from, SKPoint to, float bend, float width, Pressure pressure = Pressure.Swelling)
    {
        Span<SKPoint> points = stackalloc SKPoint[9];
        var way = to - from;
        for (var i = 0; i < points.Length; i++)
        {
            var t = i / (points.Length - 1f);
            var out_ = 4 * t * (1 - t) * bend;
            points[i] = new(from.X + way.X * t + way.Y * out_, from.Y + way.Y * t - way.X * out_);
        }

        return Stroke(points, width, pressure);
    }

    /// <summary>A dab of the brush's tip.</summary>
    public Ink Dot(SKPoint centre, float radiusX, float radiusY)
    {
        strokes.AddOval(new SKRect(centre.X - radiusX, centre.Y - radiusY, centre.X + radiusX, centre.Y + radiusY), SKPathDirection.Clockwise);
        return this;
    }

    /// <summary>Puts what was collected on the canvas and begins anew.</summary>
    public void Draw(SKCanvas canvas, SKColor colour)
    {
        using var paint = colour.Fill();
        using var path = strokes.Detach();
        canvas.DrawPath(path, paint);
    }

    public void Dispose() => strokes.Dispose();

    private static float Press(Pressure pressure, float t) => pressure switch
    {
        Pressure.Swelling => MathF.Sqrt(MathF.Max(0, MathF.Sin(MathF.PI * t))),
        Pressure.Falling => MathF.Pow(1 - t, 0.7f) * MathF.Min(1, t * 8 + 0.5f),
        _ => 0.85f,
    };
}
