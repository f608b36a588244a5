namespace tovu.CoreModule;

/// <summary>
/// A generator of our own (SplitMix64), since the platform may change the sequence that belongs to a seed.
/// One thread uses it at a time.
/// </summary>
public sealed class RandomSource(long seed)
{
    /// <summary>All there is to remember: set it to go on from where it was read.</summary>
    public long State { get; set; } = seed;

    /// <summary>From 0 to <paramref name="maxValue"/> − 1; 0 when that is 0.</summary>
    public int Next(int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(maxValue);
        return (int)Below((uint)maxValue);
    }

    /// <summary>From <paramref name="minValue"/> to <paramref name="maxValue"/> − 1; the minimum when both are equal.</summary>
    public int Next(int minValue, int maxValue)
    {
        ArgumentOutOfRangeException.ThrowIfGreaterThan(minValue, maxValue);
        return (int)(minValue + Below((uint)((long)maxValue - minValue)));
    }

    /// <summary>Whether a chance in ten-thousandths comes true.</summary>
    public bool Hits(int chance) => Next(10000) < chance;

    /// <summary>From 0 up to, but never, 1.</summary>
    public double NextDouble() => (NextBits() >> 11) * (1.0 / (1L << 53));

    /// <summary>A further generator that goes its own way from here.</summary>
    public RandomSource Derive() => new((long)NextBits());

    // The high half of the product spreads 64 bits over the range: one draw each, and no unevenness to speak of.
    private long Below(uint range) => (long)Math.BigMul(NextBits(), range, out _);

    private ulong NextBits()
    {
        unchecked
        {
            State += (long)0x9E3779B97F4A7C15;
            var bits = (ulong)State;
            bits = (bits ^ (bits >> 30)) * 0xBF58476D1CE4E5B9;
            bits = (bits ^ (bits >> 27)) * 0x94D049BB133111EB;
            return bits ^ (bits >> 31);
        }
    }
}
