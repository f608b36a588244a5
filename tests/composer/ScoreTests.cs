/*
 * Checks how score text becomes timed notes, how faults are worded, and whether two shipped themes
 * fit each other. The first tests read lines directly; the last loads the real scores and runs the
 * measures Clash and Breath over them.
 */
using System.Runtime.CompilerServices;
using Cangming.Composer.Measures;
using Cangming.Composer.Scores;

namespace Cangming.Composer.Tests;

public class ScoreTests
{
    [Fact]
    public void Numbers_become_notes()
    {
        // The pattern wave fills 4 beats (0.5 + 0.5 + 1.5 + 0.5 + 1) and is played twice, so the
        // last bar starts at beat 8. There 3 and 5 sound together, and the two dashes lengthen
        // both to 3 beats.
        var score = new ScoreReader("").Read(
        [
            "key 60", "zheng 0 0 0 # far", "  wave = | 1_ 5,_ 1'. 0_ - |", "  wave wave", "  | /3+?5 - - ~2 |",
        ]);
        Assert.Equal(12, score.Beats);
        Assert.Equal(
            [
                new Note(0, 0.5, 60), new Note(0.5, 0.5, 55), new Note(1, 1.5, 72), new Note(4, 0.5, 60), new Note(4.5, 0.5, 55), new Note(5, 1.5, 72),
                new Note(8, 3, 64, Slide: -2), new Note(8, 3, 67, 0.6), new Note(11, 1, 62, Sways: true),
            ],
            score.Parts[0].Notes);
    }

    [Theory]
    [InlineData("song line 2: the bar has 3 beats, not 4", "  | 1 2 3 |")]
    [InlineData("song line 2: 8 is no note and no pattern", "  | 8 2 3 4 |")]
    [InlineData("song line 2: must be a setting, or an instrument with volume, pan and room", "flute loud")]
    public void A_fault_is_told_with_its_line(string expected, string line) =>
        Assert.Equal(expected, Assert.Throws<FormatException>(() => new ScoreReader("song").Read(["zheng 0 0 0", line])).Message);

    [Fact]
    public void The_themes_of_sea_and_island_go_together()
    {
        var (sea, island) = (Shipped("music_sea"), Shipped("music_island"));
        // Equal lengths and beats keep the looping themes in step.
        Assert.Equal((sea.Samples, sea.SamplesPerBeat), (island.Samples, island.SamplesPerBeat));
        Assert.True(sea.Samples >= 90 * Score.SampleRate);
        Assert.Empty(Clash.Find(sea, island));
        foreach (var theme in new[] { sea, island })
        {
            Assert.InRange(Breath.Longest(theme), 1, 12);

            // The sea is quiet for a while before it begins again.
            var end = theme.Parts.Max(part => part.Notes.Max(note => note.End));
            // Turns beats into seconds; both themes must rest for one to two minutes.
            Assert.InRange((theme.Beats - end) * 60 / theme.Tempo, 60, 120);
        }
    }

    private static Score Shipped(string name, [CallerFilePath] string here = "") =>
        ScoreReader.Read(Path.Combine(Path.GetDirectoryName(here)!, $"../../content/audio/{name}.score"));
}
