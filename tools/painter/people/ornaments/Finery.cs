/*
 * Draws small ornaments as extension methods on the canvas, each built from filled shapes with an
 * inked outline. Position and size come from the caller, and parts are painted from back to front,
 * so the order of calls inside a method matters. Bows and ties get their loose ends from the
 * ribbon method, which turns a line into a band of changing width. Methods that move the canvas
 * save and restore it, so the caller's transform is unchanged afterwards.
 */
namespace Cangming.Painter.People;

/// <summary>What adorns hair and robes: flowers, pearls, ribbons.</summary>
public static class Finery
{
    /// <summary>An open flower; more than one round of petals makes a peony.</summary>
    public static void DrawFlower(this SKCanvas canvas, SKPoint centre, float radius, SKColor colour, int rounds = 1, int petals = 5)
    {
        using var ink = new Ink();
        for (var round = 0; round < rounds; round++)
        {
            // Each round is smaller by 27 percent of the full radius: 1, 0.73, 0.46, 0.19. The
            // factor stays positive for up to four rounds.
            var reach = radius * (1 - 0.27f * round);
            var shade = colour.Mix(Palette.Cinnabar, 0.12f * round);
            for (var i = 0; i < petals; i++)
            {
                // Half a step is added per round, so inner petals show between the outer ones.
                // With five petals the step is 72 degrees and the next round is turned by 36. The
                // -1.3 radians put the first petal near the top.
                var angle = (i + round * 0.5f) * MathF.Tau / petals - 1.3f;
                var place = new SKPoint(centre.X + MathF.Cos(angle) * reach * 0.56f, centre.Y + MathF.Sin(angle) * reach * 0.5f);
                using var petal = Shapes.Blob(place, reach * 0.5f, reach * 0.46f, 0.16f, i + round * 7, 9);
                canvas.FillPlain(petal, shade.Light(0.5f), shade, shade.Dark(0.08f));
                // The outline grows with the flower but stays between 0.8 and 1.3: radius 9 would
                // give 0.75 and is raised to 0.8, radius 12 gives 1.
                canvas.DrawInk(petal, Math.Clamp(radius / 12, 0.8f, 1.3f), shade.Mix(Palette.Cinnabar, 0.5f).Dark(0.35f));
            }
        }

        // Six steps of 1.05 radians make almost exactly one full turn, so the dots form an even
        // ring. They are gathered in one ink and painted after the petals, over their inner ends.
        for (var i = 0; i < 6; i++)
        {
            ink.Dot(new(centre.X + MathF.Cos(i * 1.05f) * radius * 0.16f, centre.Y + MathF.Sin(i * 1.05f) * radius * 0.14f), radius * 0.08f + 0.3f, radius * 0.08f + 0.3f);
        }

        ink.Draw(canvas, Palette.Gold);
    }

    /// <summary>Leaves that look out from under a flower.</summary>
    public static void DrawLeaves(this SKCanvas canvas, SKPoint centre, float length, params ReadOnlySpan<float> angles)
    {
        foreach (var angle in angles)
        {
            canvas.Save();
            canvas.Translate(centre.X, centre.Y);
            canvas.RotateDegrees(angle);
            // The leaf is drawn 20 units long from its stem at the origin, so length / 20 brings
            // it to the wanted length while the stem stays on the centre.
            canvas.Scale(length / 20);
            using var leaf = Shapes.Svg("M0,0 C5,-7 14,-6 20,0 C14,5 5,5 0,0Z");
            canvas.FillPlain(leaf, Palette.LightMalachite, Palette.Moss);
            canvas.DrawInk(leaf, 1, Palette.GreenInk);
            canvas.Restore();
        }
    }

    /// <summary>A string that hangs from a pin: gold leaves, pearls, and a drop at its end.</summary>
    public static void DrawPearls(this SKCanvas canvas, SKPoint top, float length, SKColor drop, float sway = 0)
    {
        using var chain = new Ink();
        chain.Stroke(top, new(top.X + sway, top.Y + length), 0.03f, 1.2f, Pressure.Even).Draw(canvas, Palette.DeepGold);
        // One step for about every 8 units, and at least 2, so that even a short string carries a
        // pearl. Length 38 gives 4 steps and 3 pearls, because the last step is left for the drop.
        var beads = Math.Max(2, (int)(length / 8));
        for (var i = 1; i < beads; i++)
        {
            canvas.DrawGem(new(top.X + sway * i / beads, top.Y + length * i / beads), 1.9f, i % 3 == 0 ? Palette.Gold : SKColor.Parse("#F8F1E4"));
        }

        canvas.Save();
        canvas.Translate(top.X + sway, top.Y + length);
        using var end = Shapes.Svg("M0,-4 C2.4,0 4,2.4 4,5 C4,10 -4,10 -4,5 C-4,2.4 -2.4,0 0,-4Z");
        canvas.FillPlain(end, drop.Light(0.5f), drop);
        canvas.DrawInk(end, 1, drop.Dark(0.6f));
        canvas.Restore();
    }

