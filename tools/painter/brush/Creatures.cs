/*
 * Draws a crane and a boat in units of their own, about 100 to the given width, with the place
 * asked for at the origin. Both are laid out facing left and mirrored for the right. Each is built
 * from back to front, so the order of the drawing calls decides what hides what. One Ink serves
 * for several colours, since its Draw empties it; strokes must be drawn before those of the next
 * colour are added.
 */
namespace Cangming.Painter.Brush;

/// <summary>Small life for landscapes.</summary>
public static class Creatures
{
    /// <summary>A crane in flight, as wide as told from wing to wing.</summary>
    public static void DrawCrane(this SKCanvas canvas, SKPoint centre, float width, bool left, float beat = 0.5f)
    {
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        canvas.Scale(width / 100 * (left ? 1 : -1), width / 100);
        // A beat of 0 gives 16, the default 29 and 1 gives 42; the tip of the near wing then
        // stands 1.6 times as high above the body.
        var lift = 16 + 26 * beat;
        // Invariant, because a decimal comma would be read as a separator between numbers in the
        // path.
        using var far = Shapes.Svg(FormattableString.Invariant($"M-6,-2 C2,{-lift * 0.8f} 20,{-lift * 1.25f} 34,{-lift * 1.3f} C26,{-lift * 0.8f} 18,{-lift * 0.2f} 8,2Z"));
        using var near = Shapes.Svg(FormattableString.Invariant($"M-8,0 C-14,{-lift * 0.7f} -26,{-lift * 1.2f} -14,{-lift * 1.6f} C0,{-lift * 1.2f} 12,{-lift * 0.5f} 12,3Z"));
        using var body = Shapes.Svg("M-22,-2 C-12,-8 8,-7 24,3 C8,7 -10,7 -22,-2Z");
        using var ink = new Ink();
        // The legs come before the body, which covers where they begin.
        ink.Stroke([new(12, 1), new(30, 5), new(52, 8)], 2.2f, Pressure.Falling).Draw(canvas, Palette.Ink);
        foreach (var part in new[] { far, body, near })
        {
            canvas.FillPlain(part, Palette.Snow, SKColor.Parse("#DCE3DC"));
            canvas.DrawInk(part, 1.1f, Palette.Ink.Fade(0.7f));
        }

        // Dark wing tips and neck, a red crown.
        ink.Stroke(new(-14, -lift * 1.6f), new(8, -lift * 0.5f), -0.12f, 5).Stroke(new(34, -lift * 1.3f), new(16, -lift * 0.3f), 0.12f, 4);
        // Joins the wing tips already collected; the next line adds the beak and draws them all in
        // one colour.
        ink.Stroke(Shapes.Soft(false, new(-19, -2), new(-28, -4), new(-34, 0), new(-44, -3)), 4.4f, Pressure.Falling);
        ink.Stroke(new(-43, -3), new(-54, -2), 0, 2.6f, Pressure.Falling).Draw(canvas, Palette.Ink);
        ink.Dot(new(-43, -4.6f), 2.4f, 1.6f).Draw(canvas, Palette.Cinnabar);
        canvas.Restore();
    }

    /// <summary>A boat with a ribbed sail that stands on its waterline.</summary>
    public static void DrawBoat(this SKCanvas canvas, SKPoint water, float width, bool left, SKColor? cloth = null)
    {
        canvas.Save();
        canvas.Translate(water.X, water.Y);
        canvas.Scale(width / 100 * (left ? 1 : -1), width / 100);
        canvas.DrawGlow(new(0, 5), 62, 9, Palette.DeepSea.Fade(0.55f));
        var sail = cloth ?? SKColor.Parse("#E0B878");
        using var mast = SKColor.Parse("#5A3E26").Line(2.6f);
        // Reaches 3 units above the sail, which hides much of the rest; the hull later covers its
        // foot.
        canvas.DrawLine(2, -6, 6, -98, mast);
        using var sheet = Shapes.Svg("M5,-95 C-14,-88 -34,-66 -38,-22 L22,-16 C27,-44 22,-74 5,-95Z");
        canvas.FillWash(sheet, sail.Light(0.35f), sail, sail.Dark(0.12f));
        using var ink = new Ink();
        for (var rib = 1; rib < 6; rib++)
        {
            // The ribs shorten with the sail: the first runs from x -36.7 to 24, the fifth from
            // -5.5 to 14.
            ink.Stroke(new(-38 + rib * rib * 1.3f, -22 - rib * 13), new(22 + (rib < 3 ? 2 : -rib * 1.6f), -16 - rib * 12.6f), 0.03f, 2, Pressure.Even);
        }

        ink.Draw(canvas, Palette.Earth.Dark(0.3f));
        canvas.DrawInk(sheet, 1.8f, Palette.Ink.Fade(0.8f));
        using var hull = Shapes.Svg("M-56,-16 C-40,-6 30,-6 52,-20 C48,-2 40,5 28,7 C0,9 -30,8 -42,3 C-50,-2 -54,-8 -56,-16Z");
        canvas.FillMineral(hull, SKColor.Parse("#A8744A"), SKColor.Parse("#5F3F28"));
        canvas.DrawInk(hull, 1.8f, Palette.Ink);
        using var cabin = Shapes.Svg("M14,-9 V-19 Q28,-28 40,-20 V-13Z");
        canvas.FillPlain(cabin, SKColor.Parse("#C7A45C"), SKColor.Parse("#8F7440"));
        canvas.DrawInk(cabin, 1.3f, Palette.Ink);
        // Drawn last, so that the foam lies over the bottom of the hull, around 8 units below the
        // waterline.
        ink.Stroke(new(-60, 8), new(62, 8), 0.02f, 2.4f).Stroke(new(-46, 13), new(36, 13), 0.02f, 1.8f).Draw(canvas, Palette.Foam.Fade(0.85f));
        canvas.Restore();
    }
}
