using Cangming.Composer.Instruments;
using Cangming.Composer.Measures;
using Cangming.Composer.Scores;
using Cangming.Composer.Sounds;

namespace Cangming.Composer.Tests;

public class SoundTests
{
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
            var sound = Instrument.Find(instrument).Play(new Score("", 60, 4, 0, -24, []), [note], new Random(1));
            var heard = PitchMeter.Frequency(sound.AsSpan(Score.SampleRate / 2, Score.SampleRate), note.Frequency);
            Assert.InRange(1200 * Math.Log2(heard / note.Frequency), -4, 4);
        }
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
}
