using vrel.game.action.show;

namespace Cangming.World.Tests;

public sealed class JourneyTests
{
    private const string Start = "GS.ActionShow.AddActorMove";
    private const string Stop = "GS.ActionShow.RemoveActorMove";

    private readonly GSWorld world = TestWorld.Create();
    private readonly GSActor actor;
    private readonly TestWindow window;

    public JourneyTests()
    {
        actor = world.Family().actors.Last();
        window = new TestWindow(world);
        window.Received.Clear();
    }

    [Fact]
    public void A_journey_leads_straight_to_its_end()
    {
        (actor.x, actor.z) = (0, 0);
        actor.StartMoveBehaviour(14, 7, MoveToDestination.ExploreOut, 7);
        List<(int X, int Z)> way = [];
        while (actor.mBehaviour != null)
        {
            actor.Update(false);
            way.Add((actor.x, actor.z));
        }

        Assert.Equal([(2, 1), (4, 2), (6, 3), (8, 4), (10, 5), (12, 6), (14, 7)], way);
        Assert.Equal(GSConstants.EAST_Explore, actor.state);
        var started = window.One<AddActorMove>(Start);
        Assert.Equal((actor.id, 7), (started.actorId, started.endTime - started.startTime));
        Assert.Equal(started.actionId, window.One<RemoveActorMove>(Stop).actionId);
    }

    [Fact]
    public void Who_finds_the_island_taken_turns_back()
    {
        var home = actor.island!;
        var target = world.islands.Values.First(it => it.force == null);
        actor.DispatchToIsland(target.id);
        target.SetHostForce(world.forces.Values.Last().id, false);
        while (actor.mBehaviour != null)
        {
            Assert.Equal(GSConstants.EAST_Dispatch, actor.state);
            actor.Update(false);
        }

        Assert.Equal((home, home.col, home.row, GSConstants.EAST_IDLE), (actor.island, actor.x, actor.z, actor.state));
        var moves = window.All<AddActorMove>(Start);
        Assert.Equal([(target.col, target.row), (home.col, home.row)], moves.Select(it => (it.targetCol, it.targetRow)));
        Assert.Equal(moves[0].actionId, moves[1].actionId);
    }

    [Fact]
    public void Who_arrives_lives_there()
    {
        var target = world.islands.Values.First(it => it.force == null);
        target.SetHostForce(actor.forceId, false);
        actor.DispatchToIsland(target);
        while (actor.mBehaviour != null)
        {
            actor.Update(false);
        }

        Assert.Same(target, actor.island);
        Assert.Contains(actor, target.actors);
    }
}
