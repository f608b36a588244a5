/*
 * Paints what lies over or under a robe, at fixed positions that match one size of figure; callers
 * choose mainly colours and metal. Fur, rushes and plates are built from many small pieces, the
 * rest from a few shapes and ribbons. Within each method, later pieces cover earlier ones, and
 * rows that hang like tiles are therefore painted from the lowest up. The methods share no state
 * and can be called separately, but the order of calls decides which lies on top.
 */
namespace Cangming.Painter.People;

/// <summary>What is worn over robes, and under them.</summary>
public static class Mantles
{
    /// <summary>Fur along both sides of the neck and down the front.</summary>
    public static void DrawFur(this SKCanvas canvas, SKColor colour)
    {
        // A fixed seed gives the same fur on each drawing. Both sides draw from this one sequence,
        // so a change to the number of hairs on the first also changes the second.
        var random = new Random(9);
        foreach (var line in new SKPoint[][]
        {
            [new(131, 272), new(112, 292), new(112, 326), new(140, 366), new(176, 404)],
            [new(201, 270), new(220, 290), new(218, 326), new(186, 366), new(148, 408)],
        })
        {
            using var pelt = new Ink();
            using var dark = new Ink();
            using var light = new Ink();
            pelt.Stroke(Spline.Trace(line, 60), 27, Pressure.Even);
            for (var i = 0; i < 560; i++)
            {
                // Hairs lie outwards and down from the middle, the outer ones over the edge.
                var place = Spline.At(line, random.NextSingle());
                var side = random.Next(-1, 1);
                SKPoint root = new(place.X + side * 11, place.Y + random.Around(5));
                SKPoint tip = new(root.X + side * 7, root.Y + random.Next(5, 9));
                // Each hair goes into the pelt as well as into the dark or light ink, so the
                // pelt's own outline is ragged and the thinner strokes have fur beneath them.
                pelt.Stroke(root, tip, side * 0.1f, 3, Pressure.Falling);
                (i % 3 == 0 ? dark : light).Stroke(root, tip, side * 0.1f, 1.2f, Pressure.Falling);
            }

            // The shadow is painted before this side's fur, so only what reaches beyond the fur is
            // seen.
            canvas.DrawGlow(new(line[2].X, line[2].Y + 8), 26, 60, Palette.GreenInk.Fade(0.25f));
            pelt.Draw(canvas, colour);
            dark.Draw(canvas, colour.Dark(0.4f).Fade(0.45f));
            light.Draw(canvas, colour.Light(0.7f).Fade(0.7f));
        }
    }

    /// <summary>A cape of rushes against the rain.</summary>
    public static void DrawRushes(this SKCanvas canvas)
    {
        var random = new Random(6);
        // Rows start 20 apart and each stalk falls 34 to 49, so the rows overlap. Going from 3 to
        // 0 lets each upper row cover the roots of the one below.
        for (var row = 3; row >= 0; row--)
        {
            using var dark = new Ink();
            using var light = new Ink();
            for (var i = 0; i < 150; i++)
            {
                var t = i / 149f;
                var shoulder = Spline.At([new(6, 372), new(48, 330), new(112, 304), new(128, 300), new(204, 299), new(220, 302), new(284, 328), new(318, 372)], t);
                // Leaves the neck free: of the 150 stalks in a row, numbers 63 to 86 are skipped.
                if (t is > 0.42f and < 0.58f)
                {
                    continue;
                }

                var out_ = t < 0.5f ? -1 : 1;
                var root = new SKPoint(shoulder.X, shoulder.Y + row * 20 - 6);
                var tip = new SKPoint(root.X + out_ * random.Next(2, 12), root.Y + random.Next(34, 50));
                (i % 2 == 0 ? dark : light).Stroke(root, tip, 0.05f, random.Next(3, 5), Pressure.Falling);
            }

            dark.Draw(canvas, SKColor.Parse("#8A6A34"));
            light.Draw(canvas, SKColor.Parse("#CDAE68"));
        }
    }

    /// <summary>Plates of lacquer on the shoulders, tied with red cord.</summary>
    public static void DrawPlates(this SKCanvas canvas, Metal metal)
    {
        foreach (var side in new[] { -1, 1 })
        {
            // The lowest row comes first, so the plates above overlap it.
            for (var row = 3; row >= 0; row--)
            {
                for (var i = 0; i < 5; i++)
                {
                    canvas.Save();
                    // Counting outwards from the middle at 163, i squared makes the plates sink
                    // faster towards the arm. On the right, i = 2 in row 1 lies at x 163 + 78 + 34
                    // + 3 = 278 and y 318 + 7.6 + 21 = 346.6, turned by 22 degrees.
                    canvas.Translate(163 + side * (78 + i * 17 + row * 3), 318 + i * i * 1.9f + row * 21);
                    canvas.RotateDegrees(side * (8 + i * 7));
                    using var plate = Shapes.Svg("M-10,-6 H10 V16 C5,22 -5,22 -10,16Z");
                    metal.Fill(canvas, plate, 1.4f);
                    using var cord = new Ink();
                    cord.Stroke(new(-4, 0), new(4, 0), 0, 2.2f, Pressure.Even).Draw(canvas, Palette.Cinnabar);
                    canvas.Restore();
                }
            }
        }
    }

