namespace Cangming.Composer.Scores;

/// <param name="Start">In beats, as the length is.</param>
/// <param name="Pitch">In half tones; 69 is the A of 440 Hz.</param>
/// <param name="Strength">1 for an ordinary note.</param>
/// <param name="Slide">Half tones from which the finger slides to the pitch.</param>
/// <param name="Sways">Whether the finger rocks on the string, or the breath on the flute.</param>
sealed record Note(double Start, double Length, int Pitch, double Strength = 1, int Slide = 0, bool Sways = false)
{
    public double End => Start + Length;

    public double Frequency => FrequencyOf(Pitch);

    public static double FrequencyOf(double pitch) => 440 * Math.Pow(2, (pitch - 69) / 12);
}
