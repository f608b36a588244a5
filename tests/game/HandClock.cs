namespace Cangming.Game.Tests;

/// <summary>A clock that goes only when it is told to. Each begins a month after the last: adverts remember their days.</summary>
internal sealed class HandClock : TimeProvider
{
    private static int made;

    private DateTimeOffset now = new DateTimeOffset(2001, 2, 3, 4, 5, 6, TimeSpan.Zero).AddMonths(made++);

    public override TimeZoneInfo LocalTimeZone => TimeZoneInfo.Utc;

    public override DateTimeOffset GetUtcNow() => now;

    public void Pass(double seconds) => now = now.AddSeconds(seconds);
}
