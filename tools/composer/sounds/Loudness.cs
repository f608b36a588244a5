using Cangming.Composer.Scores;
using NWaves.Filters.BiQuad;

namespace Cangming.Composer.Sounds;

/// <summary>How loud people find a sound, in LUFS, and how to make it as loud as wanted (ITU-R BS.1770).</summary>
static class Loudness
{
    private const double Quietest = -70;
    private const int Block = Score.SampleRate * 2 / 5;

    public static double Of(Stereo sound) => Of(sound.Left, sound.Right);

    public static double Of(params float[][] channels)
    {
        var powers = new double[Math.Max(1, (channels[0].Length - Block) / (Block / 4) + 1)];
        foreach (var channel in channels)
        {
            // Ears are deaf to the lowest tones and keen on the higher ones.
            var high = new HighPassFilter(38.0 / Score.SampleRate, 0.5);
            var shelf = new HighShelfFilter(1500.0 / Score.SampleRate, 0.7, 4);
            var heard = channel.Select(sample => shelf.Process(high.Process(sample))).ToArray();
            for (var i = 0; i < powers.Length; i++)
            {
                var start = i * (Block / 4);
                powers[i] += heard.AsSpan(start, Math.Min(Block, heard.Length - start)).ToArray().Sum(sample => (double)sample * sample) / Block;
            }
        }

        // Pauses don't count.
        var audible = powers.Where(power => InDecibels(power) > Quietest).DefaultIfEmpty(1e-12).ToList();
        var threshold = InDecibels(audible.Average()) - 10;
        return InDecibels(audible.Where(power => InDecibels(power) > threshold).Average());
    }

    /// <summary>The factor that brings a sound there.</summary>
    public static double Gain(double from, double to) => Math.Pow(10, (to - from) / 20);

    private static double InDecibels(double power) => -0.691 + 10 * Math.Log10(power + 1e-20);
}
