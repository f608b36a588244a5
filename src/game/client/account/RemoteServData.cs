namespace Cangming.Game.Client;

/// <summary>One server, and for which versions of the game it is.</summary>
public sealed record RemoteServData(
    string? zone, string? name, short id, string? host, string? minSupportVersion, string? maxSupportVersion, byte status, long openTime);
