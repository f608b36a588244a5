/*
 * Renders notes and whole scores to samples and measures the result: pitch, loudness, gaps between
 * notes and the seam of a loop. Single instruments are played through Play; the loop tests go
 * through Orchestra, and one also through a Vorbis file.
 */
using Cangming.Composer.Instruments;
using Cangming.Composer.Measures;
using Cangming.Composer.Scores;
using Cangming.Composer.Sounds;

namespace Cangming.Composer.Tests;

public class SoundTests
{
    /// <summary>
    /// Each part fills one bar of 4 beats, which lasts 2 seconds at tempo 120.
    /// </summary>
    private static readonly string[] loop =
    [
        "tempo 120", "xiao 0 0 -8", "  | 1 2 3 0 |", "zheng -3 0.2 -8", "  | 1,_ 5,_ 1 3 5 |",
    ];

    [Theory]
    [InlineData("zheng", 38, 50, 62, 74, 86)]
    [InlineData("ruan", 50, 57, 62, 69, 74)]
    [InlineData("qin", 38, 45, 50, 62)]
    [InlineData("xiao", 59, 62, 66, 71, 74, 78)]
    [InlineData("dizi", 62, 66, 69, 74, 78)]
    public void An_instrument_is_in_tune(string instrument, params int[] pitches)
    {
        foreach (var pitch in pitches)
        {
            var note = new Note(0, 3, pitch);
            var sound = Play(instrument, note);
            // Measures one second from the middle of the note, past its onset.
            var heard = PitchMeter.Frequency(sound.AsSpan(Score.SampleRate / 2, Score.SampleRate), note.Frequency);
            // In cents, hundredths of a semitone.
            Assert.InRange(1200 * Math.Log2(heard / note.Frequency), -4, 4);
        }
    }

    [Theory]
    [InlineData("xiao", 85)]
    [InlineData("dizi", 90)]
    public void A_note_that_a_flute_has_not_is_refused(string flute, int pitch)
    {
        // Both flutes have pitch 74, so only the second note can be refused.
        var fault = Assert.Throws<AggregateException>(() => Play(flute, new Note(0, 1, 74), new Note(1, 1, pitch)));
        Assert.Contains($"{pitch}", Assert.IsType<FormatException>(fault.Flatten().InnerException).Message);
    }

    [Theory]
    [InlineData("xiao")]
    [InlineData("dizi")]
    public void A_flute_parts_equal_notes_and_slides(string flute)
    {
        var sound = Play(flute, new Note(0, 1, 69), new Note(1, 2, 69));
        float Loudest(double from, double to) => sound[(int)(from * Score.SampleRate)..(int)(to * Score.SampleRate)].Max(Math.Abs);
        // Equal notes must dip below a fifth of their loudness where they meet, then recover
        // within a tenth of a second.
        Assert.True(Loudest(0.998, 1.002) < 0.2 * Loudest(0.8, 0.9));
        Assert.True(Loudest(1.1, 1.2) > 0.8 * Loudest(0.8, 0.9));

        double Height(float[] tone) => PitchMeter.Frequency(tone.AsSpan((int)(1.03 * Score.SampleRate), Score.SampleRate / 25), new Note(0, 1, 69).Frequency);
        // A slide of -2 starts two semitones lower, at about 0.89 of the frequency; 30 ms in, it
        // must still be below 0.96.
        Assert.True(Height(Play(flute, new Note(0, 1, 71), new Note(1, 2, 69, Slide: -2))) < 0.96 * Height(Play(flute, new Note(0, 1, 71), new Note(1, 2, 69))));
    }

    [Fact]
    public void A_loop_keeps_its_length_and_joins_its_own_start()
    {
        var score = new ScoreReader("loop").Read(loop);
        var sound = Orchestra.Play(score);
        var file = Path.GetTempFileName();
        VorbisFile.Write(file, sound, score.Loops);
        var heard = VorbisFile.Read(file);
        File.Delete(file);

        // 4 beats of half a second, at 48000 samples a second.
        Assert.Equal(4 * 24000, heard.Length);
        Assert.InRange(Seam.Roughness(heard.Left), 0, 2);
        Assert.InRange(Loudness.Of(heard), score.Loudness - 0.5, score.Loudness + 0.5);

        // Cut off at a peak it clicks, and the measure tells.
        var peak = Array.IndexOf(heard.Left, heard.Left[^20000..].Max());
        Assert.True(Seam.Roughness(heard.Left[..peak]) > 2);
    }

    [Fact]
    public void The_same_score_always_sounds_the_same() =>
        Assert.Equal(Orchestra.Play(new ScoreReader("").Read(loop)).Left, Orchestra.Play(new ScoreReader("").Read(loop)).Left);

    /// <summary>
    /// At tempo 60 a beat is a second, so note times can be read as seconds; the fixed seed makes
    /// runs repeatable.
    /// </summary>
    private static float[] Play(string instrument, params Note[] notes) => Instrument.Find(instrument).Play(new Score("", 60, 4, 0, -24, []), notes, new Random(1));
}
