namespace Cangming.Game.UI;

/// <summary>A clock that runs down.</summary>
public sealed class Countdown : ClockLabel
{
    /// <summary>By <see cref="FrameClock.Now"/>.</summary>
    public double endTime { get; set; }

    /// <summary>Seconds from now; below 0 past the end.</summary>
    public double lastTime
    {
        get => endTime - FrameClock.Now;
        set => endTime = FrameClock.Now + value;
    }

    protected override double Seconds => lastTime;
}
