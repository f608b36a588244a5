using Cangming.Player;

namespace Cangming.World.Tests;

/// <summary>A family that is played: it thrives, and its window always knows it as it is.</summary>
public sealed class ScriptedPlayerTests
{
    private const int Years = 25;

    [Fact]
    public void A_played_family_grows_and_its_window_knows_everything_about_it()
    {
        GSWorld world = TestWorld.Create(seed: 3, difficulty: 1);
        GSForce family = world.playerForce!;
        var window = new Window(family);
        var player = new ScriptedPlayer(window);
        for (int period = 0; period < Years * GSWorld.PeriodsOfYear; period++)
        {
            player.Play();
            world.PassPeriodWithEvents();
            window.Copy.Merge();
            Assert.Null(CopyComparison.FindDifference(family, window.Copy));
        }

        Assert.InRange(family.actors.Count, 10, 500);
        Assert.True(family.completeQuest.Count >= 10, $"{family.completeQuest.Count} quests are done.");
        Assert.Contains(family.islands, static island => island.buildMgr.buildMap.Values.Any(static build => build.produceMap.Values.Any(build.IsProducing)));
    }
}
