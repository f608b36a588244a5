namespace Cangming.Painter.Brush;

/// <summary>Outlines from points and from the short language of SVG paths.</summary>
public static class Shapes
{
    public static SKPath Svg(string path) => SKPath.ParseSvgPathData(path) ?? throw new FormatException($"Not a path: {path}");

    /// <summary>A line with corners at the points.</summary>
    public static SKPath Straight(bool closed, params ReadOnlySpan<SKPoint> points)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(points, closed);
        return path.Detach();
    }

    /// <summary>A soft line that passes near the points; an open one begins and ends in them.</summary>
    public static SKPath Soft(bool closed, params ReadOnlySpan<SKPoint> points)
    {
        using var path = new SKPathBuilder();
        var count = points.Length;
        path.MoveTo(closed ? Middle(points[^1], points[0]) : points[0]);
        for (var i = 0; i < count; i++)
        {
            if (closed || i < count - 1)
            {
                path.QuadTo(points[i], Middle(points[i], points[(i + 1) % count]));
            }
        }

        if (closed)
        {
            path.Close();
        }
        else
        {
            path.LineTo(points[^1]);
        }

        return path.Detach();
    }

    /// <summary>An uneven round shape, such as a stone, a pond or a leaf crown.</summary>
    public static SKPath Blob(SKPoint centre, float radiusX, float radiusY, float roughness, int seed, int corners = 14)
    {
        Span<SKPoint> points = stackalloc SKPoint[corners];
        for (var i = 0; i < corners; i++)
        {
            var angle = i * MathF.Tau / corners;
            var reach = 1 + roughness * Noise.At(MathF.Cos(angle) * 2 + 7, MathF.Sin(angle) * 2 + 7, seed);
            points[i] = new(centre.X + MathF.Cos(angle) * radiusX * reach, centre.Y + MathF.Sin(angle) * radiusY * reach);
        }

        return Soft(true, points);
    }

    /// <summary>Points along a path, one list for each of its lines.</summary>
    public static IEnumerable<SKPoint[]> Trace(SKPath path, float step)
    {
        using var measure = new SKPathMeasure(path);
        do
        {
            var count = Math.Max(2, (int)(measure.Length / step) + 1);
            var points = new SKPoint[count];
            for (var i = 0; i < count; i++)
            {
                measure.GetPosition(measure.Length * i / (count - 1), out points[i]);
            }

            if (measure.Length > 0)
            {
                yield return points;
            }
        }
        while (measure.NextContour());
    }

    public static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);
}
