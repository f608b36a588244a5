namespace Cangming.Composer.Instruments;

/// <summary>Remembers what was written, and gives it back after any time, whole samples or not.</summary>
sealed class DelayLine(int length)
{
    private readonly double[] values = new double[(int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)length + 4)];
    private int next;

    public void Write(double value) => values[next++ & (values.Length - 1)] = value;

    /// <summary>What was written so many samples before the value that comes next; at least 2.</summary>
    public double Read(double delay)
    {
        var place = next - delay;
        var whole = (int)Math.Floor(place);
        var x = place - whole;
        var mask = values.Length - 1;

        // A curve through four neighbours.
        return values[(whole - 1) & mask] * (-x * (x - 1) * (x - 2) / 6)
            + values[whole & mask] * ((x + 1) * (x - 1) * (x - 2) / 2)
            + values[(whole + 1) & mask] * (-(x + 1) * x * (x - 2) / 2)
            + values[(whole + 2) & mask] * ((x + 1) * x * (x - 1) / 6);
    }
}
