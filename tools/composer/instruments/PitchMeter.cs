using Cangming.Composer.Scores;

namespace Cangming.Composer.Instruments;

/// <summary>Hears how high a steady tone is.</summary>
static class PitchMeter
{
    /// <summary>The frequency, looked for within a third around the expected one.</summary>
    public static double Frequency(ReadOnlySpan<float> tone, double expected)
    {
        var period = Score.SampleRate / expected;
        var (shortest, longest) = ((int)(period * 0.8), (int)(period * 1.25) + 1);
        var likeness = new double[longest + 2];
        var length = tone.Length - longest - 2;
        for (var lag = shortest - 1; lag <= longest + 1; lag++)
        {
            for (var i = 0; i < length; i++)
            {
                likeness[lag] += tone[i] * tone[i + lag];
            }
        }

        var best = shortest;
        for (var lag = shortest; lag <= longest; lag++)
        {
            best = likeness[lag] > likeness[best] ? lag : best;
        }

        // The top of the curve through three neighbours.
        var (left, top, right) = (likeness[best - 1], likeness[best], likeness[best + 1]);
        return Score.SampleRate / (best + (left - right) / (2 * (left - 2 * top + right)));
    }
}
