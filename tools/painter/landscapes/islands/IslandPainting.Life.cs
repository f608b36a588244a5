/*
 * Adds the small signs of life: bridges, meadow plants and a few roofs. DrawBridges and DrawMeadow
 * paint at once, gathering strokes in Ink, while AddVillage only queues pavilions in sights for
 * DrawSights. Wander supplies the winding lines that the paths and brooks follow.
 */
namespace Cangming.Painter.Landscapes;

public sealed partial class IslandPainting
{
    /// <summary>Planks wherever a path crosses water.</summary>
    private void DrawBridges(SKPoint[] path)
    {
        var wide = 30 * MathF.Sqrt(near);
        using var planks = new Ink();
        for (var start = 0; start < path.Length; start++)
        {
            var end = start;
            // Afterwards end is the first point past the low run. If points 5 to 8 are low, start
            // is 5, end is 9 and the bridge spans points 4 to 9.
            while (end < path.Length && coast.Dry(path[end].X, path[end].Y) < 14)
            {
                end++;
            }

            // A single low point gets no bridge.
            if (end - start < 2)
            {
                continue;
            }

            // Takes one point beyond the run on either side, so the deck rests on the banks; the
            // clamps serve a path that starts or ends in water.
            var (from, to) = (path[Math.Max(0, start - 1)], path[Math.Min(end, path.Length - 1)]);
            planks.Stroke(from, to, 0, wide * 1.25f, Pressure.Even).Draw(canvas, Palette.Earth.Dark(0.5f));
            planks.Stroke(from, to, 0, wide, Pressure.Even).Draw(canvas, SKColor.Parse("#B98A55"));
            // The direction of the bridge turned by a quarter; the next line scales it to half the
            // width, so place - across and place + across are the two ends of a plank.
            var across = new SKPoint(-(to - from).Y, (to - from).X);
            across = new(across.X / across.Length * wide / 2, across.Y / across.Length * wide / 2);
            // The step is a share of the length, which keeps the gap between planks the same on
            // short and long bridges.
            for (var t = 0.04f; t < 1; t += 9 * MathF.Sqrt(near) / (to - from).Length)
            {
                var place = new SKPoint(from.X + (to.X - from.X) * t, from.Y + (to.Y - from.Y) * t);
                planks.Stroke(place - across, place + across, 0, 2, Pressure.Even);
            }

            planks.Draw(canvas, Palette.Earth.Dark(0.35f));
            start = end;
        }
    }

    private SKPoint[] Wander(SKPoint from, SKPoint to)
    {
        var way = to - from;
        // One step for every 16 of length, but at least 8: a way of 320 gets 20 steps and 21
        // points.
        var steps = Math.Max(8, (int)(way.Length / 16));
        return [.. Enumerable.Range(0, steps + 1).Select(i => i / (float)steps).Select(t =>
        {
            // The sine is zero at both ends, so the line still meets from and to. DrawBrooks asks
            // for the same line twice and needs the same bend, so nothing here comes from random.
            var out_ = 0.35f * MathF.Sin(MathF.PI * t) * Noise.At(t * 2.2f, 0.5f, (int)from.X);
            return new SKPoint(from.X + way.X * t + way.Y * out_, from.Y + way.Y * t - way.X * out_ * 0.6f);
        })];
    }

    /// <summary>Tufts of grass, flowers and pebbles, in drifts.</summary>
    private void DrawMeadow()
    {
        using var dark = new Ink();
        using var light = new Ink();
        using var flowers = new Ink();
        var size = 13 * near;
        for (var y = 0f; y < layout.Height; y += 17 * near)
        {
            for (var x = 0f; x < layout.Width; x += 30 * near)
            {
                var place = new SKPoint(x + random.Around(26) * near, y + random.Around(14) * near);
                var drift = Noise.Layered(place.X / 170, place.Y / 90, 2, 31);
                // With a drift of 0 about 35 places in 100 get a tuft, with 0.28 about 63. The
                // second test keeps tufts off paths of sand, the rim and the sea.
                if (random.NextSingle() > 0.35f + drift || coast.Grass(place.X, place.Y) < 12)
                {
                    continue;
                }

                var ink = random.Next(3) == 0 ? light : dark;
                for (var blade = -1; blade <= 1; blade++)
                {
                    ink.Stroke(place, new(place.X + blade * size * 0.42f + random.Around(3), place.Y - size * (1.1f - 0.3f * Math.Abs(blade))), blade * 0.12f, size * 0.17f, Pressure.Falling);
                }

                if (drift > 0.28f && random.Next(3) == 0)
                {
                    flowers.Dot(new(place.X + random.Around(12), place.Y - size * 0.7f), size * 0.16f, size * 0.14f);
                }
            }
        }

        // Strokes from the whole meadow are drawn in one go per ink, so light tufts lie over dark
        // ones and all flowers share one colour.
        dark.Draw(canvas, climate.Grass[0].Dark(0.18f).Fade(0.75f));
        light.Draw(canvas, climate.Grass[2].Light(0.3f).Fade(0.8f));
        flowers.Draw(canvas, random.Pick(Palette.Snow, Palette.Blossom, Palette.Gold));
    }

    /// <summary>From afar, roofs show where people live.</summary>
    private void AddVillage()
    {
        var tiles = new[] { SKColor.Parse("#2F5F7A"), SKColor.Parse("#2F7A68"), SKColor.Parse("#7A3F2F") };
        foreach (var (site, i) in layout.Sites.Where(site => site.Type < 3).Select((site, i) => (site, i)))
        {
            var place = layout.PointOf(site.Centre);
            // Only every other site gets a roof, and the first is the largest. As i is even, the
            // tiles come in the order 0, 2, 1. The action keeps its own i and place for later.
            if (i % 2 == 0)
            {
                sights.Add((place.Y, () => canvas.DrawPavilion(new(place.X, place.Y + 20), (i == 0 ? 92 : 66) * near, i == 0 ? 2 : 1, tiles[i % 3])));
            }
        }
    }
}
