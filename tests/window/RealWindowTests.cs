using Cangming.Game.UI;
using Cangming.World;

namespace Cangming.RealWindow.Tests;

public class RealWindowTests
{
    [Fact]
    public void A_family_is_founded_saved_by_closing_the_window_and_continued()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "The game is not run in a real window: only Linux has a virtual display.");
        using var game = new RealGame();
        try
        {
            game.Start();
            game.Click("进入游戏");
            game.Type("就叫这个名字", "surnameInput", "x");
            game.Type("就叫这个名字", "shortnameInput", "y", "z");
            game.Click("就叫这个名字");
            game.Click("就在这个世道");
            game.Click("扬帆出海");
            var founded = PlayAndClose(game);
            Assert.Equal("xyz", founded.Leader);
            Assert.True(founded.Time > 0, "The save is the one from the founding.");

            game.Start();
            game.Click("进入游戏");
            game.Click("继续");
            var continued = PlayAndClose(game);
            Assert.Equal((founded.Id, founded.Leader), (continued.Id, continued.Leader));
            Assert.True(continued.Time > founded.Time, "The save is the one from the first evening.");
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"What the window showed last: {game.SaveLastPicture()}", error);
        }
    }

    private static (string Id, string Leader, int Time) PlayAndClose(RealGame game)
    {
        game.Watch<WorldTimeLabel>(steady: "pausingState", changes: 3);
        Assert.Equal(0, game.Close());
        Assert.DoesNotContain(game.Log, line => line.Contains(" Error ") && !line.Contains("已阻塞"));
        var world = GSWorld.Load(game.Saves, 0)!;
        var family = world.playerForce!;
        return (world.uuid, world.FindActor(family.actorLeaderId)!.name, world.nowWorldTime);
    }
}
