using Cangming.Composer.Scores;
using Cangming.Composer.Sounds;

namespace Cangming.Composer.Instruments;

/// <summary>Strings over a wooden body. Each is a wave that runs to and fro and loses a little, most of it high, at every turn.</summary>
sealed class PluckedStrings : Instrument
{
    private const int Rate = Score.SampleRate;
    private const double HighFrequency = 3000;
    private const double StringLoudness = -20;

    /// <summary>Seconds until the middle strings have faded to a thousandth.</summary>
    public required double Ring { get; init; }

    /// <summary>The same for what is high in their sound.</summary>
    public required double HighRing { get; init; }

    /// <summary>The share of the string at which it is plucked.</summary>
    public required double PluckedAt { get; init; }

    /// <summary>Up to which frequency the pluck itself sounds.</summary>
    public required double Brightness { get; init; }

    public required Resonance[] Body { get; init; }

    public override float[] Play(Score score, IReadOnlyList<Note> notes, Random random)
    {
        var sound = new float[score.Samples];
        var plucks = notes.Select(note => (Note: note, Seed: random.Next(), Late: 0.004 + 0.012 * random.NextDouble())).ToList();

        // Not all at once: a thousand ringing strings take gigabytes.
        var strings = plucks.Chunk(64).SelectMany(some => some.AsParallel().AsOrdered().Select(pluck => Pluck(pluck.Note, new Random(pluck.Seed))));
        foreach (var (pluck, tone) in plucks.Zip(strings))
        {
            Add(sound, tone, (int)(pluck.Note.Start * score.SamplesPerBeat + pluck.Late * Rate), score.Loops);
        }

        return Resonance.Apply(Body, sound, score.Loops);
    }

    private float[] Pluck(Note note, Random random)
    {
        // Low strings ring longer, and nobody plucks twice alike.
        var ring = Ring * Math.Pow(220 / note.Frequency, 0.4);
        var strength = note.Strength * (0.9 + 0.2 * random.NextDouble());
        var pluck = PluckOf(note.Frequency, strength, random);
        var tone = new float[(int)(ring * 1.15 * Rate)];

        // A string swings up and down and sideways, not quite in tune with itself.
        Swing(tone, note, pluck, ring * 0.55, cents: 0.7, share: 0.7);
        Swing(tone, note, pluck, ring, cents: -0.7, share: 0.3);

        // All strings are built to sound equally loud.
        var gain = strength * Loudness.Gain(Loudness.Of(tone[..(Rate / 2)]), StringLoudness);
        var fade = Rate / 10.0;
        for (var i = 0; i < tone.Length; i++)
        {
            tone[i] *= (float)(gain * Math.Min(1, (tone.Length - i) / fade));
        }

        return tone;
    }

    /// <summary>Fingernail and displacement: two steps that run apart from where the string was held.</summary>
    private double[] PluckOf(double frequency, double strength, Random random)
    {
        var period = Rate / frequency;
        var pluck = new double[(int)(period * (1 + PluckedAt)) + Rate / 100];
        var softness = 1 - Math.Exp(-2 * Math.PI * Brightness * (0.6 + 0.4 * strength) / Rate);
        var second = (int)Math.Round(period * PluckedAt);
        double low = 0, lower = 0;
        for (var i = 0; i < pluck.Length; i++)
        {
            var step = i == 0 ? 1.0 : i == second ? -1.0 : 0;
            var scratch = 0.02 * (random.NextDouble() * 2 - 1) * Math.Exp(-i / (0.002 * Rate));
            low += softness * (step + scratch - low);
            lower += softness * (low - lower);
            pluck[i] = lower;
        }

        return pluck;
    }

    private void Swing(float[] tone, Note note, double[] pluck, double ring, double cents, double share)
    {
        var frequency = note.Frequency * Math.Pow(2, cents / 1200);
        var period = Rate / frequency;

        // The turn mixes each sample with its neighbour: that takes from the high what must fade sooner.
        var turn = 2 * Math.PI * frequency / Rate;
        var highLoss = Math.Pow(10, -3 / (frequency * Math.Min(HighRing, ring)));
        var loss = Math.Pow(10, -3 / (frequency * ring));
        var cosine = Math.Cos(2 * Math.PI * HighFrequency / Rate);
        var mix = (1 - Math.Sqrt(1 - 4 * Math.Min(0.2499, (1 - Math.Pow(highLoss / loss, 2)) / (2 * (1 - cosine))))) / 2;
        var mixed = Math.Sqrt(1 - 2 * mix * (1 - mix) * (1 - Math.Cos(turn)));
        var delay = Math.Atan2(mix * Math.Sin(turn), 1 - mix + mix * Math.Cos(turn)) / turn;
        var gain = Math.Min(0.9999, loss / mixed);

        var line = new DelayLine((int)(period * 1.2) + 8);
        double before = 0;
        for (var i = 0; i < tone.Length; i++)
        {
            var bend = note.Slide == 0 && !note.Sways ? 1 : Math.Pow(2, -Bend(note, (double)i / Rate) / 12);
            var wave = line.Read(period * bend - delay);
            var turned = gain * ((1 - mix) * wave + mix * before);
            before = wave;
            var value = turned + (i < pluck.Length ? pluck[i] : 0);
            line.Write(value);
            tone[i] += (float)(share * value);
        }
    }

    /// <summary>What the left hand does to the pitch, in half tones.</summary>
    private static double Bend(Note note, double seconds)
    {
        var slide = note.Slide * (1 - Smooth((seconds - 0.09) / 0.14));
        var sway = note.Sways ? 0.14 * Smooth((seconds - 0.25) / 0.5) * Math.Sin(2 * Math.PI * 4.6 * seconds) : 0;
        return slide + sway;
    }

    private static double Smooth(double share) => Math.Clamp(share, 0, 1) is var x ? x * x * (3 - 2 * x) : 0;
}