    /// <summary>A band of silk that floats along a line.</summary>
    public static void DrawRibbon(this SKCanvas canvas, SKColor silk, float width, params SKPoint[] spine)
    {
        var points = Spline.Trace(spine, 40);
        var (upper, lower) = (new SKPoint[40], new SKPoint[40]);
        for (var i = 0; i < 40; i++)
        {
            // A ribbon turns as it falls: here broad, there on its edge.
            var half = width / 2 * (0.62f + 0.38f * MathF.Cos(i * 0.32f + width));
            // The direction is taken from the neighbours on both sides, and from one side only at
            // the ends. Neighbours must not coincide, since the next line divides by the distance
            // between them.
            var way = points[Math.Min(i + 1, 39)] - points[Math.Max(i - 1, 0)];
            var side = new SKPoint(-way.Y / way.Length * half, way.X / way.Length * half);
            (upper[i], lower[i]) = (points[i] + side, points[i] - side);
        }

        // One side is followed forwards and the other backwards, which gives a single outline that
        // does not cross between the edges.
        using var shape = Shapes.Straight(true, [.. upper, .. lower.Reverse()]);
        canvas.FillPlain(shape, silk.Light(0.28f), silk, silk.Dark(0.12f));
        canvas.DrawInk(shape, 1.1f, silk.Dark(0.62f));
        using var fold = new Ink();
        // Uses points 4 to 33 of the 40, so the fold stops short of both ends.
        fold.Stroke(points.AsSpan(4, 30), 0.9f).Draw(canvas, silk.Dark(0.4f).Fade(0.6f));
    }

    /// <summary>A bow of ribbon with two loops and two ends.</summary>
    public static void DrawBow(this SKCanvas canvas, SKPoint knot, float size, SKColor silk)
    {
        SKPoint At(float x, float y) => new(knot.X + x * size, knot.Y + y * size);
        // The ends come first, then the loops, then the knot, which hides where they all meet.
        // Offsets are multiples of size: at size 40 the left end hangs 60 below the knot.
        canvas.DrawRibbon(silk, size * 0.3f, knot, At(-0.25f, 0.5f), At(-0.6f, 0.9f), At(-0.55f, 1.5f));
        canvas.DrawRibbon(silk, size * 0.3f, knot, At(0.3f, 0.55f), At(0.5f, 1), At(0.85f, 1.45f));
        foreach (var side in new[] { -1, 1 })
        {
            using var loop = Spline.Through(true, knot, At(side * 0.45f, -0.42f), At(side * 0.95f, -0.3f), At(side * 0.9f, 0.12f), At(side * 0.4f, 0.16f));
            canvas.FillPlain(loop, silk.Light(0.3f), silk, silk.Dark(0.15f));
            canvas.DrawInk(loop, 1.2f, silk.Dark(0.62f));
        }

        using var middle = Shapes.Blob(knot, size * 0.16f, size * 0.18f, 0.1f, 3, 8);
        canvas.FillPlain(middle, silk, silk.Dark(0.2f));
        canvas.DrawInk(middle, 1.1f, silk.Dark(0.65f));
    }

    /// <summary>Ribbon wound around a tail of hair, its ends hanging down.</summary>
    public static void DrawTie(this SKCanvas canvas, SKPoint centre, float width, SKColor silk)
    {
        SKPoint At(float x, float y) => new(centre.X + x * width, centre.Y + y * width);
        // The ends grow longer with the tail's width but stay 7 wide. They begin inside the band,
        // which is painted afterwards and covers their tops.
        canvas.DrawRibbon(silk, 7, At(-0.1f, 0.1f), At(-0.34f, 0.6f), At(-0.2f, 1.1f), At(-0.36f, 1.5f));
        canvas.DrawRibbon(silk, 7, At(0.02f, 0.1f), At(0.06f, 0.7f), At(-0.06f, 1.2f));
        using var band = Spline.Through(true, At(-0.48f, -0.2f), At(0, -0.12f), At(0.48f, -0.2f), At(0.48f, 0.16f), At(0, 0.24f), At(-0.48f, 0.16f));
        canvas.FillPlain(band, silk.Light(0.25f), silk, silk.Dark(0.15f));
        canvas.DrawInk(band, 1.3f, silk.Dark(0.65f));
    }
}
