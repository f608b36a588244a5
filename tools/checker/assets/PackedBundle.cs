namespace Cangming.Checker.Assets;

/// <summary>What the game finds in one bundle, by name.</summary>
public sealed record PackedBundle
{
    public Dictionary<string, PackedPicture> Pictures { get; init; } = [];

    public Dictionary<string, PackedSound> Sounds { get; init; } = [];

    /// <summary>Figures and effects.</summary>
    public PackedModel? Model { get; init; }

    public Dictionary<string, byte[]> Files { get; init; } = [];
}
