namespace Cangming.Painter.Desktop;

/// <summary>One picture in all the sizes that desktops ask for. The painter works in a square of 64 units.</summary>
public sealed record IconFile(string Name, Action<SKCanvas> Paint) : Work(Name)
{
    private const int Header = 6;
    private const int Entry = 16;

    // The largest first: some readers take no other.
    private static readonly int[] sizes = [256, 64, 48, 32, 24, 16];

    public override long Effort => 1;

    public override void Write(Stream file)
    {
        var pictures = sizes.Select(Draw).ToList();
        using var writer = new BinaryWriter(file, System.Text.Encoding.UTF8, leaveOpen: true);
        writer.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
        var start = Header + Entry * sizes.Length;
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            // A length of 256 is written as 0.
            writer.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            writer.Write(picture.Length);
            writer.Write(start);
            start += picture.Length;
        }

        pictures.ForEach(writer.Write);
    }

    private byte[] Draw(int size)
    {
        // Drawn four times as large, the edges of a small one stay clean.
        using var large = SKSurface.Create(new SKImageInfo(size * 4, size * 4, SKColorType.Rgba8888, SKAlphaType.Premul));
        large.Canvas.Scale(size / 16f);
        Paint(large.Canvas);
        using var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var image = large.Snapshot();
        surface.Canvas.DrawImage(image, SKRect.Create(size, size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        using var pixels = surface.PeekPixels();
        using var packed = pixels.Encode(SKPngEncoderOptions.Default);
        return packed!.ToArray();
    }
}
