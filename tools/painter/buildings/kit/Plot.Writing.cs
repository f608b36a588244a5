/*
 * Paints paper charms, a floating scroll and a sphere of rings. Only the anchor point goes through
 * At; the sheets and rings are then drawn flat, facing the viewer, in canvas pixels. Charms
 * strings many single Charm calls along a line, while Charm itself can be used with any canvas
 * point. Where the canvas is moved or turned, Save and Restore enclose the change, so that nothing
 * drawn later is shifted.
 */
namespace Cangming.Painter.Buildings;

/// <summary>Charms, scrolls and the turning sky.</summary>
public sealed partial class Plot
{
    /// <summary>Yellow papers with red signs on a line.</summary>
    public void Charms((float U, float V, float Z) from, (float U, float V, float Z) to, int count)
    {
        Rod(from, to, 1.6f, Timber.Dark(0.3f));
        for (var i = 0; i < count; i++)
        {
            // Half a gap is left at each end: 4 papers hang at 0.125, 0.375, 0.625 and 0.875 of
            // the line.
            var t = (i + 0.5f) / count;
            var top = At(from.U + (to.U - from.U) * t, from.V + (to.V - from.V) * t, from.Z + (to.Z - from.Z) * t);
            Charm(top, 11, Random.Around(8));
        }
    }

    /// <summary>
    /// Moves the canvas to the top point before turning it, so the paper swings about the middle of
    /// its upper edge. All its measures follow from the width in pixels: 11 wide gives a sheet 25.3
    /// long and strokes of about 1.5.
    /// </summary>
    public void Charm(SKPoint top, float width, float turn)
    {
        Canvas.Save();
        Canvas.Translate(top.X, top.Y);
        Canvas.RotateDegrees(turn);
        using var paper = SKColor.Parse("#F0C95A").Fill();
        using var edge = Palette.Earth.Dark(0.3f).Line(1);
        using var sign = Palette.Cinnabar.Line(width * 0.14f);
        var sheet = SKRect.Create(-width / 2, 0, width, width * 2.3f);
        Canvas.DrawRect(sheet, paper);
        Canvas.DrawRect(sheet, edge);
        using var mark = Shapes.Svg(FormattableString.Invariant($"M{-width * 0.25f},{width * 0.4f} h{width * 0.5f} m{-width * 0.25f},0 v{width * 0.9f} q{width * 0.3f},{-width * 0.3f} {width * 0.2f},{width * 0.4f} m{-width * 0.45f},{-width * 0.7f} l{width * 0.5f},{width * 0.2f}"));
        Canvas.DrawPath(mark, sign);
        Canvas.Restore();
    }

    /// <summary>An open scroll that floats.</summary>
    public void Scroll(float u, float v, float z, float width, float height)
    {
        var centre = At(u, v, z);
        // Both are half measures at 32 pixels for 1, so a width of 2 spans 128 pixels.
        var (half, tall) = (width * 32, height * 32);
        Canvas.DrawGlow(centre, half * 1.7f, tall * 1.9f, SKColor.Parse("#FFE9A8").Fade(0.7f));
        using var sheet = Shapes.Svg(FormattableString.Invariant($"M{centre.X - half},{centre.Y - tall} Q{centre.X},{centre.Y - tall + 9} {centre.X + half},{centre.Y - tall} V{centre.Y + tall} Q{centre.X},{centre.Y + tall + 9} {centre.X - half},{centre.Y + tall}Z"));
        Canvas.FillWash(sheet, Palette.Parchment, Palette.Sand);
        Outline(sheet, 1.4f, Palette.Earth);
        using var writing = Palette.Ink.Fade(0.6f).Line(2);
        // Gives six columns, from -0.7 to 0.7. The limit is 0.71 so that rounding in the repeated
        // sum does not lose the last one.
        for (var x = -0.7f; x <= 0.71f; x += 0.28f)
        {
            Canvas.DrawLine(centre.X + half * x, centre.Y - tall * 0.7f + 6, centre.X + half * x, centre.Y + tall * Random.Next(0.2f, 0.8f), writing);
        }

        // The rollers come last to cover the sheet's side edges, and stand out 3 pixels above and
        // below.
        using var roller = Palette.DeepGold.Line(7);
        Canvas.DrawLine(centre.X - half, centre.Y - tall - 3, centre.X - half, centre.Y + tall + 3, roller);
        Canvas.DrawLine(centre.X + half, centre.Y - tall - 3, centre.X + half, centre.Y + tall + 3, roller);
    }

    /// <summary>Bronze rings that turn in each other.</summary>
    public void Sphere(float u, float v, float z, float radius, SKColor? metal = null)
    {
        var centre = At(u, v, z);
        // The same half-width as that of a Disc with this radius, so the two match when set
        // together.
        var size = radius * Cell * 1.414f;
        var bronze = metal ?? Bronze;
        Canvas.DrawGlow(centre, size * 1.5f, size * 1.5f, SKColor.Parse("#FFE9A8").Fade(0.5f));
        // Each ring is one circle pressed to a part of its height and then turned. Restoring after
        // each keeps the turns from adding up.
        foreach (var (turn, narrow) in new[] { (0f, 1f), (25f, 0.35f), (-40f, 0.5f), (80f, 0.25f) })
        {
            Canvas.Save();
            Canvas.Translate(centre.X, centre.Y);
            Canvas.RotateDegrees(turn);
            using var dark = bronze.Dark(0.55f).Line(6);
            using var light = bronze.Light(0.3f).Line(3);
            Canvas.DrawOval(0, 0, size, size * narrow, dark);
            Canvas.DrawOval(0, 0, size, size * narrow, light);
            Canvas.Restore();
        }

        using var heart = SKColor.Parse("#FFF3C8").Fill();
        // The heart's radius, 0.2 of size, is less than the 0.25 of the narrowest ring, so it sits
        // within them all.
        Canvas.DrawCircle(centre, size * 0.2f, heart);
    }
}
