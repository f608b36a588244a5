/*
 * Paints one layer of clothing as two panels, left and then right, so that the right one lies on
 * top where they cross. Figure supplies the lines for edge and shoulder, and Robe passes in how
 * far out this layer begins. Each panel is built up in order: cloth, weave, folds, outline, then
 * the collar band with its trim, and last an optional gold line.
 */
namespace Cangming.Painter.People;

/// <summary>One garment with its collar band.</summary>
public sealed record Garment(string Cloth, string Band)
{
    /// <summary>The width of the collar band, and of what is seen of the cloth before the next garment's.</summary>
    public float Collar { get; init; } = 8;

    /// <summary>
    /// Robe adds Collar and Gap to find where the next garment starts. With 8 and 2 the band covers
    /// 0 to 8, cloth shows from 8 to 10, and the next begins at 10.
    /// </summary>
    public float Gap { get; init; } = 2;

    /// <summary>Worn open: the edges hang side by side and do not cross.</summary>
    public bool Coat { get; init; }

    public bool GoldEdge { get; init; }

    /// <summary>Paints what is woven into the cloth, into the band.</summary>
    public Action<SKCanvas, SKPath>? Weave { get; init; }

    public Action<SKCanvas, SKPath>? Trim { get; init; }

    public void Draw(SKCanvas canvas, Figure figure, float open)
    {
        foreach (var side in new[] { Side.Left, Side.Right })
        {
            // The band lies between the edge at open and the seam one Collar further out; the
            // cloth begins at that seam and reaches to the shoulder.
            DrawPanel(canvas, figure.Edge(side, open, Coat), figure.Edge(side, open + Collar, Coat), figure.Shoulder(side, open + Collar), side);
        }
    }

    private void DrawPanel(SKCanvas canvas, SKPoint[] edge, SKPoint[] seam, SKPoint[] shoulder, Side side)
    {
        var (cloth, band) = (SKColor.Parse(Cloth), SKColor.Parse(Band));
        using var panel = Shapes.Straight(true, [.. Spline.Trace(seam, 40), .. Spline.Trace(shoulder, 40).Reverse()]);
        canvas.FillMineral(panel, cloth.Light(0.14f), cloth, cloth.Dark(0.16f));
        canvas.Save();
        // The clip keeps weave and folds inside the panel. It is lifted before the outline, which
        // would otherwise lose its outer half.
        canvas.ClipPath(panel, SKClipOperation.Intersect, true);
        Weave?.Invoke(canvas, panel);
        DrawFolds(canvas, cloth, side);
        canvas.Restore();
        canvas.Deepen(panel, 12, cloth.Dark(0.45f).Fade(0.4f));
        canvas.DrawInk(panel, 1.5f, cloth.Dark(0.72f));

        using var strip = Shapes.Straight(true, [.. Spline.Trace(edge, 40), .. Spline.Trace(seam, 40).Reverse()]);
        canvas.FillMineral(strip, band.Light(0.12f), band);
        canvas.Save();
        canvas.ClipPath(strip, SKClipOperation.Intersect, true);
        Trim?.Invoke(canvas, strip);
        canvas.Restore();
        canvas.DrawInk(strip, 1.3f, band.Dark(0.7f));
        if (!GoldEdge)
        {
            return;
        }

        using var gold = new Ink();
        // Follows the seam, so the gold covers the join of band and cloth.
        gold.Flow(1.9f, seam).Draw(canvas, Palette.Gold);
    }

    private static void DrawFolds(SKCanvas canvas, SKColor cloth, Side side)
    {
        using var folds = new Ink();
        if (side == Side.Left)
        {
            folds.Flow(2, new(52, 404), new(56, 376), new(70, 350)).Flow(1.6f, new(78, 404), new(76, 384), new(84, 364)).Flow(1.7f, new(104, 318), new(92, 336), new(90, 356)).Flow(1.4f, new(32, 404), new(30, 384), new(38, 362));
        }
        else
        {
            folds.Flow(2, new(270, 404), new(268, 374), new(252, 346)).Flow(1.6f, new(244, 404), new(248, 384), new(240, 362)).Flow(1.7f, new(222, 314), new(236, 332), new(240, 352)).Flow(1.4f, new(294, 404), new(292, 382), new(282, 360));
        }

        folds.Draw(canvas, cloth.Dark(0.5f).Fade(0.65f));
    }
}
