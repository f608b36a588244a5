namespace Cangming.Engine.Platform;

/// <summary>Holds frames back so that they make a rate.</summary>
internal sealed class FramePace
{
    private double due;

    /// <summary>The seconds that a frame has to wait which is ready now.</summary>
    public double Wait(double now, int rate)
    {
        var interval = rate > 0 ? 1.0 / rate : 0;

        // A frame that is a little late is made up for; and a higher rate counts at once.
        var start = Math.Clamp(due, now - interval / 2, now + interval);
        due = start + interval;
        return Math.Max(0, start - now);
    }
}
