namespace Cangming.Checker.Assets;

/// <param name="Width">In pixels, with the transparent edges that packing cuts off.</param>
public sealed record PackedPicture(int Width, int Height);
