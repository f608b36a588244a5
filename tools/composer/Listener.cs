/*
 * Reads back the finished sound of each score, prints its measures, with more of them for loops,
 * then the clashes among the loops, and draws the left channels into the picture. The sound files
 * must exist by then, so Program composes what is stale before it calls Tell. Scores and sounds
 * are paired by position and must keep the same order.
 */
using Cangming.Composer.Measures;
using Cangming.Composer.Scores;
using Cangming.Composer.Sounds;

namespace Cangming.Composer;

/// <summary>Ears for those who can't listen.</summary>
static class Listener
{
    /// <summary>Tells loudness, peaks, the seam of loops and notes that rub, and draws the sounds, together last.</summary>
    public static void Tell(IReadOnlyList<Score> scores, string picture)
    {
        var sounds = scores.Select(score => VorbisFile.Read(Workshop.FileOf(score))).ToList();
        foreach (var (score, sound) in scores.Zip(sounds))
        {
            // A largest sample of 1 gives 0 dB, one of 0.5 about -6 dB.
            var peak = 20 * Math.Log10(sound.Left.Concat(sound.Right).Max(Math.Abs));
            var seam = score.Loops ? $", seam {Math.Max(Seam.Roughness(sound.Left), Seam.Roughness(sound.Right)):0.00} times as rough as the rest" : "";
            Console.WriteLine($"{score.Name}: {(double)sound.Length / Score.SampleRate:0.00} s, {Loudness.Of(sound):0.0} LUFS, peak {peak:0.0} dB{seam}");
            if (score.Loops)
            {
                if (Breath.Longest(score) is > 0 and var breath)
                {
                    Console.WriteLine($"  longest breath: {breath:0.0} s");
                }

                Console.WriteLine($"  loudness of each bar: {string.Join(' ', Bars(score, sound).Select(bar => $"{Loudness.Of(bar):0}"))}");
            }
        }

        foreach (var clash in Clash.Find(scores.Where(score => score.Loops)))
        {
            Console.WriteLine(clash);
        }

        var drawn = sounds.Select(sound => sound.Left).ToList();
        // The sum is drawn only for several sounds of equal length, which can be added sample by
        // sample.
        if (sounds.Count > 1 && sounds.TrueForAll(sound => sound.Length == sounds[0].Length))
        {
            var together = new Stereo(sounds[0].Length);
            sounds.ForEach(sound => together.Add(sound.Left, 1, 1));
            drawn.Add(together.Left);
        }

        Spectrogram.Draw(picture, drawn);
    }

    private static IEnumerable<Stereo> Bars(Score score, Stereo sound)
    {
        var bar = ScoreReader.BeatsPerBar * score.SamplesPerBeat;
        // A remainder shorter than a bar is left out: with bars of 100 samples, a sound of 250
        // gives two.
        for (var start = 0; start + bar <= sound.Length; start += bar)
        {
            yield return new Stereo(sound.Left[start..(start + bar)], sound.Right[start..(start + bar)]);
        }
    }
}
