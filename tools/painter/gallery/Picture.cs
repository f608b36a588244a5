/*
 * Paints into memory and encodes the result as PNG into the given stream; Paint runs anew at each
 * Write.
 */
namespace Cangming.Painter.Gallery;

/// <summary>A picture of a size in pixels, painted on a transparent canvas.</summary>
public sealed record Picture(string Name, int Width, int Height, Action<SKCanvas> Paint) : Work(Name)
{
    private static readonly SKPngEncoderOptions Packing = new(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, 5);

    /// <summary>
    /// Widened before multiplying, so that large sizes do not overflow an int.
    /// </summary>
    public override long Effort => (long)Width * Height;

    public override void Write(Stream file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Paint(surface.Canvas);
        using var pixels = surface.PeekPixels();
        pixels.Encode(file, Packing);
    }
}
