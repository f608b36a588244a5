namespace Cangming.Painter.Gallery;

/// <summary>A file that the painter makes; its name counts from artifacts/art.</summary>
public abstract record Work(string Name)
{
    /// <summary>Greater ones are begun first, so that no core waits for the last.</summary>
    public abstract long Effort { get; }

    public abstract void Write(Stream file);
}

/// <summary>A picture of a size in pixels, painted on a transparent canvas.</summary>
public sealed record Picture(string Name, int Width, int Height, Action<SKCanvas> Paint) : Work(Name)
{
    private static readonly SKPngEncoderOptions Packing = new(SKPngEncoderFilterFlags.Sub | SKPngEncoderFilterFlags.Up, 5);

    public override long Effort => (long)Width * Height;

    public override void Write(Stream file)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        Paint(surface.Canvas);
        using var pixels = surface.PeekPixels();
        pixels.Encode(file, Packing);
    }
}

/// <summary>A text that belongs to pictures, such as the joints of a fighter.</summary>
public sealed record Writing(string Name, Func<string> Text) : Work(Name)
{
    public override long Effort => 0;

    public override void Write(Stream file) => file.Write(System.Text.Encoding.UTF8.GetBytes(Text()));
}
