/*
 * Paints the golem as heaps of rocks, one painter for each limb of PersonRig that it fills. Draw
 * does the rocks for all of them; the chest, the head and the near upper arm get moss on top, the
 * chest also a glowing sign, and the head its eyes and the charm. Positions count from the limb's
 * own joint, with y growing downwards. Seeds are fixed numbers, so nothing is left to chance
 * between one painting and the next.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>A guard piled up from rocks; a paper charm on its brow keeps it awake.</summary>
public static class Stonework
{
    /// <summary>
    /// Neighbouring rocks must overlap at the joints, or gaps open when a limb bends. The far
    /// thigh's rock reaches from -4 to 30, as 13 less and plus 17; the shin hangs at 31 and its
    /// rock begins 3 higher, at 28, which leaves 2 units in common.
    /// </summary>
    public static IReadOnlyDictionary<string, Action<SKCanvas>> Parts { get; } = new Dictionary<string, Action<SKCanvas>>
    {
        ["shadow"] = canvas => canvas.DrawShadow(new(-38, -6, 40, 6), 3, 0.45f),
        ["farUpper"] = canvas => Draw(canvas, 1, (0, 8, 8, 12)),
        ["farFore"] = canvas => Draw(canvas, 2, (0, 7, 8, 11), (0, 21, 12, 11)),
        ["farThigh"] = canvas => Draw(canvas, 3, (0, 13, 10, 17)),
        ["farShin"] = canvas => Draw(canvas, 4, (0, 12, 9, 15), (-5, 28, 14, 8)),
        ["nearThigh"] = canvas => Draw(canvas, 5, (0, 13, 11, 17)),
        ["nearShin"] = canvas => Draw(canvas, 6, (0, 12, 10, 15), (-5, 28, 15, 8)),
        ["chest"] = DrawChest,
        ["head"] = DrawHead,
        ["nearUpper"] = canvas => { Draw(canvas, 8, (0, 8, 9, 13)); DrawMoss(canvas, new(0, -3), 9); },
        ["nearFore"] = canvas => Draw(canvas, 9, (0, 7, 9, 12), (0, 22, 14, 12)),
    };

    private static void DrawChest(SKCanvas canvas)
    {
        // Later rocks cover earlier ones: the waist comes first, then the trunk over it, then the
        // two shoulders. The seed counts up with the rocks, so this call uses 11 to 14.
        Draw(canvas, 11, (1, -3, 17, 11), (1, -27, 24, 21), (12, -40, 13, 10), (-13, -38, 11, 9));
        DrawMoss(canvas, new(11, -48), 13);
        DrawMoss(canvas, new(-12, -45), 9);
        using var sign = new Ink();
        // The first line ends where it began and so closes a diamond; the second is a stroke
        // beneath it.
        sign.Flow(2, new(-8, -28), new(-2, -33), new(4, -28), new(-1, -22), new(-8, -28)).Flow(1.6f, new(-12, -18), new(-2, -16), new(9, -19));
        sign.Draw(canvas, SKColor.Parse("#7FE0C8"));
        canvas.DrawGlow(new(-2, -27), 13, 12, SKColor.Parse("#7FE0C8").Fade(0.5f));
    }

    private static void DrawHead(SKCanvas canvas)
    {
        Draw(canvas, 15, (-4, -4, 12, 7), (-2, -15, 16, 13));
        DrawMoss(canvas, new(1, -25), 12);
        foreach (var x in new[] { -13f, -3f })
        {
            // The wide coloured glow goes first and the small bright one over it, else the pupil
            // would be drowned.
            canvas.DrawGlow(new(x, -13), 6, 4.5f, SKColor.Parse("#8FF0D4"));
            canvas.DrawGlow(new(x, -13), 2.6f, 2, Palette.Snow);
        }

        // The charm spans x -11 to -3.4, between the eyes at -13 and -3, and is painted after them
        // so that it lies over their glow.
        using var paper = Shapes.Svg("M-11,-25 L-4,-26 L-3.4,-4 L-10,-3Z");
        canvas.FillPlain(paper, SKColor.Parse("#F4E2A0"), SKColor.Parse("#E3C878"));
        canvas.DrawInk(paper, 0.7f, Palette.Earth.Dark(0.3f));
        using var writing = new Ink();
        writing.Flow(1.1f, new(-9, -22), new(-6, -21), new(-9, -18), new(-5.6f, -16), new(-8.6f, -13), new(-5.4f, -10), new(-7.6f, -6)).Draw(canvas, Palette.Cinnabar);
    }

    /// <summary>Rocks in their places, each given by its middle and half its size.</summary>
    private static void Draw(SKCanvas canvas, int seed, params (float X, float Y, float Width, float Height)[] rocks)
    {
        foreach (var (x, y, width, height) in rocks)
        {
            // Each rock takes the next seed, so rocks of one call differ in shape even at equal
            // size.
            using var rock = Shapes.Blob(new(x, y), width, height, 0.3f, seed++, 9);
            canvas.FillMineral(rock, SKColor.Parse("#B4BBB0"), SKColor.Parse("#7F8A86"), SKColor.Parse("#535F60"));
            using var cracks = new Ink();
            // Cracks are set as shares of the rock's half size and never go beyond half of it from
            // the middle. For a rock at (0, 8) of 8 by 12 the first runs from (-3.2, 2) over
            // (-0.8, 8) to (-2.4, 14).
            cracks.Flow(0.9f, new(x - width * 0.4f, y - height * 0.5f), new(x - width * 0.1f, y), new(x - width * 0.3f, y + height * 0.5f))
                .Flow(0.8f, new(x + width * 0.5f, y - height * 0.3f), new(x + width * 0.2f, y + height * 0.2f)).Draw(canvas, SKColor.Parse("#2F3A3C").Fade(0.7f));
            canvas.DrawInk(rock, 1.1f, SKColor.Parse("#263032"));
        }
    }

    private static void DrawMoss(SKCanvas canvas, SKPoint centre, float width)
    {
        // The seed comes from the place, so patches at different whole x differ: 11 gives 51, -12
        // gives 28. Adding 40 keeps it positive for the places used here.
        using var moss = Shapes.Blob(centre, width, width * 0.36f, 0.4f, (int)centre.X + 40, 11);
        canvas.FillMineral(moss, SKColor.Parse("#9CC070"), SKColor.Parse("#4F8A58"));
        canvas.DrawInk(moss, 0.8f, Palette.GreenInk);
    }
}
