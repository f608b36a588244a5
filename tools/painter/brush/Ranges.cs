namespace Cangming.Painter.Brush;

public static class Ranges
{
    /// <summary>A long chain of far hills that stand in mist: one colour, paler towards its foot.</summary>
    public static void DrawRange(this SKCanvas canvas, SKRect area, float roughness, int seed, SKColor colour)
    {
        var points = new List<SKPoint> { new(area.Left, area.Bottom) };
        for (var x = area.Left; x <= area.Right + 4; x += 4)
        {
            var t = x / area.Height;
            var swell = 0.5f + 0.55f * Noise.At(t * 0.35f, 0.5f, seed);
            // Sharp above and round below, as ridges are.
            var ridge = 1 - MathF.Abs(Noise.Layered(t * 0.9f, 3.5f, 4, seed + 1)) * 1.5f;
            points.Add(new(x, area.Bottom - area.Height * Math.Clamp(swell * (1 - roughness) + swell * ridge * roughness, 0.03f, 1)));
        }

        points.Add(new(area.Right, area.Bottom));
        using var hills = Shapes.Straight(true, [.. points]);
        canvas.FillPlain(hills, colour, colour, colour.Fade(0.85f), colour.Fade(0));
        using var crest = Shapes.Straight(false, [.. points[1..^1]]);
        canvas.DrawInk(crest, 2, colour.Dark(0.3f).Fade(0.35f));
    }
}
