using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Player;
using Cangming.World;
using tovu.CoreModule;
using vrel.game;

namespace Cangming.Game.Tests.Display;

/// <summary>The fights of a played family end on the stage as they did in the world.</summary>
public class ReplayTruthTests
{
    [AvaloniaFact]
    public Task Some_fights_end_as_their_logs_say() => Replay(12);

    [AvaloniaFact(Explicit = true)]
    public Task Hundreds_of_fights_end_as_their_logs_say() => Replay(600);

    private static async Task Replay(int count)
    {
        using var theatre = new Theatre();
        var random = new Random(3);
        var logs = PlayedFights(count);
        foreach (var log in logs)
        {
            var lives = FightLog.LastLives(log);
            for (var speed = 0; speed < 3; speed++)
            {
                await theatre.Open(log);
                theatre.View.SetPlaySpeedState(speed);
                theatre.PlayToEnd(() => random.Next(5) == 0 ? random.NextDouble() * 0.3 : random.NextDouble() * 0.04);

                Assert.Equal(lives.OrderBy(it => it.Key), theatre.View.actors.ToDictionary(it => it.uid, it => it.hp).OrderBy(it => it.Key));
                Assert.All(theatre.View.actors, it => Assert.Equal(it.hp > 0 ? "act_idle" : "act_die", it.skeleton!.Playing));
                Assert.All(theatre.View.actors, it => Assert.Equal(Math.Clamp((double)it.hp / it.hpMax, 0, 1), it.Plate.Fill));
                Assert.Empty(theatre.Errors);
            }
        }

        TestContext.Current.TestOutputHelper?.WriteLine($"{logs.Count} logs with {logs.Sum(log => log.sInfo.Sum(it => it.data.Count))} actions");
    }

    private static List<S2C_FightResult> PlayedFights(int count)
    {
        Roll.Seed(7);
        var world = GSWorld.Create(SceneTmpl.Find(1)!, 0, Founder.Make());
        var family = world.playerForce!;
        var player = new ScriptedPlayer(new Window(family));
        Dictionary<int, S2C_FightResult> logs = [];
        for (var period = 0; logs.Count < count; period++)
        {
            Assert.True(period < 1000 * GSWorld.PeriodsOfYear, $"The family fought only {logs.Count} times.");
            PlayedFamily.PassPeriod(world, player);
            foreach (var (id, log) in family.fightResultMap.Where(it => !logs.ContainsKey(it.Key)))
            {
                logs.Add(id, log.CopyForSend());
            }
        }

        List<S2C_FightResult> fights = [.. logs.Values, SampleFights.Between(world, 10), SampleFights.Against(world, 10, 1801)];
        world.Destory();
        return fights;
    }
}
