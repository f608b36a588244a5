namespace Cangming.Checker.Assets;

/// <summary>A picture that the game asks for.</summary>
public sealed record Picture(string File, string Bundle, string Name) : Asset(File, Bundle, Name)
{
    public double PixelsPerUnit { get; init; } = 2;

    /// <summary>In pixels; 0 for any.</summary>
    public int Width { get; init; }

    public int Height { get; init; }

    /// <summary>Whether it may be larger than that.</summary>
    public bool MayBeLarger { get; init; }
}
