namespace Cangming.Engine.Platform;

/// <summary>What a request puts up with.</summary>
public sealed record WebLimits
{
    /// <summary>Seconds that a service may say nothing. A slow line is no fault, a dead one is.</summary>
    public static double LongestSilence { get; internal set; } = 10;

    /// <summary>For what is a few kilobytes long, and wanted at the start.</summary>
    public static WebLimits SmallFile { get; } = new() { Seconds = 10, MostBytes = 1 << 20, IsHasty = true };

    /// <summary>When a request last ended in silence, in milliseconds of the system's clock.</summary>
    internal static long? LastSilence { get; set; }

    /// <summary>For the whole request; with 0 it may take as long as bytes keep coming.</summary>
    public double Seconds { get; init; }

    /// <summary>Waits only a moment where another request has just met silence: a start asks for many files.</summary>
    public bool IsHasty { get; init; }

    /// <summary>Seconds of silence that end the request.</summary>
    internal double Patience => IsHasty && Environment.TickCount64 - LastSilence < 15_000 ? Math.Min(1, LongestSilence) : LongestSilence;

    public long MostBytes { get; init; } = 64 << 20;

    public bool FollowsRedirects { get; init; } = true;
}
