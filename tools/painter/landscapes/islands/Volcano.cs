/*
 * Paints a volcano from back to front: smoke, cone, gullies, fire and a gold line along the crest.
 * Draw places the mouth as an oval near the summit, and both DrawSmoke and DrawFire measure from
 * it. The outline in flank serves the cone, the gullies and the crest alike. One random source is
 * handed from smoke to gullies to fire, so a change in an earlier part also alters the later ones.
 */
namespace Cangming.Painter.Landscapes;

/// <summary>A broken cone with fire in its mouth and a leaning column of smoke.</summary>
public sealed record Volcano(Oval Foot, float Height, int Seed)
{
    private static readonly SKColor Fire = SKColor.Parse("#E8793A");

    public void Draw(SKCanvas canvas)
    {
        var random = new Random(Seed);
        var mouth = new Oval(Foot.X + Foot.RadiusX * 0.04f, Foot.Y - Height * 0.86f, Foot.RadiusX * 0.24f, Foot.RadiusX * 0.07f);
        DrawSmoke(canvas, random, mouth);

        var flank = new List<SKPoint>();
        // The bound lies a little above 1 so that rounding in the repeated sum does not lose the
        // last point on the right.
        for (var t = -1f; t <= 1.001f; t += 0.04f)
        {
            var out_ = MathF.Abs(t);
            // Inside 0.24 the lip sags towards the middle, from about 0.89 to 0.83 before noise.
            // Outside, the slope falls from 0.94 to 0 and steepens upwards: halfway down, at 0.62,
            // it has only 0.33. The inner Max keeps Pow from a negative base if t slips past 1.
            var rise = out_ < 0.24f
                ? 0.9f + 0.1f * Noise.At(t * 14, 0.5f, Seed) - 0.07f * MathF.Cos(t * 6)
                : 0.94f * MathF.Pow(Math.Max(0, 1 - out_) / 0.76f, 1.5f) + 0.03f * Noise.At(t * 12, 2.5f, Seed);
            // Noise may push the rise below zero near the foot; it is held at the foot line.
            flank.Add(new(Foot.X + t * Foot.RadiusX, Foot.Y - Height * Math.Max(0, rise)));
        }

        using var cone = Shapes.Soft(false, [.. flank, new(Foot.X + Foot.RadiusX * 0.5f, Foot.Y + Foot.RadiusY * 0.5f), new(Foot.X - Foot.RadiusX * 0.5f, Foot.Y + Foot.RadiusY * 0.5f)]);
        canvas.FillMineral(cone, SKColor.Parse("#7A4A3C"), SKColor.Parse("#54403E"), SKColor.Parse("#5C5650"), SKColor.Parse("#79785F"), SKColor.Parse("#869160").Fade(0));
        using var ink = new Ink();
        for (var i = 3; i < flank.Count - 3; i++)
        {
            var slope = (flank[i].X - Foot.X) / Foot.RadiusX;
            for (var start = 0.03f; start < 0.8f; start += random.Next(0.12f, 0.3f))
            {
                // Gullies start at a share of the way down to the foot line and take at most 0.4
                // of what is left, so they never cross it.
                var from = new SKPoint(flank[i].X + slope * start * Foot.RadiusX * 0.5f, flank[i].Y + (Foot.Y - flank[i].Y) * start);
                var length = (Foot.Y - from.Y) * random.Next(0.15f, 0.4f);
                ink.Stroke(from, new(from.X + slope * length * 0.7f, from.Y + length), random.Around(0.08f), 5, Pressure.Falling);
            }
        }

        ink.Draw(canvas, SKColor.Parse("#1A1614").Fade(0.4f));
        DrawFire(canvas, random, mouth);
        using var crest = Shapes.Soft(false, [.. flank]);
        canvas.DrawGold(crest, 2.5f);
    }

    private void DrawFire(SKCanvas canvas, Random random, Oval mouth)
    {
        canvas.DrawGlow(mouth.Centre, mouth.RadiusX * 1.9f, mouth.RadiusX * 0.9f, Fire.Fade(0.75f));
        using var pool = Shapes.Blob(mouth.Centre, mouth.RadiusX * 0.8f, mouth.RadiusY, 0.3f, Seed);
        canvas.FillPlain(pool, SKColor.Parse("#FFD98A"), Fire);
        using var ink = new Ink();
        // Each stream has its place across the mouth, its length as a share of Height, and its
        // width. The longest, 0.85, ends just above the foot line, since the mouth lies 0.86 up.
        foreach (var (side, length, width) in new[] { (-0.4f, 0.62f, 20f), (0.15f, 0.85f, 26f), (0.6f, 0.45f, 16f) })
        {
            var points = Enumerable.Range(0, 24).Select(i => i / 23f).Select(t => new SKPoint(
                mouth.X + mouth.RadiusX * side * (1 + 2.6f * t * length) + 16 * Noise.At(t * 6, side * 9, Seed), mouth.Y + Height * length * t)).ToArray();
            ink.Stroke(points, width, Pressure.Falling).Draw(canvas, SKColor.Parse("#B5432A"));
            // The bright core covers 18 of the 24 points, so the lower end looks cooled.
            ink.Stroke(points.AsSpan(0, 18), width * 0.5f, Pressure.Falling).Draw(canvas, SKColor.Parse("#FFC36A"));
        }

        for (var spark = 0; spark < 26; spark++)
        {
            ink.Dot(new(mouth.X + random.Around(mouth.RadiusX * 1.6f), mouth.Y - random.NextSingle() * Height * 0.22f), random.Next(1.5f, 4), random.Next(1.5f, 4));
        }

        ink.Draw(canvas, SKColor.Parse("#FFB65A"));
    }

    private void DrawSmoke(SKCanvas canvas, Random random, Oval mouth)
    {
        // The highest puff is centred at least 30 below the canvas top: with the mouth at 200 and
        // a Height of 400, the column rises 170, not 248.
        var top = Math.Min(mouth.Y - 30, Height * 0.62f);
        // The farthest puffs come first, so that the denser ones at the mouth overlap them.
        for (var i = 15; i >= 0; i--)
        {
            var t = i / 15f;
            var radius = mouth.RadiusX * (0.55f + 0.95f * t) * random.Next(0.8f, 1.1f);
            var centre = new SKPoint(mouth.X + mouth.RadiusX * 2.6f * MathF.Pow(t, 1.4f) + random.Around(0.3f) * radius, mouth.Y - top * t);
            using var puff = Shapes.Blob(centre, radius, radius * 0.75f, 0.25f, random.Next());
            var grey = SKColor.Parse("#8C7F78").Mix(SKColor.Parse("#CFCBBE"), t);
            // The red glow from below is gone once t passes 0.45.
            canvas.FillPlain(puff, grey.Light(0.35f).Fade(0.95f - 0.5f * t), grey.Fade(0.9f - 0.5f * t), SKColor.Parse("#A05F48").Mix(grey, Math.Min(1, t * 2.2f)).Fade(0.85f - 0.5f * t));
        }
    }
}
