namespace Cangming.Game.Client;

/// <summary>What the version service tells.</summary>
public sealed class RemoteServerlistData
{
    public short recommendServer { get; set; }

    /// <summary>Takes the place of the address from which bundles come, unless blank.</summary>
    public string? overrideUpdateABUrl { get; set; }

    public RemoteNoticeData[]? notice { get; set; }

    public RemoteServData[]? servs { get; set; }
}

/// <summary>News to read on the start screen.</summary>
public sealed record RemoteNoticeData(string? tittle, string? content);

/// <summary>One server, and for which versions of the game it is.</summary>
public sealed record RemoteServData(
    string? zone, string? name, short id, string? host, string? minSupportVersion, string? maxSupportVersion, byte status, long openTime);
