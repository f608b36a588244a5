/*
 * Paints what goes over or beside the hair: cloths, loose locks, flowers and a lotus crown. The
 * methods use fixed head coordinates, except for the lotus, which is placed by its foot. Later
 * strokes cover earlier ones, so the order of calls within a method decides what lies in front. A
 * method that clips or moves the canvas restores it before it goes on.
 */
namespace Cangming.Painter.People;

/// <summary>Knots, cloths and flowers that several styles share.</summary>
public static class HeadWear
{
    public static void DrawWrappedKnot(this SKCanvas canvas, SKColor cloth)
    {
        // The loose tail goes first, so that the knot covers the place where it starts.
        canvas.DrawRibbon(cloth, 8, new(172, 70), new(196, 72), new(208, 92), new(222, 98));
        using var knot = Spline.Through(true, new(150, 76), new(144, 62), new(147, 46), new(160, 38), new(178, 39), new(189, 50), new(188, 64), new(182, 76), new(166, 80));
        canvas.FillMineral(knot, cloth.Light(0.25f), cloth, cloth.Dark(0.2f));
        canvas.DrawInk(knot, 1.6f, cloth.Dark(0.7f));
        using var folds = new Ink();
        folds.Flow(1.4f, new(152, 72), new(146, 56), new(152, 42)).Flow(1.4f, new(160, 74), new(158, 60), new(166, 46)).Flow(1.4f, new(172, 74), new(178, 62), new(176, 48)).Flow(1.3f, new(181, 70), new(187, 58), new(183, 48)).Draw(canvas, cloth.Dark(0.55f).Fade(0.8f));
        // Laid on last, to cover the feet of the folds and the lower edge of the knot.
        canvas.DrawRibbon(cloth.Dark(0.2f), 9, new(146, 72), new(166, 78), new(188, 71));
    }

    public static void DrawKerchief(this SKCanvas canvas, SKColor cloth, bool flowered = true)
    {
        canvas.DrawRibbon(cloth, 12, new(222, 136), new(246, 150), new(250, 176), new(264, 190));
        canvas.DrawRibbon(cloth, 12, new(222, 136), new(252, 138), new(266, 154), new(284, 158));
        // The lower edge runs from left to right and the upper edge back again, so the joined
        // points go round the cloth without crossing.
        using var shape = Shapes.Straight(true, [.. Spline.Trace([new(98, 142), new(116, 124), new(146, 116), new(186, 120), new(228, 142)], 24), .. Spline.Trace([new(238, 118), new(212, 84), new(170, 72), new(128, 78), new(100, 108)], 24)]);
        canvas.FillMineral(shape, cloth.Light(0.2f), cloth, cloth.Dark(0.12f));
        canvas.Save();
        // Keeps the blossoms inside the cloth. The clip is lifted before the outline is inked, as
        // it would cut away the outer part of that line.
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        if (flowered)
        {
            Weaves.Blossoms(cloth.Light(0.6f).ToString(), 0.6f)(canvas, shape);
        }

        canvas.Restore();
        canvas.DrawInk(shape, 1.6f, cloth.Dark(0.7f));
        using var folds = new Ink();
        folds.Flow(1.3f, new(222, 132), new(190, 104), new(150, 100)).Flow(1.2f, new(226, 126), new(200, 92), new(168, 84)).Draw(canvas, cloth.Dark(0.6f).Fade(0.7f));
    }

    public static void DrawTousled(this SKCanvas canvas)
    {
        // Each entry is a tip and a width. Roots lie at 0.15 of the tip's distance from x 154, so
        // the locks fan out: tip 92 gives x 144.7, 114.8, 96.8 and 92 on the way down. The middle
        // locks come last and lie on top.
        foreach (var (x, y, width) in new[] { (92f, 150f, 24f), (240f, 150f, 26f), (204f, 140f, 28f), (112f, 138f, 26f), (182f, 132f, 28f), (130f, 130f, 26f), (164f, 134f, 28f), (148f, 128f, 22f) })
        {
            canvas.DrawLock(width, new(154 + (x - 154) * 0.15f, 76), new(152 + (x - 152) * 0.62f, 96), new(152 + (x - 152) * 0.92f, 124), new(x, y));
        }
    }

    public static void DrawTempleLocks(this SKCanvas canvas, float foot)
    {
        canvas.DrawLock(8, new(105, 140), new(97, 186), new(102, 240), new(94, foot));
        // Ends 6 lower than the left lock: foot 290 gives tips at y 290 and 296.
        canvas.DrawLock(9, new(214, 150), new(218, 200), new(212, 250), new(220, foot + 6));
    }

    /// <summary>Flowers at the temple and drops at the ears, by which a woman is known however small her picture is.</summary>
    public static void DrawTrinkets(this SKCanvas canvas, SKColor colour)
    {
        canvas.DrawPearls(new(216, 208), 26, colour);
        canvas.DrawPearls(new(102, 214), 22, colour);
        // Leaves come before the flowers, so that the blossoms lie on them.
        canvas.DrawLeaves(new(214, 132), 30, -110, 50);
        canvas.DrawFlower(new(226, 154), 11, colour.Light(0.5f));
        canvas.DrawFlower(new(212, 128), 20, colour, 2, 6);
    }

    public static void DrawLotus(this SKCanvas canvas, SKPoint foot)
    {
        canvas.DrawPin(new(foot.X - 42, foot.Y - 6), new(foot.X + 40, foot.Y - 12), Metal.Gold, PinHead.Cloud);
        // The outer pairs come first, so the upright petal stands in front.
        foreach (var (angle, size) in new[] { (-58f, 0.86f), (58f, 0.86f), (-30f, 1f), (30f, 1f), (0f, 1.12f) })
        {
            canvas.Save();
            // These steps reach the petal in reverse: it is scaled and turned about its foot at
            // the origin, then moved into place. The upright one rises 42 * 1.12, about 47 units.
            canvas.Translate(foot.X, foot.Y);
            canvas.RotateDegrees(angle);
            canvas.Scale(size);
            using var petal = Shapes.Svg("M0,2 C-13,-8 -13,-26 0,-42 C13,-26 13,-8 0,2Z");
            Metal.WhiteJade.Fill(canvas, petal, 1.4f);
            using var vein = new Ink();
            vein.Stroke(new(0, -4), new(0, -32), 0, 1.1f).Draw(canvas, Palette.DeepGold.Fade(0.8f));
            canvas.Restore();
        }

        // Painted after the petals, to hide where their feet meet.
        using var band = Shapes.Svg("M-19,-4 C-8,2 8,2 19,-4 L17,7 C8,12 -8,12 -17,7Z");
        canvas.Save();
        canvas.Translate(foot.X, foot.Y);
        Metal.Gold.Fill(canvas, band);
        canvas.Restore();
    }
}
