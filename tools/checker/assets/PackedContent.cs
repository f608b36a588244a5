namespace Cangming.Checker.Assets;

/// <summary>What the game finds in its bundles, by their names.</summary>
public sealed record PackedContent(IReadOnlyDictionary<string, PackedBundle> Bundles)
{
    public PackedBundle? Find(string bundle) => Bundles.GetValueOrDefault(bundle);
}
