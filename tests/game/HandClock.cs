namespace Cangming.Game.Tests;

/// <summary>A clock that goes only when it is told to. Each begins a month after the last: adverts remember their days.</summary>
internal sealed class HandClock : TimeProvider
{
    private static int made;

    private long passed = TimeSpan.FromDays(31 * (made + 1)).Ticks;
    private DateTimeOffset now = new DateTimeOffset(2001, 2, 3, 4, 5, 6, TimeSpan.Zero).AddMonths(made++);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    public override DateTimeOffset GetUtcNow() => now;

    public override long GetTimestamp() => passed;

    public void Pass(double seconds)
    {
        passed += TimeSpan.FromSeconds(seconds).Ticks;
        Set(seconds);
    }

    /// <summary>The player sets the clock of the machine; no time passes.</summary>
    public void Set(double seconds) => now = now.AddSeconds(seconds);
}
