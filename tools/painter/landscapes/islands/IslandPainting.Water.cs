/*
 * Paints the water: open sea, foam along the coast, and brooks that link a river to the sea and
 * the hills. All of it goes straight to the canvas, so the order of calls decides what covers
 * what. Break cuts a long line into strokes with gaps, and DrawPaths uses it too for the edges of
 * paths.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    private void DrawSea()
    {
        canvas.DrawBlend(Panel, 16, (x, y) =>
        {
            // Dry is negative out at sea: at -230 the shore tint is gone, at -115 shore is 0.5 and
            // the tint 0.21, as the square keeps it close to land.
            var shore = Math.Clamp(1 + coast.Dry(x, y) / 230, 0, 1);
            var cloud = Noise.Layered(x / 420, y / 170, 3, 40);
            var open = Palette.Sea.Mix(cloud > 0 ? Palette.Shallows : Palette.DeepSea, MathF.Abs(cloud) * 0.5f);
            return open.Mix(SKColor.Parse("#A9D3C0"), shore * shore * 0.85f);
        });
        canvas.DrawWaves(Panel, 46, layout.StaticRes, Palette.Foam.Fade(0.3f));
    }

    /// <summary>Lines of foam around the coast, the outer ones fainter and more broken.</summary>
    private void DrawFoam(Contours dry)
    {
        using var ink = new Ink();
        foreach (var (distance, strength) in new[] { (16f, 0.95f), (36f, 0.6f), (64f, 0.35f) })
        {
            foreach (var line in dry.At(-distance * near))
            {
                Break(ink, line, strength, (5 - distance * 0.03f) * near);
            }

            // Drawn inside the loop, because each distance has its own strength.
            ink.Draw(canvas, Palette.Foam.Fade(strength));
        }
    }

    /// <summary>A river begins in the heights behind it and reaches the sea in front as a brook that one steps over.</summary>
    private void DrawBrooks()
    {
        using var ink = new Ink();
        var heights = layout.Blocked.Where(place => place.Height > 0).Select(place => layout.OvalOf(place.Area)).ToList();
        foreach (var river in layout.Blocked.Where(place => place.Kind == "river").Select(place => layout.OvalOf(place.Area)))
        {
            foreach (var side in new[] { -1, 1 })
            {
                // Starts a little inside the river's oval, so that no gap shows between river and
                // brook.
                var end = river.Y + side * river.RadiusY * 0.94f;
                var from = new SKPoint(river.X, end);
                var to = new SKPoint(from.X, end + side * 60);
                // Lengthens the brook by 8 at a time until it is 20 out at sea or inside a hill,
                // where the mountain painted later can hide its end.
                while (coast.Dry(to.X, to.Y) > -20 && !heights.Exists(height => height.Depth(to.X, to.Y) > 0))
                {
                    to.Y += side * 8;
                }

                ink.Stroke(Wander(from, to), 26 * MathF.Sqrt(near), Pressure.Even).Draw(canvas, climate.Grass[0].Dark(0.25f));
                // The same line again but narrower, which leaves the dark stroke visible as a bank
                // on both sides.
                ink.Stroke(Wander(from, to), 17 * MathF.Sqrt(near), Pressure.Even).Draw(canvas, SKColor.Parse("#7FC4BC"));
            }
        }
    }

    private void Break(Ink ink, SKPoint[] line, float density, float width)
    {
        for (var start = 0; start < line.Length;)
        {
            var end = Math.Min(line.Length, start + random.Next(10, 46));
            // Drops scraps of four points or fewer, as can remain at the end of a line.
            if (end - start > 4)
            {
                ink.Stroke(line.AsSpan(start..end), width);
            }

            // The gap ranges from -2, a slight overlap, up to 2 points at a density of 0.95 and up
            // to 14 at 0.35.
            start = end + (int)(random.Next(0, 20) * (1.2f - density)) - 2;
        }
    }
}
