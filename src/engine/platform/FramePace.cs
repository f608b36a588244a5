namespace Cangming.Engine.Platform;

/// <summary>Picks among the screen's frames those that make a rate.</summary>
internal sealed class FramePace
{
    private double due;

    public bool IsDue(double now, int rate)
    {
        var interval = rate > 0 ? 1.0 / rate : 0;

        // The screen's frames come a little early or late; and a higher rate counts at once.
        due = Math.Min(due, now + interval * 1.25);
        if (now < due - interval / 4)
        {
            return false;
        }

        due = Math.Max(due, now - interval / 2) + interval;
        return true;
    }
}
