/*
 * Paints the pieces of a dragon in the colours of the record: a link of the neck, the head with
 * its horns, and the jaw. Each piece is drawn around its own joint, so a rig can turn it there.
 * Head and jaw are drawn for a reach of 60 and scaled, and fit together only when both get the
 * same reach. IsYoung changes the eyes, the brow and the horns, but not the outline of the head.
 */
using Cangming.Painter.People;

namespace Cangming.Painter.Fighters;

/// <summary>What dragons are made of, whether great or small.</summary>
/// <param name="Scales">From the back to the belly's edge.</param>
public sealed record Dragons(string[] Scales, string[] Belly, string[] Mane, Metal Horn, string Eye)
{
    /// <summary>Wide eyes and a short face.</summary>
    public bool IsYoung { get; init; }

    /// <summary>A link of the neck, painted upwards: the belly looks to the left.</summary>
    public void DrawLink(SKCanvas canvas, float length, float foot, float top, bool hasMane = true)
    {
        // The mane comes first, so that the body covers its roots.
        if (hasMane)
        {
            foreach (var t in new[] { 0.2f, 0.55f, 0.9f })
            {
                // Walks up the back, on the right, at 0.42 of the width, just inside the edge.
                // With foot 15, top 13.4 and length 15, t = 0.2 gives about (6.2, -3).
                var (x, y) = (foot * 0.42f + (top - foot) * 0.42f * t, -length * t);
                canvas.DrawForm(Mane, new(x - 3, y + 6), new(x + length * 0.26f, y - length * 0.06f), new(x + length * 0.42f, y + length * 0.16f), new(x + length * 0.2f, y + length * 0.14f), new(x, y + length * 0.24f));
            }
        }

        // Blends the foot of the link into what lies below it, so that no seam shows where the
        // neck bends.
        canvas.Melt(new(0, foot * 0.5f), new(0, -2), () =>
        {
            // The outline goes 0.4 of the foot's width below the joint and bulges above the top,
            // so neighbouring links overlap when they turn.
            using var body = Spline.Through(true, new(-foot / 2, foot * 0.4f), new(-foot * 0.53f, -length * 0.3f), new(-top / 2, -length - top * 0.12f), new(0, -length - top * 0.4f), new(top / 2, -length - top * 0.12f), new(foot * 0.53f, -length * 0.3f), new(foot / 2, foot * 0.4f));
            canvas.DrawForm(body, Scales);
            canvas.DrawScales(body, foot * 0.3f, Scales[^1], 0.7f);
            // The first two points are those of the body, which keeps the belly on its left edge.
            using var front = Spline.Through(true, new(-foot / 2, foot * 0.4f), new(-foot * 0.53f, -length * 0.3f), new(-top / 2, -length), new(-top * 0.14f, -length - top * 0.1f), new(-foot * 0.16f, -length * 0.3f), new(-foot * 0.14f, foot * 0.4f));
            canvas.DrawForm(front, Belly);
            // Seven folds, from t = 0 to 0.96, each sagging by 1.4 in the middle.
            for (var t = 0f; t < 1; t += 0.16f)
            {
                canvas.DrawLine(Belly[^1], 1.3f, new(-foot * 0.5f, -length * t), new(-foot * 0.32f, -length * t + 1.4f), new(-foot * 0.14f, -length * t));
            }
        });
    }

