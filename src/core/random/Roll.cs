namespace tovu.CoreModule;

/// <summary>The calling thread's own random draws. Seed it, and all that follows on the thread repeats.</summary>
public static class Roll
{
    [ThreadStatic]
    private static RandomSource? threadLocalRandom;

    private static int threadCount;

    /// <summary>Starts the calling thread's draws anew, on the generator that others may hold already.</summary>
    public static void Seed(long seed) => GetRandom().State = seed;

    public static RandomSource GetRandom() => threadLocalRandom ??= FromClock();

    /// <inheritdoc cref="RandomSource.Next(int)"/>
    public static int Next(int maxValue) => GetRandom().Next(maxValue);

    /// <inheritdoc cref="RandomSource.Next(int, int)"/>
    public static int Next(int minValue, int maxValue) => GetRandom().Next(minValue, maxValue);

    /// <inheritdoc cref="RandomSource.Derive"/>
    public static RandomSource Derive() => GetRandom().Derive();

    // Threads that begin within one tick of the clock still draw apart.
    private static RandomSource FromClock() =>
        new(DateTime.UtcNow.Ticks + ((long)Interlocked.Increment(ref threadCount) << 32));
}
