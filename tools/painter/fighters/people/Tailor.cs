/*
 * Turns a costume into painters, one for each limb that a person needs, each drawing around its
 * own joint at (0, 0) with y growing downwards. PersonRig.Make reads Parts and hangs them on the
 * skeleton. Cloth goes through Fill, which adds shade, weave and outline, and trimmings through
 * Band, which adds the gold. The pieces reach a little past their joints so that no gap opens when
 * they turn. Chest and shin change the canvas's scale and don't set it back, so each part relies
 * on its caller to restore the canvas.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>Paints the parts of a clothed person around their joints. Lengths are units.</summary>
public sealed class Tailor(Costume costume)
{
    /// <summary>
    /// One width for the outlines of cloth and hands, so that all parts look drawn by the same
    /// brush.
    /// </summary>
    private const float Line = 0.95f;

    /// <summary>What there is to paint, by the names of the limbs.</summary>
    public IReadOnlyDictionary<string, Action<SKCanvas>> Parts
    {
        get
        {
            // A new dictionary at every read, so callers don't share one. Near and far arm have
            // the same painter; only their joints and their order in PersonRig set them apart.
            var parts = new Dictionary<string, Action<SKCanvas>>
            {
                ["shadow"] = DrawShadow,
                ["farUpper"] = DrawUpperArm,
                ["farFore"] = DrawForearm,
                ["skirtBack"] = canvas => DrawSkirt(canvas, false),
                ["skirtFront"] = canvas => DrawSkirt(canvas, true),
                ["chest"] = DrawChest,
                ["head"] = DrawHead,
                ["nearUpper"] = DrawUpperArm,
                ["nearFore"] = DrawForearm,
            };
            // A missing key, not an empty painter, tells PersonRig that there is nothing to paint;
            // the same holds for aura and weapon.
            if (costume.Hair is { } hair)
            {
                parts["hair"] = hair;
            }

            if (costume.Aura is { } aura)
            {
                parts["aura"] = aura;
            }

            if (costume.Weapon is { } weapon)
            {
                parts["weapon"] = weapon;
            }

            // All four leg parts go together: a floating figure has neither thighs nor boots under
            // the robe.
            if (!costume.IsFloating)
            {
                (parts["farThigh"], parts["farShin"], parts["nearThigh"], parts["nearShin"]) = (DrawThigh, DrawShin, DrawThigh, DrawShin);
            }

            return parts;
        }
    }

    /// <summary>
    /// Static, because Costume takes it as the default for Hair and Foes passes it to Tint.Of, both
    /// without a Tailor at hand.
    /// </summary>
    public static void DrawLongHair(SKCanvas canvas) =>
        new Tress([new(-8, -22), new(-9, 0), new(-6, 34)], [new(0, -24), new(0, 2), new(4, 40)], [new(12, -20), new(14, 4), new(15, 36)]) { Seed = 3, Fineness = 0.4f }.Draw(canvas);

    private static void DrawShadow(SKCanvas canvas) => canvas.DrawShadow(new(-30, -5, 32, 5), 3, 0.4f);

    /// <summary>The head stands on the neck; it is the one of the portraits.</summary>
    private void DrawHead(SKCanvas canvas)
    {
        canvas.Save();
        // Scale comes before Translate, so the shift counts in portrait units: the portrait's
        // point (165, 284) lands on the neck joint, and any other at 0.15 of its distance from
        // there. (165, 84), for instance, comes to (0, -30).
        canvas.Scale(0.15f);
        canvas.Translate(-165, -284);
        // Keeps what lies above y 262 and below it only a stump of neck, 60 wide at its end, or 9
        // units after scaling. Without this cut the portrait's shoulders would show over the robe.
        using var bust = Shapes.Svg("M-200,-200 H520 V262 L196,290 H136 L100,262 L-200,262Z");
        canvas.Save();
        canvas.ClipPath(bust, SKClipOperation.Intersect, true);
        // Only the first layer, the skin, is cut. Restore lifts the clip but not the scale, so the
        // other layers fit the face and may still hang below the neck. Face needs at least one
        // layer, or this index fails.
        costume.Face[0](canvas);
        canvas.Restore();
        foreach (var layer in costume.Face[1..])
        {
            layer(canvas);
        }

        canvas.Restore();
    }

    private void DrawChest(SKCanvas canvas)
    {
        // Narrows everything on the chest, trimmings included, but leaves the heights alone, so
        // neck and sash stay in place.
        canvas.Scale(costume.Waist, 1);
        using var body = Spline.Through(true, new(-4, -46), new(-12, -41), new(-14, -28), new(-10, -8), new(-10, 2), new(0, 5), new(12, 2), new(12, -10), new(15, -28), new(13, -41), new(5, -46));
        Fill(canvas, body, costume.Robe);
        using var shirt = Shapes.Svg("M-6,-47 L5,-47 L-6,-26Z");
        canvas.FillPlain(shirt, SKColor.Parse(costume.Shirt));
        // The two borders cross: the second comes down from the other side and lies over the
        // first. The sash follows and hides their lower ends.
        Band(canvas, costume.Trim, 4.4f, new(-7.5f, -46), new(-8, -32), new(0, -18), new(4, -8));
        Band(canvas, costume.Trim, 4.8f, new(6.5f, -46), new(1, -30), new(-10, -14));
        using var sash = Shapes.Svg("M-11,-9 C-4,-6 6,-6 13,-9 L13,0 C6,3 -4,3 -11,0Z");
        Fill(canvas, sash, costume.Sash);
        Band(canvas, costume.Sash, 3.4f, new(-5, -1), new(-7, 10), new(-5, 22));
    }

    /// <summary>Half of the robe below the sash: the one in front lies over the one behind.</summary>
    private void DrawSkirt(SKCanvas canvas, bool front)
    {
        var low = costume.Length;
        using var cloth = front
            ? Spline.Through(true, new(-10, -5), new(-13, low * 0.4f), new(-19, low), new(-6, low + 3), new(10, low + 1), new(11, low * 0.4f), new(8, -5))
            : Spline.Through(true, new(-7, -5), new(-10, low * 0.5f), new(-12, low), new(6, low + 3), new(22, low - 1), new(16, low * 0.4f), new(12, -5));
        Fill(canvas, cloth, costume.Robe);
        using var folds = new Ink();
        for (var i = 0; i < 3; i++)
        {
            // Three folds fan out towards the hem. In front they start at x -6, -2, 2 and end at
            // -12, -6, 0; behind they run from 4, 8, 12 to 4, 10, 16. They reach from y 8 to 2
            // above the hem, so Length must be well over 10.
            folds.Stroke(new((front ? -6 : 4) + i * 4, 8), new((front ? -12 : 4) + i * 6, low - 2), 0.04f, 0.9f, Pressure.Falling);
        }

        folds.Draw(canvas, SKColor.Parse(costume.Robe).Dark(0.5f).Fade(0.7f));
        SKPoint[] hem = front ? [new(-18, low - 1), new(-6, low + 2), new(6, low)] : [new(-5, low - 1), new(8, low + 2), new(21, low - 2)];
        // Comes last, so that the trimming covers the ends of the folds.
        Band(canvas, costume.Trim, 3.2f, hem);
    }

    private void DrawThigh(SKCanvas canvas) => Limb(canvas, costume.Trousers, 11, 9, 31);

    private void DrawShin(SKCanvas canvas)
    {
        // The leg ends at 22, inside the boot, which starts at 12, or at about 17 for a Waist of
        // 0.86.
        Limb(canvas, costume.Trousers, 9, 7, 20);
        canvas.Translate(0, 32);
        // Between the two shifts the scale works around (0, 32), so a smaller boot keeps its sole
        // on the ground instead of rising towards the knee. With Waist 0.86 the factor is about
        // 0.74, and the toe moves from x -13 to -9.6.
        canvas.Scale(costume.Waist * costume.Waist);
        canvas.Translate(0, -32);
        using var boot = Spline.Through(true, new(-5, 12), new(5.5f, 12), new(5.5f, 24), new(6, 32), new(-2, 33), new(-13, 33), new(-13, 29), new(-6, 25));
        Fill(canvas, boot, costume.Boots);
        Band(canvas, costume.Trim, 2.4f, new(-5, 13), new(0, 14), new(5.5f, 13));
    }

    private void DrawUpperArm(SKCanvas canvas)
    {
        // Reaches down to 22, 3 past the elbow at 19, so the bent arm stays covered.
        using var sleeve = Spline.Through(true, new(-6, -4), new(0, -6.5f), new(6.5f, -3), new(7, 10), new(5, 22), new(-5, 22), new(-7, 10));
        Fill(canvas, sleeve, costume.Robe);
    }

    /// <summary>A forearm with its sleeve, which hangs open at the wrist, and the hand.</summary>
    private void DrawForearm(SKCanvas canvas)
    {
        // The hand goes first and begins at 16, so the sleeve, which falls to 19.5, hides the
        // wrist.
        using var hand = Spline.Through(true, new(-3, 16), new(3, 16), new(3.6f, 22), new(1, 26), new(-2.6f, 25), new(-4, 21));
        var skin = SKColor.Parse(costume.Skin);
        canvas.FillPlain(hand, skin.Light(0.2f), skin);
        canvas.DrawInk(hand, Line, skin.Mix(SKColor.Parse("#5A2A1C"), 0.7f));
        var wide = costume.Sleeve;
        // Only one side widens with Sleeve: at 7 the cuff reaches x 12, at 15 it reaches 20, while
        // the other side stays near -5.5.
        using var sleeve = Spline.Through(true, new(-5, -3), new(5, -3), new(6 + wide * 0.4f, 8), new(5 + wide, 18), new(0, 19.5f), new(-5.5f, 17), new(-6, 7));
        Fill(canvas, sleeve, costume.Robe);
        Band(canvas, costume.Trim, 2.8f, new(-5, 16), new(0, 18), new(4.5f + wide, 17));
    }

    private void Limb(SKCanvas canvas, string colour, float top, float foot, float length)
    {
        // Starts 3 above the joint and ends 2 below the given length; a thigh of 31 thus passes
        // the knee by 2.
        using var leg = Spline.Through(true, new(-top / 2, -3), new(top / 2, -3), new(top / 2, length * 0.5f), new(foot / 2, length + 2), new(-foot / 2, length + 2), new(-top / 2, length * 0.5f));
        Fill(canvas, leg, colour);
    }

    private void Fill(SKCanvas canvas, SKPath shape, string colour)
    {
        var cloth = SKColor.Parse(colour);
        canvas.FillMineral(shape, cloth.Light(0.2f), cloth, cloth.Dark(0.14f));
        // The weave goes on whatever has the robe's colour, compared as text. A sash written with
        // the very same string would be woven too.
        if (costume.Weave is { } weave && colour == costume.Robe)
        {
            canvas.Save();
            // The clip holds the pattern inside the shape. It is lifted before the outline, which
            // would otherwise lose its outer half.
            canvas.ClipPath(shape, SKClipOperation.Intersect, true);
            weave(canvas, shape);
            canvas.Restore();
        }

        // Shade and outline follow the weave, so the pattern doesn't run over the edges.
        canvas.Deepen(shape, 4, cloth.Dark(0.5f).Fade(0.35f));
        canvas.DrawInk(shape, Line, cloth.Dark(0.75f));
    }

    private void Band(SKCanvas canvas, string colour, float width, params SKPoint[] line)
    {
        var cloth = SKColor.Parse(colour);
        using var ink = new Ink();
        var points = Spline.Trace(line, 24);
        // The dark stroke is 1.6 wider and goes first, leaving a rim of 0.8 on either side of the
        // coloured one. Gold runs down the middle, over both.
        ink.Stroke(points, width + 1.6f, Pressure.Even).Draw(canvas, cloth.Dark(0.7f));
        ink.Stroke(points, width, Pressure.Even).Draw(canvas, cloth);
        if (costume.IsGoldBound)
        {
            ink.Stroke(points, 0.9f, Pressure.Even).Draw(canvas, Palette.Gold);
        }
    }
}
