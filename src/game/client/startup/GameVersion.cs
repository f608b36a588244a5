using System.Reflection;
using System.Text.RegularExpressions;

namespace Cangming.Game.Client;

public static partial class GameVersion
{
    /// <summary>The game's short name on its services.</summary>
    public const string loginAppName = "vrel";

    /// <summary>Stands in Game.csproj, where a release can name another.</summary>
    public static readonly string engineVersion =
        typeof(GameVersion).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion;

    public static readonly Version Version = new(engineVersion);

    /// <summary>Whether a text from outside is two to four numbers.</summary>
    public static bool IsVersion(string text) => Numbers().IsMatch(text);

    /// <summary>Whether it names a version after this one.</summary>
    public static bool IsNewer(string text) => IsVersion(text) && Padded(new Version(text)) > Padded(Version);

    // Else 1.2.0 would be after 1.2.
    private static Version Padded(Version it) => new(it.Major, it.Minor, Math.Max(it.Build, 0), Math.Max(it.Revision, 0));

    [GeneratedRegex(@"\A[0-9]{1,9}(\.[0-9]{1,9}){1,3}\z")]
    private static partial Regex Numbers();
}
