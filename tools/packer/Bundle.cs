namespace Cangming.Packer;

/// <summary>A bundle to be.</summary>
/// <param name="Dependencies">Bundles that the game opens before this one.</param>
sealed record Bundle(string Name, IReadOnlyList<Part> Parts, string[]? Dependencies = null);
