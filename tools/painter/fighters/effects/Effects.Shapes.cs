/*
 * Paints shapes that effects are made of, each around its own origin with y growing downwards.
 * Nothing is kept between calls: paths and inks are made and released within each painting, and
 * irregular shapes come from fixed seeds, so they repeat from one painting to the next. Ink is
 * gathered first and put on the canvas by Draw, so the order of the Draw calls decides what lies
 * on top.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

public sealed partial class Effects
{
    private static void DrawVine(SKCanvas canvas, int seed)
    {
        // Seed 2 does not lean, seed 0 leans 18 to the right and seed 4 as far to the left. The
        // seed also adds height: for 3, 111 % 18 = 3 puts the tip at -103.
        var lean = (seed - 2) * -9f;
        SKPoint[] stem = [new(0, 2), new(lean + 10, -26), new(lean * 2 - 12, -56), new(lean * 2 + 8, -84 - seed * 37 % 24), new(lean * 2 - 4, -100 - seed * 37 % 18)];
        using var vine = new Ink();
        // Dark first at 8, then lighter at 5, which leaves a dark rim.
        vine.Stroke(Spline.Trace(stem, 40), 8, Pressure.Falling).Draw(canvas, Palette.Moss);
        vine.Stroke(Spline.Trace(stem, 40), 5, Pressure.Falling).Draw(canvas, SKColor.Parse("#7FBC70"));
        for (var t = 0.2f; t < 1; t += 0.16f)
        {
            canvas.DrawLeaves(Spline.At(stem, t), 19, (int)(t * 100) % 2 == 0 ? -30 : 210);
        }
    }

    /// <summary>A wave that breaks to the left.</summary>
    private static void DrawBillow(SKCanvas canvas)
    {
        using var wave = Shapes.Svg("M40,2 C44,-50 18,-98 -22,-100 C-50,-100 -62,-78 -56,-64 C-48,-74 -36,-74 -30,-64 C-22,-46 -38,-14 -64,2Z");
        canvas.FillWash(wave, SKColor.Parse("#A8DCE0"), SKColor.Parse("#3F94B4"), SKColor.Parse("#1D5F90"));
        canvas.DrawInk(wave, 1.6f, Palette.DeepAzurite.Dark(0.3f));
        using var foam = new Ink();
        for (var i = 1; i < 5; i++)
        {
            foam.Flow(2.4f, new(36 - i * 13, 0), new(34 - i * 12, -40), new(14 - i * 10, -80 + i * 5), new(-18 - i * 4, -92 + i * 8));
        }

        foam.Draw(canvas, Palette.Foam.Fade(0.75f));
        foreach (var (x, y, size) in new[] { (-56f, -66f, 9f), (-46f, -80f, 10f), (-32f, -94f, 10f), (-14f, -100f, 9f), (-38f, -64f, 7f), (4f, -96f, 7f) })
        {
            // The truncated x is the seed and differs for all six, so each curl keeps a shape of
            // its own.
            using var curl = Shapes.Blob(new(x, y), size, size * 0.9f, 0.15f, (int)x, 10);
            canvas.FillPlain(curl, Palette.Snow, Palette.Foam);
            canvas.DrawInk(curl, 1.1f, Palette.DeepSea.Fade(0.8f));
        }
    }

    private static void DrawLotus(SKCanvas canvas)
    {
        // The second row is drawn over the first, smaller and closer: its outer petals sit 24 from
        // the middle at 60 degrees, against 33 and 72.
        foreach (var row in new[] { 0, 1 })
        {
            for (var i = -3; i <= 3; i++)
            {
                canvas.Save();
                // Shift, then turn, then scale: in this order a petal turns about its own foot and
                // not about the flower's middle.
                canvas.Translate(i * (11 - row * 3), row * 4 - Math.Abs(i) * 1.5f);
                canvas.RotateDegrees(i * (24 - row * 4));
                canvas.Scale(1 - row * 0.18f);
                using var petal = Shapes.Svg("M0,4 C-11,-4 -10,-20 0,-32 C10,-20 11,-4 0,4Z");
                canvas.FillPlain(petal, SKColor.Parse("#E6FAE4"), SKColor.Parse("#74C89A"));
                canvas.DrawInk(petal, 0.9f, Palette.Moss);
                canvas.Restore();
            }
        }
    }

    private static void DrawBolt(SKCanvas canvas, int seed)
    {
        var random = new Random(seed);
        using var glow = new Ink();
        using var bolt = new Ink();
        var place = new SKPoint(0, 0);
        // Each step climbs at least 16, so the loop ends after 14 steps at most; the last can
        // reach -247, within the 256 that Thunder gives it.
        while (place.Y > -215)
        {
            // The 0.7 pulls the bolt back towards the axis so that it cannot wander off: from x 30
            // it restarts at 21 before the new jolt.
            var next = new SKPoint(place.X * 0.7f + random.Around(34), place.Y - random.Next(16, 34));
            bolt.Stroke(place, next, 0, 5, Pressure.Even);
            glow.Stroke(place, next, 0, 11, Pressure.Even);
            if (random.Next(3) == 0)
            {
                bolt.Stroke(next, new(next.X + random.Around(60), next.Y + random.Next(14, 40)), 0.1f, 3, Pressure.Falling);
            }

            place = next;
        }

        // Two inks are filled side by side above so that the whole glow can go down before any of
        // the bolt.
        glow.Draw(canvas, SKColor.Parse("#8A70E0").Fade(0.6f));
        bolt.Draw(canvas, SKColor.Parse("#FBF7FF"));
    }

    /// <summary>A soul with a face that has forgotten whose it was.</summary>
    private static void DrawWisp(SKCanvas canvas)
    {
        using var ghost = Shapes.Svg("M-12,-4 C-14,-22 12,-24 13,-4 C14,10 4,14 8,26 C12,36 24,34 30,28 C26,42 4,46 -2,30 C-6,20 -11,12 -12,-4Z");
        canvas.FillPlain(ghost, SKColor.Parse("#F0E4FA"), SKColor.Parse("#A888CC"), SKColor.Parse("#6A4A8C").Fade(0.4f));
        canvas.DrawInk(ghost, 1.1f, SKColor.Parse("#5A3A7C"));
        using var face = new Ink();
        face.Dot(new(-5, -6), 2.2f, 3.2f).Dot(new(4, -6), 2.2f, 3.2f).Dot(new(-0.5f, 3), 2, 3).Draw(canvas, SKColor.Parse("#3F2458"));
    }

    private static void DrawHole(SKCanvas canvas)
    {
        canvas.DrawGlow(default, 74, 74, SKColor.Parse("#3A3468").Fade(0.8f));
        using var arms = new Ink();
        for (var arm = 0; arm < 5; arm++)
        {
            var points = new SKPoint[24];
            for (var i = 0; i < points.Length; i++)
            {
                // Dividing by 23 lets the last of the 24 points reach t = 1, where the arm has
                // wound from radius 72 in to 26 over 3.4 radians, just over half a circle.
                var t = i / 23f;
                var (angle, reach) = (arm * MathF.Tau / 5 + t * 3.4f, 72 - 46 * t);
                points[i] = new(MathF.Cos(angle) * reach, MathF.Sin(angle) * reach);
            }

            arms.Stroke(points, 5);
        }

        arms.Draw(canvas, SKColor.Parse("#9A8AD0").Fade(0.85f));
        using var dark = new Ink();
        dark.Dot(default, 31, 31).Draw(canvas, Palette.Gold);
        // Covering a gold dot of 31 with a dark one of 28.5 leaves a thin golden ring.
        dark.Dot(default, 28.5f, 28.5f).Draw(canvas, SKColor.Parse("#0E1026"));
    }
}
