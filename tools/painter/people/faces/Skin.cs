/*
 * Paints the bare head from back to front: neck, ear, face, shading, contour and finally the
 * marks. Outline turns the measures into one ring of points, which serves both the filled face and
 * its inked edge. Shadow and line colours are mixed from Tone or a fixed sienna, and the glows on
 * the face are clipped to it. Brows, eyes and mouth are not drawn here.
 */
namespace Cangming.Painter.People;

/// <summary>A face without its features, with ear and neck. It is turned a little to the left.</summary>
public sealed record Skin(string Tone)
{
    /// <summary>Pixels that are added to the width of the jaw and of the cheeks, and to the length of the chin.</summary>
    public float Jaw { get; init; }

    /// <summary>How far the corners of the jaw and the chin are pushed out and down, 0 to 1.</summary>
    public float Square { get; init; }

    public float Cheek { get; init; }

    public float Chin { get; init; }

    /// <summary>
    /// Distance from the middle of the neck to either side, so 24 makes it 49 pixels wide at its
    /// narrowest settings of left and right.
    /// </summary>
    public float Neck { get; init; } = 24;

    public float Blush { get; init; } = 0.3f;

    /// <summary>How strongly cheekbones and jaw stand out.</summary>
    public float Bones { get; init; }

    /// <summary>What life has left on it, or the brush.</summary>
    public Action<SKCanvas>? Marks { get; init; }

    private static readonly SKColor Sienna = SKColor.Parse("#8A4A34");

    public void Draw(SKCanvas canvas)
    {
        var tone = SKColor.Parse(Tone);
        var shade = tone.Mix(SKColor.Parse("#C87858"), 0.34f);
        var line = Sienna.Mix(Palette.Ink, 0.35f);
        // Neck and ear come first because the face has to cover the places where they join it.
        DrawNeck(canvas, tone, shade, line);
        DrawEar(canvas, tone, shade, line);

        using var face = Spline.Through(true, Outline());
        canvas.FillPlain(face, tone.Light(0.3f), tone, tone.Mix(shade, 0.12f));
        // The glows are larger than the parts they shade, so the clip keeps them inside the face.
        // It must be lifted before the contour is inked, or the outer half of that line would be
        // cut away.
        canvas.Save();
        canvas.ClipPath(face, SKClipOperation.Intersect, true);
        canvas.DrawGlow(new(216, 226), 34, 74, shade.Fade(0.65f));
        canvas.DrawGlow(new(146, 268 + Chin), 40, 14, shade.Fade(0.45f));
        var blush = SKColor.Parse("#E0705C").Fade(Blush);
        canvas.DrawGlow(new(182, 211), 27, 19, blush);
        canvas.DrawGlow(new(110, 211), 16, 18, blush);
        canvas.DrawGlow(new(140, 146), 34, 20, tone.Light(0.7f).Fade(0.45f));
        if (Bones > 0)
        {
            DrawBones(canvas, shade);
        }

        canvas.Restore();
        canvas.Deepen(face, 7, shade.Fade(0.5f));
        // The slice drops the first point and the last two, so the line runs from the left temple
        // round the chin to (215, 168) and leaves the crown open. Points added at either end of
        // Outline shift this cut.
        using var edge = Spline.Through(false, Outline()[1..^2]);
        canvas.DrawInk(edge, 1.5f, line);
        // Marks run after the clip is lifted, so they are not confined to the face.
        Marks?.Invoke(canvas);
    }

    private void DrawBones(SKCanvas canvas, SKColor shade)
    {
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5);
        using var paint = shade.Mix(Sienna, 0.15f).Fade(Bones * 0.7f).Fill();
        paint.MaskFilter = soft;
        // The hollows have fixed places and do not follow Jaw, Cheek or Chin.
        using var hollows = Shapes.Svg("M214,206 C200,214 186,222 176,240 C186,240 202,232 212,216Z M102,208 C106,218 112,228 120,240 C112,238 104,226 100,212Z");
        canvas.DrawPath(hollows, paint);
    }

    /// <summary>
    /// The order matters: from the left temple down to the chin, up the right side and back over
    /// the crown. Cheek moves only the left contour, while Jaw and Square push both corners
    /// outwards. With Jaw 7, Square 0.55 and Chin 2 the right corner goes from (184, 244) to
    /// (195.95, 246.45).
    /// </summary>
    private SKPoint[] Outline() =>
    [
        new(108, 124),
        new(101.5f, 150),
        new(100.5f, 168),
        new(103.5f - Cheek * 0.3f, 184),
        new(102.5f - Cheek, 199),
        new(107 - Cheek * 0.8f - Jaw * 0.3f, 220),
        new(118 - Jaw - Square * 3, 242 + Chin * 0.4f + Square * 3),
        new(133 - Jaw * 0.5f - Square * 4, 258 + Chin * 0.9f + Square * 4),
        new(146, 263 + Chin),
        new(160 + Jaw * 0.4f + Square * 5, 259 + Chin * 0.9f + Square * 3),
        new(184 + Jaw + Square * 9, 244 + Chin * 0.4f + Square * 3),
        new(204 + Jaw * 0.6f + Square * 2, 222 + Square * 5),
        new(211.5f, 198),
        new(215, 168),
        new(212, 132),
        new(160, 88),
    ];

    private void DrawNeck(SKCanvas canvas, SKColor tone, SKColor shade, SKColor line)
    {
        var (left, right) = (165 - Neck, 166 + Neck);
        using var neck = Spline.Through(true,
            new(left - 2, 225), new(left, 262), new(left - 3, 290), new(left - 30, 308), new(left - 70, 330), new(60, 410),
            new(280, 410), new(right + 74, 328), new(right + 32, 306), new(right + 3, 288), new(right, 260), new(right + 4, 225));
        canvas.FillPlain(neck, tone.Mix(shade, 0.5f), tone.Mix(shade, 0.15f), tone);
        canvas.Save();
        canvas.ClipPath(neck, SKClipOperation.Intersect, true);
        // The shadow under the chin moves down with Chin, so that a long face does not hide it.
        canvas.DrawGlow(new(160, 262 + Chin), 48, 26, shade.Mix(Sienna, 0.25f).Fade(0.85f));
        canvas.Restore();
        using var ink = new Ink();
        // The first two lines follow the sides of the neck, whereas the last two keep their places
        // whatever its width.
        ink.Flow(1.6f, new(left, 250), new(left, 270), new(left - 3, 290), new(left - 16, 301))
            .Flow(1.6f, new(right, 246), new(right, 268), new(right + 3, 288), new(right + 18, 300))
            .Flow(1.1f, new(right - 8, 262), new(right - 16, 290), new(168, 318))
            .Flow(1.3f, new(158, 322), new(140, 318), new(118, 318))
            .Flow(1.3f, new(174, 322), new(192, 317), new(214, 317))
            .Draw(canvas, line.Fade(0.7f));
    }

    private static void DrawEar(SKCanvas canvas, SKColor tone, SKColor shade, SKColor line)
    {
        using var ear = Spline.Through(true, new(210, 178), new(219, 171), new(226, 177), new(224, 192), new(217, 207), new(210, 210));
        canvas.FillPlain(ear, tone, tone.Mix(shade, 0.4f));
        canvas.DrawInk(ear, 1.4f, line);
        using var ink = new Ink();
        ink.Flow(1.2f, new(213, 180), new(220, 178), new(221, 186), new(216, 196)).Draw(canvas, line.Fade(0.7f));
    }
}
