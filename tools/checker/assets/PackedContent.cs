using System.Text;

namespace Cangming.Checker.Assets;

/// <summary>What the game finds in its bundles, by their names.</summary>
public sealed record PackedContent(IReadOnlyDictionary<string, PackedBundle> Bundles)
{
    /// <summary>Whether the game's font has the character.</summary>
    public Func<Rune, bool> HasGlyph { get; init; } = _ => true;

    public PackedBundle? Find(string bundle) => Bundles.GetValueOrDefault(bundle);
}
