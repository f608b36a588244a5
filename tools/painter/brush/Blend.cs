namespace Cangming.Painter.Brush;

/// <summary>Large soft grounds: colours measured on a coarse grid that flow into each other.</summary>
public static class Blend
{
    /// <summary>Covers an area with colours asked for at every so many pixels.</summary>
    public static void DrawBlend(this SKCanvas canvas, SKRect area, float step, Func<float, float, SKColor> colourAt)
    {
        var (columns, rows) = ((int)(area.Width / step) + 3, (int)(area.Height / step) + 3);
        var pixels = new SKColor[columns * rows];
        for (var i = 0; i < pixels.Length; i++)
        {
            pixels[i] = colourAt(area.Left + (i % columns - 0.5f) * step, area.Top + (i / columns - 0.5f) * step);
        }

        using var bitmap = new SKBitmap(columns, rows) { Pixels = pixels };
        using var shader = bitmap.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(step, step).PostConcat(SKMatrix.CreateTranslation(area.Left - step, area.Top - step)));
        using var paint = new SKPaint { Shader = shader };
        canvas.DrawRect(area, paint);
    }
}
