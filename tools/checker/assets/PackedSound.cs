/*
 * Holds a sound's format and its length in samples per channel.
 */
namespace Cangming.Checker.Assets;

public sealed record PackedSound(int SampleRate, int Channels, long Samples)
{
    /// <summary>
    /// The cast keeps fractions: 22050 samples at 44100 Hz give 0.5, not 0.
    /// </summary>
    public double Seconds => (double)Samples / SampleRate;
}
