namespace Cangming.Packer;

/// <summary>A painted picture on its way to an atlas.</summary>
/// <param name="File">None for a picture of nothing.</param>
/// <param name="Border">Pixels at each side that keep their width when it is stretched.</param>
sealed record SpriteSource(string Name, string? File, int Border = 0);