    /// <summary>An embroidered collar of cloud-shaped lobes.</summary>
    public static void DrawCloudCollar(this SKCanvas canvas, SKColor silk, SKColor lining)
    {
        // The lobes at the sides come before the one in the middle, which lies over them. The yoke
        // is painted afterwards and covers their upper parts.
        foreach (var (x, y, turn) in new[] { (78f, 318f, 62f), (250f, 315f, -62f), (112f, 348f, 30f), (216f, 346f, -30f), (163f, 366f, 0f) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            using var lobe = Shapes.Svg("M-25,-20 C-32,-4 -30,10 -17,12 C-18,22 -8,26 0,33 C8,26 18,22 17,12 C30,10 32,-4 25,-20Z");
            canvas.FillMineral(lobe, silk.Light(0.2f), silk);
            canvas.DrawGold(lobe, 2.2f);
            canvas.DrawFlower(new(0, 8), 8, lining, 1, 6);
            canvas.Restore();
        }

        // Neck and hem both run from left to right, so the same fraction on each gives points that
        // face each other. The curls below depend on this.
        SKPoint[] neck = [new(118, 296), new(126, 326), new(163, 350), new(200, 326), new(210, 294)];
        SKPoint[] hem = [new(84, 312), new(104, 340), new(163, 372), new(224, 338), new(244, 308)];
        using var yoke = Shapes.Straight(true, [.. Spline.Trace(neck, 30), .. Spline.Trace(hem, 30).Reverse()]);
        canvas.FillMineral(yoke, silk.Light(0.1f), silk.Dark(0.1f));
        canvas.DrawGold(yoke, 2);
        using var curls = new Ink();
        // Starts at 1 and stops at 11, which leaves both ends of the yoke free and gives eleven
        // curls halfway between neck and hem.
        for (var i = 1; i < 12; i++)
        {
            var place = Shapes.Middle(Spline.At(neck, i / 12f), Spline.At(hem, i / 12f));
            curls.Flow(1.4f, new(place.X - 6, place.Y + 3), new(place.X - 2, place.Y - 5), new(place.X + 4, place.Y - 1), new(place.X, place.Y + 2));
        }

        curls.Draw(canvas, Palette.Gold);
    }

    /// <summary>A long scarf of gauze over both shoulders.</summary>
    public static void DrawScarf(this SKCanvas canvas, SKColor gauze)
    {
        canvas.DrawRibbon(gauze.Fade(0.82f), 30, new(126, 296), new(82, 322), new(54, 352), new(66, 408));
        canvas.DrawRibbon(gauze.Fade(0.82f), 30, new(204, 294), new(250, 318), new(280, 350), new(262, 408));
    }

    /// <summary>The high skirt that begins above the breast, held by a band.</summary>
    public static void DrawHighSkirt(this SKCanvas canvas, SKColor cloth, SKColor band)
    {
        using var skirt = Spline.Through(true, new(88, 352), new(126, 345), new(162, 349), new(204, 344), new(240, 350), new(250, 420), new(80, 420));
        canvas.FillMineral(skirt, cloth.Light(0.15f), cloth, cloth.Dark(0.1f));
        canvas.DrawInk(skirt, 1.4f, cloth.Dark(0.7f));
        using var pleats = new Ink();
        for (var x = 104; x < 234; x += 11)
        {
            // The foot moves away from the middle at 164 in proportion to its distance: a pleat at
            // 104 leans 8.4 to the left, one at 225 about 8.5 to the right.
            pleats.Stroke(new(x, 364), new(x + (x - 164) * 0.14f, 408), 0.02f, 1.4f, Pressure.Falling);
        }

        pleats.Draw(canvas, cloth.Dark(0.5f).Fade(0.6f));
        // Painted after the pleats to cover the skirt's upper edge, with the bow on top of it.
        canvas.DrawRibbon(band, 15, new(90, 359), new(128, 354), new(164, 357), new(206, 353), new(240, 358));
        canvas.DrawBow(new(166, 358), 17, band);
    }

    /// <summary>The hilt of a sword that is carried on the back.</summary>
    public static void DrawHilt(this SKCanvas canvas, Metal metal)
    {
        canvas.Save();
        canvas.Translate(268, 316);
        canvas.RotateDegrees(28);
        using var grip = Shapes.Svg("M-5,-58 H5 L6,20 H-6Z");
        // The grip is wood whatever metal is passed in; only guard and pommel take that.
        Metal.Wood.Fill(canvas, grip, 1.6f);
        using var wrap = new Ink();
        for (var y = -52; y < -14; y += 7)
        {
            wrap.Stroke(new(-5, y), new(5, y + 5), 0, 1.8f, Pressure.Even);
        }

        wrap.Draw(canvas, SKColor.Parse("#2E2018"));
        using var guard = Shapes.Svg("M-19,-12 C-10,-18 10,-18 19,-12 C16,-4 8,-6 0,-2 C-8,-6 -16,-4 -19,-12Z");
        metal.Fill(canvas, guard, 1.6f);
        using var pommel = Shapes.Svg("M-8,-58 C-8,-70 8,-70 8,-58 C5,-54 -5,-54 -8,-58Z");
        metal.Fill(canvas, pommel, 1.6f);
        canvas.Restore();
        // Drawn after the restore, so these are canvas positions: moving or turning the hilt above
        // does not carry the ribbon along.
        canvas.DrawRibbon(Palette.Cinnabar, 5, new(299, 258), new(308, 274), new(300, 296), new(306, 322));
    }

    /// <summary>Beads of wood or stone around the neck.</summary>
    public static void DrawBeads(this SKCanvas canvas, SKColor colour, float radius = 4.6f)
    {
        SKPoint[] string_ = [new(120, 300), new(122, 334), new(140, 366), new(162, 378), new(188, 364), new(208, 332), new(210, 298)];
        // Smaller beads mean more of them: radius 4.6 gives 41 steps and so 42 beads, since both
        // ends get one. Number 20 is then the gold one, half as large again.
        var count = (int)(190 / radius);
        for (var i = 0; i <= count; i++)
        {
            canvas.DrawGem(Spline.At(string_, i / (float)count), i == count / 2 ? radius * 1.5f : radius, i == count / 2 ? Palette.Gold : colour);
        }
    }
}
