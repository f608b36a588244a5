namespace Cangming.Checker.Assets;

/// <summary>Every sound that the game asks for.</summary>
public static class Sounds
{
    public const string SeaMusic = "music_sea";
    public const string IslandMusic = "music_island";

    /// <summary>Loops, all as long as each other, so that they keep time.</summary>
    public static IReadOnlyList<Asset> Music { get; } = [.. new[] { SeaMusic, IslandMusic }.Select(Sound)];

    /// <summary>What views and buttons sound like.</summary>
    public static IReadOnlyList<Asset> Effects { get; } = [.. new[] { "view_open", "view_close", "button" }.Select(Sound)];

    /// <summary>Short sounds that go on as long as something lasts.</summary>
    public static IReadOnlyList<Asset> Loops { get; } = [.. new[] { "scene_move", "scene_lowhp" }.Select(Sound)];

    public static IEnumerable<Asset> All => [.. Music, .. Effects, .. Loops];

    private static Asset Sound(string name) => new(name, $"audio/{name}", name);
}
