/*
 * Lets a world run for 60 years and checks that the stories sent to the window are complete and
 * seldom repeat soon.
 */
using vrel.game.evt;

namespace Cangming.World.Tests;

public sealed class StoryTests
{
    /// <summary>Two generations of a family that is left to itself: what it is told makes sense and stays fresh.</summary>
    [Fact]
    public void A_family_hears_new_stories_for_generations()
    {
        // Other tests change the shared tables, so they are loaded before the world is created.
        TestWorld.LoadTables();
        var world = TestWorld.Create();
        var window = new TestWindow(world);
        List<(int Year, int EventId, string Text)> told = [];
        for (var year = 0; year < 60; year++)
        {
            world.PassYears(1);
            told.AddRange(window.Received.Select(it => Read(it.Record)).Where(it => it.Text != null).Select(it => (year, it.EventId, it.Text!)));
            window.Received.Clear();
        }

        // A brace left in a text means that a placeholder was not filled in.
        Assert.All(told, it => Assert.DoesNotContain("{", it.Text));
        Assert.All(told, it => Assert.NotEqual("", it.Text));

        // Compares each telling with the one before it: years 3, 5 and 12 give gaps of 2 and 7, so
        // one repeat.
        int[] repeats = [.. told.Where(it => it.EventId != 0).GroupBy(it => it.EventId)
            .SelectMany(it => it.Zip(it.Skip(1), (earlier, later) => later.Year - earlier.Year)).Where(years => years <= 5)];
        // Fewer than a fifth may be repeats. This also fails when nothing was told, since 0 < 0 is
        // false.
        Assert.True(repeats.Length * 5 < told.Count, $"{repeats.Length} of {told.Count} stories came again within five years.");
    }

    private static (int EventId, string? Text) Read(DataObject? record) => record switch
    {
        ActorEventData it => (it.eventId, it.overrideDesc),
        ForceEventData it => (it.eventId, it.overrideDesc),
        IslandEventData it => (it.eventId, it.overrideDesc),
        WorldEventData it => (it.eventId, it.overrideDesc),
        _ => (0, null),
    };
}
