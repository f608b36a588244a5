using System.Buffers;
using Avalonia;
using Avalonia.Media.Imaging;
using Avalonia.Platform;
using SkiaSharp;

namespace Cangming.Engine.Platform;

/// <summary>A picture in memory, with the smaller copies that make it look well from afar.</summary>
public sealed class Texture
{
    private const int LargePicture = 1 << 22;

    /// <summary>In pixels. A file of a few bytes can hold any number of them.</summary>
    private const long MostPixels = 1 << 25;

    // From the largest; the first is the picture itself, and missing while only the others are wanted.
    private readonly List<Bitmap?> copies;
    private readonly byte[]? file;
    private readonly long bytes;
    private bool isSeenWhole;
    private SKImage? image;

    // The pixels lie outside of the collector's sight: untold, it would leave dropped pictures for hours.
    public Texture(Bitmap bitmap)
    {
        copies = [bitmap];
        Size = bitmap.PixelSize;
        GC.AddMemoryPressure(bytes = Math.Max(4L * Size.Width * Size.Height, 1));
    }

    private Texture(byte[] file)
        : this(Read(file))
    {
        // Scenes are JPEGs, which are read again within a frame; in a small window most are never seen whole.
        if (file is [0xff, 0xd8, ..])
        {
            this.file = file;
        }
    }

    ~Texture() => GC.RemoveMemoryPressure(Math.Max(bytes, 1));

    public PixelSize Size { get; }

    private Bitmap Whole
    {
        get
        {
            isSeenWhole = true;
            return copies[0] ??= Read(file!);
        }
    }

    /// <summary>Takes a PNG, JPEG or WebP picture. Any thread may.</summary>
    public static Texture Load(byte[] file) => new(file);

    /// <summary>Reads only the beginning of a picture, and throws when that is none or promises one that is too large.</summary>
    public static void CheckSize(Stream file) => Check(SKBitmap.DecodeBounds(file));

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
                var larger = copies[^1] ??= Read(file!);
                var size = new PixelSize(Half(larger.PixelSize.Width), Half(larger.PixelSize.Height));
                copies.Add(larger.CreateScaledBitmap(size, BitmapInterpolationMode.LowQuality));
            }
        }

        if (level == 0)
        {
            return (Whole, 1);
        }

        if (file is not null && !isSeenWhole && copies[0] is { } unseen)
        {
            unseen.Dispose();
            copies[0] = null;
        }

        return (copies[level]!, scale);
    }

    /// <summary>Gives the room of a scene back at once; the collector may come minutes later. If it is drawn again, it is read anew.</summary>
    public void Forget()
    {
        if (file is not null)
        {
            copies[0]?.Dispose();
            copies[0] = null;
            isSeenWhole = false;
        }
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
        var dpi = new Vector(96, 96);
        using var canvas = new WriteableBitmap(area.Size, dpi, PixelFormat.Bgra8888, AlphaFormat.Premul);
        using var frame = canvas.Lock();
        CopyPixels(area, frame.Address, frame.RowBytes * area.Height, frame.RowBytes);
        ReadOnlySpan<int> factors = [colour.B * colour.A / 255, colour.G * colour.A / 255, colour.R * colour.A / 255, colour.A];
        var bytes = new Span<byte>((void*)frame.Address, frame.RowBytes * area.Height);
        for (var i = 0; i < bytes.Length; i++)
        {
            bytes[i] = (byte)(bytes[i] * factors[i & 3] / 255);
        }

        // Avalonia makes no smaller copies of a bitmap that can be written.
        return new Texture(new Bitmap(PixelFormat.Bgra8888, AlphaFormat.Premul, frame.Address, area.Size, dpi, frame.RowBytes));
    }

    /// <summary>Avalonia reads a file through an array of a pool, where it would stay for minutes.</summary>
    private static Bitmap Read(byte[] file)
    {
        var info = Check(SKBitmap.DecodeBounds(file));
        if (info.BytesSize >= LargePicture)
        {
            var large = new Bitmap(new MemoryStream(file));

            // Whoever rents that array and lets it drop frees the room.
            _ = ArrayPool<byte>.Shared.Rent(file.Length);
            return large;
        }

        // Copying a small picture takes no time.
        var (skiaAlpha, alpha) = info.IsOpaque ? (SKAlphaType.Opaque, AlphaFormat.Opaque) : (SKAlphaType.Premul, AlphaFormat.Premul);
        using var pixels = SKBitmap.Decode(file, info.WithColorType(SKColorType.Bgra8888).WithAlphaType(skiaAlpha))
            ?? throw new ArgumentException("This is no picture.");
        return new Bitmap(
            PixelFormat.Bgra8888, alpha, pixels.GetPixels(), new PixelSize(pixels.Width, pixels.Height), new Vector(96, 96), pixels.RowBytes);
    }

    private static SKImageInfo Check(SKImageInfo info) => info is { Width: > 0, Height: > 0 } && (long)info.Width * info.Height <= MostPixels
        ? info
        : throw new InvalidDataException($"This is no picture, or too large a one: {info.Width} × {info.Height}.");

    private static int Half(int length) => (length + 1) / 2;

    private void CopyPixels(PixelRect area, nint address, int length, int stride)
    {
        var source = Whole;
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
