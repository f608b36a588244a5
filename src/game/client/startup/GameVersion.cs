namespace Cangming.Game.Client;

public static class GameVersion
{
    /// <summary>The game's short name on its services.</summary>
    public const string loginAppName = "vrel";

    public const string engineVersion = "6.4.6";

    public static readonly Version Version = new(engineVersion);
}
