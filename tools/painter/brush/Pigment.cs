namespace Cangming.Painter.Brush;

/// <summary>Colour as the old masters laid it: ground minerals, deeper at the edge, bound by ink and gold.</summary>
public static class Pigment
{
    /// <summary>Fills a shape with thick mineral colour, from its top to its bottom.</summary>
    public static void FillMineral(this SKCanvas canvas, SKPath shape, params SKColor[] colours)
    {
        canvas.FillPlain(shape, colours);
        canvas.Roughen(shape, Texture.Grain, 0.22f);
    }

    /// <summary>Fills a shape with thin colour that has run and pooled.</summary>
    public static void FillWash(this SKCanvas canvas, SKPath shape, params SKColor[] colours)
    {
        canvas.FillPlain(shape, colours);
        canvas.Roughen(shape, Texture.Wash, 0.2f);
    }

    public static void FillPlain(this SKCanvas canvas, SKPath shape, params SKColor[] colours)
    {
        using var shader = colours.Length > 1 ? shape.Bounds.Downwards(colours) : null;
        using var paint = new SKPaint { Color = colours[0], Shader = shader, IsAntialias = true };
        if (shader is not null)
        {
            paint.Color = SKColors.Black;
        }

        canvas.DrawPath(shape, paint);
    }

    /// <summary>Lets the colour of a shape deepen towards its edge, which makes it round.</summary>
    public static void Deepen(this SKCanvas canvas, SKPath shape, float width, SKColor colour)
    {
        canvas.Save();
        canvas.ClipPath(shape, SKClipOperation.Intersect, true);
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, width / 3);
        using var paint = colour.Line(width);
        paint.MaskFilter = blur;
        canvas.DrawPath(shape, paint);
        canvas.Restore();
    }

    /// <summary>Draws along a path with the inked brush.</summary>
    public static void DrawInk(this SKCanvas canvas, SKPath path, float width, SKColor colour, Pressure pressure = Pressure.Even)
    {
        using var ink = new Ink();
        ink.Stroke(path, width, pressure).Draw(canvas, colour);
    }

    /// <summary>Binds a shape with a gold line and a thin ink line outside it.</summary>
    public static void DrawGold(this SKCanvas canvas, SKPath path, float width)
    {
        canvas.DrawInk(path, width * 1.9f, Palette.GreenInk.Fade(0.75f));
        canvas.DrawInk(path, width, Palette.Gold);
    }

    /// <summary>A soft shadow of an oval, as things cast on the ground.</summary>
    public static void DrawShadow(this SKCanvas canvas, SKRect area, float softness, float strength = 0.35f)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, softness);
        using var paint = Palette.GreenInk.Fade(strength).Fill();
        paint.MaskFilter = blur;
        canvas.DrawOval(area, paint);
    }

    /// <summary>Light that fades from the middle of an oval to nothing at its edge: mist, glow, a halo.</summary>
    public static void DrawGlow(this SKCanvas canvas, SKPoint centre, float radiusX, float radiusY, SKColor colour)
    {
        using var shader = SKShader.CreateRadialGradient(
            default, 1, [colour, colour.Fade(0.55f), colour.Fade(0)], [0, 0.45f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { Shader = shader, IsAntialias = true };
        canvas.Save();
        canvas.Translate(centre.X, centre.Y);
        canvas.Scale(radiusX, radiusY);
        canvas.DrawCircle(0, 0, 1, paint);
        canvas.Restore();
    }
}
