/*
 * Paints nose, lips and an optional beard, in that order, so that the hairs lie over the lips.
 * Positions are fixed canvas coordinates which the properties shift or stretch. Nose and lips hang
 * on separate base lines, so lengthening the nose does not push the mouth down.
 */
namespace Cangming.Painter.People;

/// <summary>Nose and mouth, which give a face its temper.</summary>
public sealed record Mouth(string Lips)
{
    public float Width { get; init; } = 27;

    public float Upper { get; init; } = 4.4f;

    public float Lower { get; init; } = 6;

    /// <summary>How far the corners are drawn up.</summary>
    public float Smile { get; init; } = 1.5f;

    /// <summary>
    /// Added to y, so a positive value lowers the mouth.
    /// </summary>
    public float Height { get; init; }

    /// <summary>
    /// Moves only the wing on the right; the nostril line on the left stays where it is.
    /// </summary>
    public float NoseWidth { get; init; } = 1;

    public float NoseLength { get; init; }

    /// <summary>
    /// Opacity of the line down the ridge of the nose, not its shape.
    /// </summary>
    public float Bridge { get; init; } = 0.5f;

    public Action<SKCanvas>? Beard { get; init; }

    private static readonly SKColor Line = SKColor.Parse("#7A3F30");

    public void Draw(SKCanvas canvas)
    {
        DrawNose(canvas);
        DrawLips(canvas);
        Beard?.Invoke(canvas);
    }

    private void DrawNose(SKCanvas canvas)
    {
        // The foot of the nose carries the nostrils and shadows, while the ridge starts at a fixed
        // 183. A larger NoseLength therefore stretches the nose downwards.
        var foot = 217 + NoseLength;
        canvas.DrawGlow(new(149, foot - 2), 9, 6, SKColor.Parse("#D98468").Fade(0.35f));
        canvas.DrawGlow(new(139.5f, foot - 16), 4, 14, SKColors.White.Fade(0.35f));
        using var ink = new Ink();
        ink.Stroke(Spline.Trace([new(134, 183), new(135.5f, 196), new(132.5f, foot - 8), new(132, foot - 3), new(136, foot)], 20), 1.5f)
            .Draw(canvas, Line.Fade(Bridge));
        ink.Stroke(Spline.Trace([new(132.4f, foot - 5), new(133, foot - 0.5f), new(138, foot + 1), new(142, foot + 2.2f), new(146, foot + 0.4f)], 16), 1.7f)
            .Stroke(Spline.Trace([new(149 + NoseWidth, foot - 8), new(153 + NoseWidth * 2, foot - 5), new(153 + NoseWidth * 2, foot - 0.5f), new(149 + NoseWidth, foot + 0.6f)], 14), 1.6f)
            .Draw(canvas, Line.Fade(0.85f));
        ink.Dot(new(146, foot - 0.2f), 2.4f, 1).Dot(new(136.4f, foot - 0.4f), 1.5f, 0.8f).Draw(canvas, Line.Mix(Palette.Ink, 0.3f).Fade(0.75f));
    }

    private void DrawLips(SKCanvas canvas)
    {
        var colour = SKColor.Parse(Lips);
        var y = 235 + Height;
        // The face is turned left, so the near half gets 55 percent of the width. A Width of 27
        // runs from 131.35 to 158.35.
        var (left, right) = (143.5f - Width * 0.45f, 143.5f + Width * 0.55f);
        // A negative Smile lowers the corners. The middle lies at y + 1, so even -0.4 leaves them
        // 0.6 above it.
        SKPoint[] parting = [new(left, y - Smile), new(left + Width * 0.22f, y + 0.6f), new(143.5f, y + 1), new(right - Width * 0.26f, y + 0.6f), new(right, y - Smile)];
        // Both lips are built on the same parting and return from its right corner to its left, so
        // they meet without a gap. The parting line is inked last to cover the seam.
        using var upper = Shapes.Straight(true, [.. Spline.Trace(parting, 20),
            .. Spline.Trace([parting[4], new(right - Width * 0.25f, y - Upper * 0.72f), new(147, y - Upper), new(143, y - Upper * 0.7f), new(139.5f, y - Upper), new(left + Width * 0.2f, y - Upper * 0.7f), parting[0]], 24)]);
        using var lower = Shapes.Straight(true, [.. Spline.Trace(parting, 20),
            .. Spline.Trace([parting[4], new(right - Width * 0.24f, y + Lower * 0.78f), new(144, y + Lower), new(left + Width * 0.2f, y + Lower * 0.78f), parting[0]], 20)]);
        canvas.DrawGlow(new(143.5f, y + Lower + 4), Width * 0.3f, 3, Line.Fade(0.35f));
        canvas.FillPlain(lower, colour, colour.Light(0.22f));
        canvas.FillPlain(upper, colour.Dark(0.04f), colour.Dark(0.16f));
        canvas.DrawGlow(new(142, y + Lower * 0.55f), Width * 0.16f, Lower * 0.26f, SKColors.White.Fade(0.4f));
        using var ink = new Ink();
        ink.Stroke(Spline.Trace(parting, 20), 1.9f).Dot(new(left, y - Smile), 1, 0.8f).Dot(new(right, y - Smile), 1, 0.8f)
            .Draw(canvas, colour.Mix(Palette.Ink, 0.62f));
    }
}
