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
