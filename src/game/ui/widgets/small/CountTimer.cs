namespace Cangming.Game.UI;

/// <summary>A clock that runs up.</summary>
public sealed class CountTimer : ClockLabel
{
    /// <summary>By <see cref="FrameClock.Now"/>.</summary>
    public double startTime { get; set; }

    protected override double Seconds => FrameClock.Now - startTime;

    public void SetPassTime(double passedTime) => startTime = FrameClock.Now - passedTime;
}
