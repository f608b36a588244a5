namespace Cangming.Engine.Platform;

/// <summary>What a request puts up with.</summary>
public sealed record WebLimits
{
    /// <summary>Seconds that a service may say nothing. A slow line is no fault, a dead one is.</summary>
    public static double LongestSilence { get; internal set; } = 10;

    /// <summary>For the whole request; with 0 it may take as long as bytes keep coming.</summary>
    public double Seconds { get; init; }

    public long MostBytes { get; init; } = 64 << 20;

    public bool FollowsRedirects { get; init; } = true;
}
