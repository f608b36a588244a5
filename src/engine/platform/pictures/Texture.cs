using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Cangming.Engine.Platform;

/// <summary>A picture in memory, with the smaller copies that make it look well from afar.</summary>
public sealed class Texture
{
    private readonly List<Bitmap> copies;
    private readonly long bytes;
    private SKImage? image;

    // The pixels lie outside of the collector's sight: untold, it would leave dropped pictures for hours.
    public Texture(Bitmap bitmap)
    {
        copies = [bitmap];
        GC.AddMemoryPressure(bytes = Math.Max(4L * Size.Width * Size.Height, 1));
    }

    ~Texture() => GC.RemoveMemoryPressure(Math.Max(bytes, 1));

    public PixelSize Size => copies[0].PixelSize;

    /// <summary>Reads a PNG, JPEG or WebP picture. Any thread may.</summary>
    public static Texture Load(Stream stream) => new(new Bitmap(stream));

    /// <summary>
    /// The copy to draw at so many screen pixels for each of the picture's, and its own scale. Drawing a much larger
    /// one is slow and flickers.
    /// </summary>
    public (Bitmap Bitmap, double Scale) For(double zoom)
    {
        var (level, scale) = (0, 1.0);
        while (zoom <= scale / 2 && Math.Min(Size.Width, Size.Height) * scale >= 8)
        {
            level++;
            scale /= 2;
            if (level == copies.Count)
            {
                var size = new PixelSize(Half(copies[^1].PixelSize.Width), Half(copies[^1].PixelSize.Height));
                copies.Add(copies[^1].CreateScaledBitmap(size, BitmapInterpolationMode.LowQuality));
            }
        }

        return (copies[level], scale);
    }

    /// <summary>The same picture for meshes.</summary>
    public SKImage ToImage()
    {
        if (image is null)
        {
            var info = new SKImageInfo(Size.Width, Size.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
            using var pixels = new SKBitmap(info);
            CopyPixels(new PixelRect(Size), pixels.GetPixels(), pixels.ByteCount, pixels.RowBytes);
            image = SKImage.FromBitmap(pixels);
        }

        return image;
    }

    public unsafe byte AlphaAt(PixelPoint pixel)
    {
        Span<byte> colour = stackalloc byte[4];
        fixed (byte* address = colour)
        {
            CopyPixels(new PixelRect(pixel, new PixelSize(1, 1)), (nint)address, colour.Length, colour.Length);
        }

        return colour[3];
    }

    /// <summary>Part of the picture with every point multiplied by a colour.</summary>
    public unsafe Texture Tint(PixelRect area, Avalonia.Media.Color colour)
    {
        var result = new WriteableBitmap(area.Size, new Vector(96, 96), PixelFormat.Bgra8888, AlphaFormat.Premul);
        using (var frame = result.Lock())
        {
            CopyPixels(area, frame.Address, frame.RowBytes * area.Height, frame.RowBytes);
            ReadOnlySpan<int> factors = [colour.B * colour.A / 255, colour.G * colour.A / 255, colour.R * colour.A / 255, colour.A];
            var bytes = new Span<byte>((void*)frame.Address, frame.RowBytes * area.Height);
            for (var i = 0; i < bytes.Length; i++)
            {
                bytes[i] = (byte)(bytes[i] * factors[i & 3] / 255);
            }
        }

        return new Texture(result);
    }

    private static int Half(int length) => (length + 1) / 2;

    private void CopyPixels(PixelRect area, nint address, int length, int stride)
    {
        var source = copies[0];
        if (source.Format == PixelFormat.Bgra8888 && source.AlphaFormat == AlphaFormat.Premul)
        {
            source.CopyPixels(area, address, length, stride);
            return;
        }

        using var canvas = new RenderTargetBitmap(area.Size);
        using (var context = canvas.CreateDrawingContext())
        {
            context.DrawImage(source, area.ToRect(1), new Rect(area.Size.ToSize(1)));
        }

        canvas.CopyPixels(new PixelRect(area.Size), address, length, stride);
    }
}
