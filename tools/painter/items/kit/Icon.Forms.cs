/*
 * Paints the solid shapes that items are built of, under whatever transform Canvas has at that
 * moment. The overloads that take path text parse it, hand it on and dispose it, while a caller
 * who passes an SKPath keeps it. Form lays down gradient, grain, rim and ink in that order; Ball
 * has its own round shading and a Shine in place of the rim; Rod strokes one path three times. Pen
 * and zoom, which Put sets, adapt ink and grain to the current scale.
 */
namespace Cangming.Painter.Items;

/// <summary>Solid things.</summary>
public sealed partial class Icon
{
    public void Form(string path, SKColor colour, float gloss = 0.5f)
    {
        using var shape = Shapes.Svg(path);
        Form(shape, colour, gloss);
    }

    /// <summary>Something solid of one colour, round at its edges and bound by ink.</summary>
    public void Form(SKPath shape, SKColor colour, float gloss = 0.5f)
    {
        // The gradient runs from the upper left corner of the bounds to the middle of the bottom,
        // so the light follows the shape's size.
        var box = shape.Bounds;
        using (var shader = SKShader.CreateLinearGradient(new(box.Left, box.Top), new(box.Left + box.Width * 0.5f, box.Bottom),
            [colour.Light(0.42f), colour.Light(0.08f), colour.Dark(0.2f)], [0, 0.5f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = shader, IsAntialias = true })
        {
            Canvas.DrawPath(shape, paint);
        }

        // The last argument is the inverse of the current scale: inside a Put of 0.5 it is 2.
        Canvas.Roughen(shape, Texture.Grain, 0.1f, 1 / zoom);
        Rim(shape, colour, gloss);
        // Ink goes on last, over the edge of the clipped rim.
        Outline(shape, colour);
    }

    /// <summary>A flat side of one colour, as facets and painted marks are.</summary>
    public void Side(string path, SKColor colour)
    {
        using var shape = Shapes.Svg(path);
        Canvas.FillPlain(shape, colour);
    }

    public void Ball(float x, float y, float radius, SKColor colour, float gloss = 0.8f) => Ball(x, y, radius, radius, colour, gloss);

    /// <summary>
    /// The gloss reaches only the Shine; the shading of the body does not depend on it.
    /// </summary>
    public void Ball(float x, float y, float radiusX, float radiusY, SKColor colour, float gloss = 0.8f)
    {
        using var round = Oval(x, y, radiusX, radiusY);
        using (var shader = SKShader.CreateRadialGradient(new(x - radiusX * 0.35f, y - radiusY * 0.4f), MathF.Max(radiusX, radiusY) * 1.45f,
            [colour.Light(0.6f), colour, colour.Dark(0.45f)], [0, 0.45f, 1], SKShaderTileMode.Clamp))
        using (var paint = new SKPaint { Shader = shader, IsAntialias = true })
        {
            Canvas.DrawPath(round, paint);
        }

        Outline(round, colour);
        Shine(x - radiusX * 0.38f, y - radiusY * 0.45f, radiusX * 0.28f, radiusY * 0.18f, gloss);
    }

    /// <summary>A stick, a cord or a ring along a path.</summary>
    public void Rod(string path, float width, SKColor colour)
    {
        using var shape = Shapes.Svg(path);
        Rod(shape, width, colour);
    }

    /// <summary>
    /// The ink is 1.7 pens wider than the body, so 0.85 of a pen shows on each side: 2.38 at zoom
    /// 1. The light line is shifted by about 0.26 widths and is 0.16 to each side, which keeps it
    /// within the body's half width of 0.5.
    /// </summary>
    public void Rod(SKPath path, float width, SKColor colour)
    {
        using var edge = InkOf(colour).Line(width + Pen * 1.7f);
        using var body = colour.Line(width);
        using var lit = colour.Light(0.55f).Line(width * 0.32f);
        Canvas.DrawPath(path, edge);
        Canvas.DrawPath(path, body);
        Canvas.Save();
        Canvas.Translate(-width * 0.16f, -width * 0.2f);
        Canvas.DrawPath(path, lit);
        Canvas.Restore();
    }

    public void Outline(SKPath shape, SKColor colour, float width = 1) => Canvas.DrawInk(shape, Pen * width, InkOf(colour));

    /// <summary>
    /// The caller owns the path and has to dispose it.
    /// </summary>
    public static SKPath Oval(float x, float y, float radiusX, float radiusY)
    {
        using var path = new SKPathBuilder();
        path.AddOval(new(x - radiusX, y - radiusY, x + radiusX, y + radiusY), SKPathDirection.Clockwise);
        return path.Detach();
    }

    /// <summary>
    /// The clip leaves just what falls inside the shape. Moved up and left, the dark stroke shows
    /// along the lower right; the second move adds to the first, giving (2.4, 2.8), so the light
    /// stroke shows along the upper left. Full alpha is set first, so a translucent colour does not
    /// weaken the rim.
    /// </summary>
    private void Rim(SKPath shape, SKColor colour, float gloss)
    {
        Canvas.Save();
        Canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 1.6f);
        using var shade = colour.WithAlpha(255).Dark(0.6f).Fade(0.55f).Line(8);
        using var light = colour.WithAlpha(255).Light(0.9f).Fade(gloss).Line(4);
        shade.MaskFilter = light.MaskFilter = soft;
        Canvas.Translate(-2.2f, -2.6f);
        Canvas.DrawPath(shape, shade);
        Canvas.Translate(4.6f, 5.4f);
        Canvas.DrawPath(shape, light);
        Canvas.Restore();
    }
}
