using Cangming.Composer.Instruments;
using Cangming.Composer.Scores;

namespace Cangming.Composer.Sounds;

/// <summary>Plays scores. The same score always sounds the same.</summary>
static class Orchestra
{
    /// <summary>Every part is brought to this loudness before its own volume counts.</summary>
    private const double PartLoudness = -24;

    private const int BeatsPerPhrase = 4 * ScoreReader.BeatsPerBar;

    public static Stereo Play(Score score)
    {
        var dry = new Stereo(score.Samples);
        var near = new Stereo(score.Samples);
        for (var i = 0; i < score.Parts.Count; i++)
        {
            var part = score.Parts[i];
            var sound = Instrument.Find(part.Instrument).Play(score, Breathe(score, part.Notes), new Random(i + 1));
            var gain = Loudness.Gain(Loudness.Of(sound), PartLoudness + part.Volume);
            var (left, right) = (Math.Cos((part.Pan + 1) * Math.PI / 4), Math.Sin((part.Pan + 1) * Math.PI / 4));
            dry.Add(sound, gain * left, gain * right);

            // The hall answers from all sides.
            var room = gain * Math.Pow(10, part.Room / 20);
            near.Add(sound, room * (0.5 + 0.5 * left), room * (0.5 + 0.5 * right));
        }

        var answer = Room.Answer(near, score.Loops);
        dry.Add(answer.Left, 1, 0);
        dry.Add(answer.Right, 0, 1);
        if (!score.Loops)
        {
            Fade(dry);
        }

        dry.Scale(Loudness.Gain(Loudness.Of(dry), score.Loudness));
        return dry;
    }

    /// <summary>
    /// Nobody plays like a clock: each phrase of a loop takes its time where it meets the next. Loops of the same measure
    /// stay together.
    /// </summary>
    private static IReadOnlyList<Note> Breathe(Score score, IReadOnlyList<Note> notes)
    {
        // Rounded, so that start and length still add up to where the next note starts.
        static double Move(double beat) => Math.Round((beat + 0.2 * Math.Sin(2 * Math.PI * beat / BeatsPerPhrase)) * 4096) / 4096;

        return score.Loops && score.Beats % BeatsPerPhrase == 0
            ? [.. notes.Select(note => note with { Start = Move(note.Start), Length = Move(note.End) - Move(note.Start) })]
            : notes;
    }

    /// <summary>What is heard once dies away over its second half.</summary>
    private static void Fade(Stereo sound)
    {
        var length = sound.Length / 2;
        for (var i = 0; i < length; i++)
        {
            var share = (float)i / length;
            sound.Left[^(i + 1)] *= share * share;
            sound.Right[^(i + 1)] *= share * share;
        }
    }
}
