namespace Cangming.Painter.Brush;

public static class Colours
{
    /// <summary>Goes a part of the way (0 to 1) to another colour.</summary>
    public static SKColor Mix(this SKColor colour, SKColor other, float part)
    {
        byte Between(byte a, byte b) => (byte)Math.Clamp(MathF.Round(a + (b - a) * part), 0, 255);
        return new(Between(colour.Red, other.Red), Between(colour.Green, other.Green), Between(colour.Blue, other.Blue), Between(colour.Alpha, other.Alpha));
    }

    public static SKColor Fade(this SKColor colour, float opacity) => colour.WithAlpha((byte)Math.Clamp(colour.Alpha * opacity, 0, 255));

    /// <summary>Towards morning light: never plain white, which looks like plastic.</summary>
    public static SKColor Light(this SKColor colour, float part) => colour.Mix(new SKColor(0xFF, 0xF6, 0xDC, colour.Alpha), part);

    /// <summary>Towards blue night: never plain black, which looks like soot.</summary>
    public static SKColor Dark(this SKColor colour, float part) => colour.Mix(new SKColor(0x10, 0x22, 0x30, colour.Alpha), part);

    public static SKPaint Fill(this SKColor colour) => new() { Color = colour, IsAntialias = true };

    public static SKPaint Line(this SKColor colour, float width) => new()
    {
        Color = colour,
        IsAntialias = true,
        IsStroke = true,
        StrokeWidth = width,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };

    /// <summary>From the top of the area to its bottom, in even steps.</summary>
    public static SKShader Downwards(this SKRect area, params SKColor[] colours) =>
        SKShader.CreateLinearGradient(new SKPoint(0, area.Top), new SKPoint(0, area.Bottom), colours, SKShaderTileMode.Clamp);
}
