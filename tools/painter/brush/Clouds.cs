/*
 * Paints mist from overlapping glows, and clouds from a flat tail with five round curls on it.
 * Sizes are parts of the given width, and chance comes from a generator made anew from the seed,
 * so the same arguments give the same shapes. The order of the random calls therefore counts: one
 * more in between changes all that follow.
 */
namespace Cangming.Painter.Brush;

public static class Clouds
{
    /// <summary>A long bank of mist that hides the feet of things.</summary>
    public static void DrawMist(this SKCanvas canvas, SKPoint centre, float width, float height, int seed, float opacity = 0.7f)
    {
        var random = new Random(seed);
        for (var i = 0; i < 12; i++)
        {
            // Thick in the middle, thin at the ends, in lumps: a plain bar would look like a lamp.
            var side = random.Around(0.5f);
            var size = random.Next(0.5f, 1) * (1 - MathF.Abs(side));
            // Side lies between -0.5 and 0.5, so the centres of the glows stay within the width;
            // at the very ends size is halved.
            var place = new SKPoint(centre.X + side * width, centre.Y + random.Around(0.5f) * height);
            canvas.DrawGlow(place, width * 0.26f * size, height * size, Palette.Mist.Fade(opacity * 0.4f));
        }
    }

    /// <summary>A cloud of good omen: curls on a long flat tail, bound in gold.</summary>
    public static void DrawCloud(this SKCanvas canvas, SKPoint centre, float width, int seed, SKColor? colour = null)
    {
        var random = new Random(seed);
        var white = colour ?? Palette.Mist;
        var line = Math.Max(1, width / 140);
        using var gold = new Ink();
        var curls = new List<(SKPoint Centre, float Radius)>();
        for (var i = 0; i < 5; i++)
        {
            var t = i / 4f - 0.5f;
            // Over the five curls t runs from -0.5 to 0.5: before chance, the middle one has a
            // radius of 0.15 of the width, the outer ones 0.095.
            var radius = width * (0.15f - 0.22f * t * t) * random.Next(0.85f, 1.1f);
            curls.Add((new(centre.X + t * width * 0.62f, centre.Y - radius * 0.75f), radius));
        }

        using var tail = Shapes.Svg("M-0.5,0.03 C-0.36,-0.09 -0.2,-0.08 0,-0.08 C0.2,-0.08 0.36,-0.09 0.5,0 C0.34,0.05 0.2,0.02 0.05,0.055 C-0.1,0.09 -0.3,0.02 -0.5,0.03Z");
        using var lower = new SKPathBuilder();
        lower.AddPath(tail, SKMatrix.CreateScale(width, width).PostConcat(SKMatrix.CreateTranslation(centre.X, centre.Y)));
        using var foot = lower.Detach();
        // The line comes first, so that the fill covers what of it lies inside the shape.
        canvas.DrawInk(foot, line * 2.6f, Palette.DeepGold);
        canvas.FillPlain(foot, white, white.Mix(Palette.Shallows, 0.35f));
        // From the highest to the lowest, so that lower curls overlap those above. Each gets its
        // gold spiral at once, or the spiral would show through the next curl.
        foreach (var (place, radius) in curls.OrderBy(curl => curl.Centre.Y))
        {
            using var round = Shapes.Blob(place, radius, radius * 0.92f, 0.08f, random.Next());
            canvas.DrawInk(round, line * 2.6f, Palette.DeepGold);
            canvas.FillPlain(round, white.Light(0.6f), white, white.Mix(Palette.Shallows, 0.5f));
            gold.Stroke(Curl(place, radius * 0.72f, place.X < centre.X), line * 1.5f, Pressure.Falling).Draw(canvas, Palette.DeepGold.Fade(0.8f));
        }
    }

    private static SKPoint[] Curl(SKPoint centre, float radius, bool left)
    {
        var points = new SKPoint[26];
        for (var i = 0; i < points.Length; i++)
        {
            var t = i / (points.Length - 1f);
            // Winds inwards from 0.4 to 8.6 radians, about 1.3 turns, while the reach shrinks to
            // 0.14 of the radius.
            var (angle, reach) = (0.4f + t * 8.2f, radius * (1 - 0.86f * t));
            points[i] = new(centre.X + (left ? -1 : 1) * MathF.Cos(angle) * reach, centre.Y + MathF.Sin(angle) * reach * 0.9f);
        }

        return points;
    }
}
