namespace Cangming.Painter.Buildings;

/// <summary>
/// A building's ground, seen from above at a slant. Places are measured in cells from its middle: u runs to the
/// lower right, v to the lower left, z upwards. Draw what lies behind first.
/// </summary>
public sealed partial class Plot(SKCanvas canvas, SKPoint middle, int seed)
{
    private const float Cell = 64;
    private const float Rise = 78;

    public SKCanvas Canvas { get; } = canvas;

    public Random Random { get; } = new(seed);

    public SKPoint At(float u, float v, float z = 0) => new(middle.X + (u - v) * Cell, middle.Y + (u + v) * Cell / 2 - z * Rise);

    /// <summary>The shape with these corners.</summary>
    public SKPath Face(params ReadOnlySpan<(float U, float V, float Z)> corners)
    {
        var points = new SKPoint[corners.Length];
        for (var i = 0; i < points.Length; i++)
        {
            points[i] = At(corners[i].U, corners[i].V, corners[i].Z);
        }

        return Shapes.Straight(true, points);
    }

    /// <summary>A block with its lit left side, its dark right side and its top.</summary>
    public void Block(float u, float v, float width, float depth, float z, float height, SKColor colour, float line = 1.4f)
    {
        var (u0, u1, v0, v1, top) = (u - width / 2, u + width / 2, v - depth / 2, v + depth / 2, z + height);
        using var left = Face((u0, v1, z), (u1, v1, z), (u1, v1, top), (u0, v1, top));
        using var right = Face((u1, v0, z), (u1, v1, z), (u1, v1, top), (u1, v0, top));
        using var lid = Face((u0, v0, top), (u1, v0, top), (u1, v1, top), (u0, v1, top));
        Canvas.FillPlain(left, colour, colour.Dark(0.16f));
        Canvas.FillPlain(right, colour.Dark(0.2f), colour.Dark(0.36f));
        Canvas.FillPlain(lid, colour.Light(0.32f));
        foreach (var side in new[] { left, right, lid })
        {
            Outline(side, line, colour);
        }
    }

    public void Outline(SKPath path, float width, SKColor colour)
    {
        using var paint = colour.Dark(0.72f).Fade(0.85f).Line(width);
        Canvas.DrawPath(path, paint);
    }

    /// <summary>A line between places, such as a pole, a rope or a rail.</summary>
    public void Rod((float U, float V, float Z) from, (float U, float V, float Z) to, float width, SKColor colour)
    {
        using var paint = colour.Line(width);
        Canvas.DrawLine(At(from.U, from.V, from.Z), At(to.U, to.V, to.Z), paint);
    }

    /// <summary>A soft shadow on the ground, as the things on it cast it.</summary>
    public void Shadow(float u, float v, float width, float depth, float z = 0)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 9);
        using var paint = Palette.GreenInk.Fade(0.42f).Fill();
        paint.MaskFilter = blur;
        using var ground = Face((u - width / 2, v - depth / 2, z), (u + width / 2 + 0.12f, v - depth / 2, z), (u + width / 2 + 0.12f, v + depth / 2 + 0.06f, z), (u - width / 2, v + depth / 2 + 0.06f, z));
        Canvas.DrawPath(ground, paint);
    }

    /// <summary>Ground that feet have worn, with uneven edges.</summary>
    public void Yard(float reach, SKColor colour, int corners = 36)
    {
        var points = new SKPoint[corners];
        for (var i = 0; i < corners; i++)
        {
            // A square with round corners, in cells.
            var angle = i * MathF.Tau / corners;
            var (cos, sin) = (MathF.Cos(angle), MathF.Sin(angle));
            var distance = reach / MathF.Pow(MathF.Pow(MathF.Abs(cos), 8) + MathF.Pow(MathF.Abs(sin), 8), 0.125f);
            distance *= 1 + 0.06f * Noise.At(i * 0.9f, 0.5f, (int)(reach * 100));
            points[i] = At(cos * distance, sin * distance);
        }

        using var yard = Shapes.Soft(true, points);
        Canvas.FillWash(yard, colour.Light(0.15f), colour);
        Outline(yard, 1.2f, colour.Mix(Palette.Earth, 0.4f));
    }

    /// <summary>Flagstones.</summary>
    public void Paving(float u, float v, float width, float depth, SKColor colour)
    {
        using var ground = Face((u - width / 2, v - depth / 2, 0), (u + width / 2, v - depth / 2, 0), (u + width / 2, v + depth / 2, 0), (u - width / 2, v + depth / 2, 0));
        Canvas.FillMineral(ground, colour.Light(0.2f), colour);
        using var joints = colour.Dark(0.35f).Fade(0.5f).Line(1.1f);
        var (across, along) = ((int)MathF.Round(width / 0.36f), (int)MathF.Round(depth / 0.36f));
        for (var i = 1; i < across; i++)
        {
            Canvas.DrawLine(At(u - width / 2 + width * i / across, v - depth / 2), At(u - width / 2 + width * i / across, v + depth / 2), joints);
        }

        for (var i = 1; i < along; i++)
        {
            Canvas.DrawLine(At(u - width / 2, v - depth / 2 + depth * i / along), At(u + width / 2, v - depth / 2 + depth * i / along), joints);
        }

        Outline(ground, 1.6f, colour);
    }
}
