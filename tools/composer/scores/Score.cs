namespace Cangming.Composer.Scores;

/// <summary>A piece of music, or a sound made of a few notes.</summary>
/// <param name="Tempo">Beats a minute.</param>
/// <param name="Beats">Its length when it loops.</param>
/// <param name="Seconds">Its length when it sounds once; 0 for a loop.</param>
/// <param name="Loudness">In LUFS.</param>
sealed record Score(string Name, double Tempo, double Beats, double Seconds, double Loudness, IReadOnlyList<Part> Parts)
{
    public const int SampleRate = 48000;

    public bool Loops => Seconds == 0;

    /// <summary>A whole number, so that pieces of the same measure stay together for ever.</summary>
    public int SamplesPerBeat => (int)Math.Round(SampleRate * 60 / Tempo);

    public int Samples => Loops ? (int)Math.Round(Beats * SamplesPerBeat) : (int)(Seconds * SampleRate);
}
