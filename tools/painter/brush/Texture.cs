namespace Cangming.Painter.Brush;

/// <summary>Fine unevenness to lay over colour: it darkens and lightens a little, and keeps what is transparent.</summary>
public static class Texture
{
    private const int Size = 512;

    /// <summary>Ground minerals: fine grain in soft clouds.</summary>
    public static readonly SKShader Grain = Tile((x, y) =>
        0.7f * Noise.Layered(x / 64f, y / 64f, 3, 5, Size / 64, Size / 64) + 0.35f * Noise.At(x, y, 9, Size, Size));

    /// <summary>Threads of silk, across and down.</summary>
    public static readonly SKShader Silk = Tile((x, y) =>
        0.3f * Noise.At(x / 16f, y, 3, Size / 16, Size) + 0.3f * Noise.At(x, y / 16f, 4, Size, Size / 16)
        + 0.3f * Noise.Layered(x / 128f, y / 128f, 2, 6, Size / 128, Size / 128));

    /// <summary>Pools and dry places of a wide wet brush.</summary>
    public static readonly SKShader Wash = Tile((x, y) => 1.3f * Noise.Layered(x / 128f, y / 64f, 4, 8, Size / 128, Size / 64));

    /// <summary>Lays a texture over everything that the path covers and that is painted already.</summary>
    public static void Roughen(this SKCanvas canvas, SKPath path, SKShader texture, float strength, float scale = 1)
    {
        using var scaled = texture.WithLocalMatrix(SKMatrix.CreateScale(scale, scale));
        using var paint = new SKPaint { Shader = scaled, BlendMode = SKBlendMode.SrcATop, Color = SKColors.White.Fade(strength), IsAntialias = true };
        canvas.DrawPath(path, paint);
    }

    private static SKShader Tile(Func<int, int, float> depth)
    {
        var pixels = new SKColor[Size * Size];
        for (var i = 0; i < pixels.Length; i++)
        {
            var value = Math.Clamp(depth(i % Size, i / Size), -1, 1);
            pixels[i] = (value < 0 ? Palette.GreenInk : Palette.Snow).Fade(Math.Abs(value));
        }

        using var bitmap = new SKBitmap(Size, Size) { Pixels = pixels };
        return bitmap.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear));
    }
}
