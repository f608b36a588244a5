using Cangming.Composer.Scores;

namespace Cangming.Composer.Instruments;

/// <summary>
/// A bamboo flute: a jet of breath swings in and out of the tube, driven by the wave that comes back from its far end.
/// One breath carries all notes up to the next rest.
/// </summary>
sealed class Flute : Instrument
{
    private const int Rate = Score.SampleRate;

    /// <summary>The pressure at which the tube speaks clearly. Much less and it whispers, much more and it jumps to a higher tone.</summary>
    private const double Pressure = 1;
    private const double Attack = 0.09;
    private const double Release = 0.16;

    /// <summary>Seconds in which the tongue parts a note from an equal one before it, and a finger slides.</summary>
    private const double Tongue = 0.05;
    private const double Sliding = 0.15;

    /// <summary>The tube, in samples, from which the whole breath rushes: for higher notes the lips are narrower.</summary>
    private const double FullRush = 60;

    /// <summary>The rush of air against the tone.</summary>
    public required double Breath { get; init; }

    /// <summary>Up to which frequency the tone is heard in full.</summary>
    public required double Brightness { get; init; }

    /// <summary>Whether a skin over one hole buzzes along.</summary>
    public bool HasMembrane { get; init; }

    public override float[] Play(Score score, IReadOnlyList<Note> notes, Random random)
    {
        var sound = new float[score.Samples];
        var tubes = notes.Select(note => note.Pitch).Distinct().AsParallel().ToDictionary(pitch => pitch, Tune);
        var breaths = Breaths(notes).Select(breath => (Notes: breath, Seed: random.Next())).ToList();
        var tones = breaths.AsParallel().AsOrdered().Select(breath => Blow(score, breath.Notes, tubes, new Random(breath.Seed)));
        foreach (var (breath, tone) in breaths.Zip(tones))
        {
            Add(sound, tone, (int)(breath.Notes[0].Start * score.SamplesPerBeat), score.Loops);
        }

        return sound;
    }

    /// <summary>The notes that are played without a rest between them.</summary>
    public static IEnumerable<List<Note>> Breaths(IReadOnlyList<Note> notes)
    {
        var breath = new List<Note>();
        foreach (var note in notes)
        {
            if (breath.Count > 0 && breath[^1].End != note.Start)
            {
                yield return breath;
                breath = [];
            }

            breath.Add(note);
        }

        if (breath.Count > 0)
        {
            yield return breath;
        }
    }

    /// <param name="tubes">The length of the tube for each pitch, in samples.</param>
    private float[] Blow(Score score, List<Note> notes, Dictionary<int, double> tubes, Random random)
    {
        var beat = (double)score.SamplesPerBeat / Rate;
        var start = notes[0].Start;
        var length = (notes[^1].End - start) * beat;
        var tone = new float[(int)((length + Release) * Rate)];
        var current = 0;
        var noteStart = 0.0;
        var tube = tubes[notes[0].Pitch];
        var loudness = 0.0;
        var air = 0.0;
        var pipe = new Pipe(Brightness, HasMembrane);
        for (var i = 0; i < tone.Length; i++)
        {
            var time = (double)i / Rate;
            if (current + 1 < notes.Count && time >= (notes[current + 1].Start - start) * beat)
            {
                noteStart = (notes[++current].Start - start) * beat;
            }

            // Fingers need a moment, and a long note begins to sway.
            var note = notes[current];
            var held = time - noteStart;
            var slide = note.Slide * Math.Max(0, 1 - held / Sliding);
            tube += (tubes[note.Pitch] * Math.Pow(2, -slide / 12) - tube) * 0.0016;
            var sway = (note.Sways ? 1 : 0.3) * Math.Clamp((held - 0.45) / 0.9, 0, 1) * Math.Sin(2 * Math.PI * (4.4 + 0.3 * Math.Sin(time)) * time);
            var swell = note.Strength * (0.8 + 0.2 * Math.Sin(Math.PI * Math.Clamp(held / (note.Length * beat), 0, 1)));
            loudness += (swell * (1 + 0.12 * sway) - loudness) * 0.0008;
            var envelope = Math.Min(1, time / Attack) * Math.Clamp((length + Release - time) / Release, 0, 1);
            if (current > 0 && notes[current - 1].Pitch == note.Pitch)
            {
                envelope *= Math.Min(1, held / Tongue);
            }

            if (current + 1 < notes.Count && notes[current + 1].Pitch == note.Pitch)
            {
                envelope *= Math.Clamp((note.Length * beat - held) / Tongue * 2, 0, 1);
            }

            air += (Breath * Math.Min(1, tube / FullRush) * (random.NextDouble() * 2 - 1) - air) * 0.4;
            tone[i] = (float)(envelope * loudness * pipe.Next(Pressure * Math.Min(1, time / Attack) * (1 + 0.012 * sway + air), tube * (1 - 0.007 * sway)));
        }

        return tone;
    }

    /// <summary>Finds the length at which the tube gives the pitch, as its maker does: by listening and cutting.</summary>
    private double Tune(int pitch)
    {
        var frequency = Note.FrequencyOf(pitch);
        var tube = 0.63 * Rate / frequency;
        var ratio = 0.0;
        for (var cut = 0; cut < 5; cut++)
        {
            var pipe = new Pipe(Brightness, HasMembrane);
            var tone = new float[Rate];
            for (var i = 0; i < tone.Length; i++)
            {
                tone[i] = (float)pipe.Next(Pressure * Math.Min(1, i / (Attack * Rate)), tube);
            }

            ratio = PitchMeter.Frequency(tone.AsSpan(Rate / 2), frequency) / frequency;
            tube *= ratio;
        }

        // Above its range the tube falls silent or whistles.
        return Math.Abs(ratio - 1) < 0.002 ? tube : throw new FormatException($"A flute can't be tuned to the pitch {pitch}.");
    }

    private sealed class Pipe(double brightness, bool hasMembrane)
    {
        private const double JetShare = 0.57;
        private const double Returned = 0.5;
        private const double WallLoss = 0.85;

        private readonly DelayLine tube = new(2048);
        private readonly DelayLine jet = new(2048);
        private readonly double softness = 1 - Math.Exp(-2 * Math.PI * brightness / Rate);
        private double wall;
        private double lastWall;
        private double returned;
        private double lastTone;
        private double steady;
        private double soft;
        private double lastSkin = Skin(0);
        private double buzz;

        /// <summary>The next sample for that pressure of breath and length of the tube.</summary>
        public double Next(double pressure, double length)
        {
            var tone = tube.Read(length);
            wall = WallLoss * wall + (1 - WallLoss) * tone;

            // The open end turns the wave over and keeps what does not swing.
            returned = lastWall - wall + 0.995 * returned;
            lastWall = wall;
            jet.Write(pressure - Returned * returned);
            var deflected = jet.Read(length * JetShare);
            tube.Write(Math.Clamp(deflected * (deflected * deflected - 1), -1, 1) + Returned * returned);

            steady = tone - lastTone + 0.985 * steady;
            lastTone = tone;
            soft += softness * (steady - soft);
            return hasMembrane ? Buzz(soft) : soft;
        }

        /// <summary>The skin gives way to one side more than to the other.</summary>
        private double Buzz(double push)
        {
            var skin = Skin(push);
            buzz = skin - lastSkin + 0.995 * buzz;
            lastSkin = skin;
            return buzz;
        }

        private static double Skin(double push) => Math.Tanh(4 * (push + 0.35));
    }
}
