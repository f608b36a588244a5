/*
 * Draws smooth curves through given points in two ways. Trace samples the curve with At, and Flow
 * hands the samples to an ink stroke; Through builds a path of cubic pieces instead.
 */
namespace Cangming.Painter.People;

/// <summary>Smooth lines that pass through their points.</summary>
public static class Spline
{
    /// <summary>The place on an open line, 0 at its first point and 1 at its last.</summary>
    public static SKPoint At(ReadOnlySpan<SKPoint> points, float t)
    {
        // Needs two points or more. With four, t of 0.5 gives 1.5, halfway from the second to the
        // third; t of 1 stays in the last piece with a remainder of 1.
        var place = Math.Clamp(t, 0, 1) * (points.Length - 1);
        var i = Math.Min((int)place, points.Length - 2);
        return Between(
            i > 0 ? points[i - 1] : Beyond(points[0], points[1]), points[i], points[i + 1],
            i + 2 < points.Length ? points[i + 2] : Beyond(points[i + 1], points[i]), place - i);
    }

    public static SKPoint[] Trace(ReadOnlySpan<SKPoint> points, int count)
    {
        var trace = new SKPoint[count];
        for (var i = 0; i < count; i++)
        {
            // A count below two has no line to divide.
            trace[i] = At(points, i / (count - 1f));
        }

        return trace;
    }

    /// <summary>Adds a stroke that passes through the points.</summary>
    public static Ink Flow(this Ink ink, float width, params ReadOnlySpan<SKPoint> points) => ink.Stroke(Trace(points, 8 * points.Length), width);

    /// <summary>
    /// The caller owns the path and must dispose it. At open ends the handles are half as long as
    /// the curve of At would have, since no point is mirrored there.
    /// </summary>
    public static SKPath Through(bool closed, params ReadOnlySpan<SKPoint> points)
    {
        using var path = new SKPathBuilder();
        var count = points.Length;
        path.MoveTo(points[0]);
        for (var i = 0; i < (closed ? count : count - 1); i++)
        {
            var (from, to) = (points[i], points[(i + 1) % count]);
            var before = i > 0 || closed ? points[(i + count - 1) % count] : from;
            var after = i + 2 < count || closed ? points[(i + 2) % count] : to;
            path.CubicTo(from + Part(to - before, 1 / 6f), to - Part(after - from, 1 / 6f), to);
        }

        if (closed)
        {
            path.Close();
        }

        return path.Detach();
    }

    private static SKPoint Between(SKPoint before, SKPoint from, SKPoint to, SKPoint after, float t)
    {
        // This is the Catmull-Rom cubic: t of 0 gives b and t of 1 gives c, so pieces meet in the
        // points.
        float Flow(float a, float b, float c, float d) =>
            0.5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
        return new(Flow(before.X, from.X, to.X, after.X), Flow(before.Y, from.Y, to.Y, after.Y));
    }

    /// <summary>
    /// Mirrors the inner point at the end, to stand in for the missing neighbour.
    /// </summary>
    private static SKPoint Beyond(SKPoint end, SKPoint inner) => new(2 * end.X - inner.X, 2 * end.Y - inner.Y);

    private static SKPoint Part(SKPoint way, float part) => new(way.X * part, way.Y * part);
}
