using System.Security.Cryptography;

namespace Cangming.Game.Client;

/// <summary>The text by which the update service vouches that a package is whole.</summary>
public static class PackageDigest
{
    /// <summary>Nothing else may become the name of a file among the player's.</summary>
    public static bool IsDigest(string text) => text.Length == 32 && text.All(char.IsAsciiHexDigit);

    public static bool Matches(byte[] package, string digest) =>
        Convert.ToHexString(MD5.HashData(package)).Equals(digest.Trim(), StringComparison.OrdinalIgnoreCase);
}