    /// <summary>The head, from where the neck ends; so large that the muzzle reaches so far to the left.</summary>
    public void DrawHead(SKCanvas canvas, float reach)
    {
        // The tip of the muzzle is at x = -61, so dividing by 60 puts it close to the wanted
        // reach: 34 gives a scale of about 0.57. The scale is not undone here.
        canvas.Scale(reach / 60);
        foreach (var (x, y, turn) in new[] { (8f, 4f, 30f), (10f, -6f, 6f), (6f, -16f, -20f), (4f, 10f, 58f) })
        {
            canvas.Save();
            canvas.Translate(x, y);
            canvas.RotateDegrees(turn);
            canvas.DrawForm(Mane, new(-6, -6), new(14, -8), new(30, 2), new(14, 2), new(-6, 7));
            canvas.Restore();
        }

        // The far horn is smaller and goes behind the skull; the near one is drawn after the
        // skull, over it.
        DrawHorn(canvas, new(-2, -22), 0.85f);
        canvas.DrawForm(Scales, new(12, 6), new(12, -12), new(2, -24), new(-14, -26), new(-26, -18), new(-42, -18), new(-54, -22), new(-61, -14), new(-58, -5), new(-40, -2), new(-22, 1), new(-10, 10), new(2, 13));
        canvas.DrawForm(Belly, new(-60, -10), new(-50, -9), new(-36, -8), new(-22, -6), new(-22, 1), new(-40, -2), new(-57, -4));
        foreach (var x in new[] { -54f, -46f, -36f })
        {
            canvas.DrawForm(["#FFFDF2", "#E4DFCC"], new(x, -5), new(x + 2, 4), new(x + 5, -4));
        }

        canvas.DrawSpots("#1A1820", (-56, -15, 1.8f));
        DrawHorn(canvas, new(4, -20), 1);
        // Young eyes are 6.4 instead of 4 and have no brow. The brow is painted after the eye
        // because it covers its upper edge.
        var size = IsYoung ? 6.4f : 4;
        canvas.DrawEye(new(-18, -14), size, Eye, !IsYoung);
        if (!IsYoung)
        {
            canvas.DrawForm(Scales, new(-27, -18), new(-18, -23), new(-8, -19), new(-16, -18.4f));
        }

        using var whisker = new Ink();
        whisker.Flow(canvas.Thin(3), new(-57, -8), new(-66, 4), new(-60, 20), new(-70, 34)).Flow(canvas.Thin(2.4f), new(-54, -6), new(-52, 10), new(-42, 18), new(-44, 30)).Draw(canvas, SKColor.Parse(Mane[0]));
    }

    /// <summary>
    /// The jaw as a piece of its own, so that it can open. The dark mouth is painted first, and the
    /// chin covers its lower edge.
    /// </summary>
    public void DrawJaw(SKCanvas canvas, float reach)
    {
        canvas.Scale(reach / 60);
        canvas.DrawForm(["#8F3A3C", "#5F2428"], new(-50, -5), new(-30, -5), new(-12, 2), new(-14, 9), new(-34, 5), new(-50, 0));
        canvas.DrawForm(Belly, new(-52, -3), new(-36, 1), new(-14, 4), new(0, 6), new(-4, 15), new(-22, 13), new(-42, 8), new(-53, 3));
        canvas.DrawForm(Mane, new(-40, 6), new(-30, 9), new(-30, 24), new(-36, 15), new(-42, 20));
        canvas.DrawForm(["#FFFDF2", "#E4DFCC"], new(-46, 0), new(-44, -8), new(-41, 1));
    }

    /// <summary>
    /// Draws a horn from its root. Save and Restore keep the shift and the scale from reaching what
    /// the head paints next.
    /// </summary>
    private void DrawHorn(SKCanvas canvas, SKPoint root, float size)
    {
        canvas.Save();
        canvas.Translate(root.X, root.Y);
        canvas.Scale(size);
        // A young horn is a plain stub up to (9, -15). A grown one reaches (33, -31) and has a
        // second point at (27, -10).
        using var horn = IsYoung
            ? Spline.Through(true, new(-4, 2), new(0, -8), new(9, -15), new(10, -10), new(4, 3))
            : Spline.Through(true, new(-4, 2), new(2, -14), new(16, -26), new(33, -31), new(22, -22), new(20, -14), new(27, -10), new(16, -9), new(8, 3));
        Horn.Fill(canvas, horn, canvas.Thin(1.6f));
        canvas.Restore();
    }
}
