using Cangming.Player;

namespace Cangming.World.Tests;

/// <summary>Whatever a window sends, the world lives on, nothing in it doubles or falls below nothing, and the window sees it as it is.</summary>
public sealed class RubbishCommandTests : IDisposable
{
    private const int Years = 6;
    private const int CommandsAPeriod = 60;

    private readonly string folder = Directory.CreateTempSubdirectory("worlds").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(5, 0)]
    [InlineData(6, 3)]
    public void Rubbish_harms_nothing(long seed, byte difficulty)
    {
        var world = TestWorld.Create(seed, difficulty);
        var window = new Window(world.playerForce!);
        var player = new ScriptedPlayer(window);
        var rubbish = new RubbishPlayer(window, world, new RandomSource(seed));
        for (var period = 0; period < Years * GSWorld.PeriodsOfYear; period++)
        {
            player.Play();
            rubbish.Play(CommandsAPeriod);
            var fault = WorldCheck.FindFault(world);
            Assert.True(fault == null, $"{fault} Last command: {rubbish.LastCommand}");
            world.PassPeriodWithEvents();
            window.Copy.Merge();
            Assert.True(world.ErrorInfoQue.IsEmpty, world.ErrorInfoQue.FirstOrDefault());
            Assert.Null(CopyComparison.FindDifference(world.playerForce!, window.Copy));
        }

        Assert.True(world.Save(folder));
        Assert.Null(WorldCheck.FindFault(GSWorld.Load(folder, 0)!));
    }
}
