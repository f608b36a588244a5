using vrel.game.action.show;

namespace Cangming.World;

/// <summary>Journeys over the sea.</summary>
partial class GSActor
{
    /// <summary>Sets out, or turns a running journey. Without a duration it takes as long as the way is.</summary>
    public void StartMoveBehaviour(int targetX, int targetY, string moveInfo, int duration = -1)
    {
        if (IsDead)
        {
            return;
        }

        if (mBehaviour is MoveToDestination running)
        {
            running.UpdateMoveTo(this, targetX, targetY, moveInfo, duration);
            return;
        }

        var journey = MoveToDestination.Aquire();
        journey.Init(this, targetX, targetY, moveInfo, duration);
        StartBehaviour(journey);
    }

    /// <summary>Where the actor belongs: its own island while that is its force's, else the force's home.</summary>
    public GSIsland? GetMoveBackToIsland()
    {
        if (force == null)
        {
            return null;
        }

        return island?.force == force ? island : force.GetHomeCenterIsland() ?? force.GetMaxSizeIsland();
    }

    public bool StartMoveBackToIsland(string moveInfo)
    {
        if (GetMoveBackToIsland() is not { } home)
        {
            return false;
        }

        StartMoveBehaviour(home.col, home.row, moveInfo);
        return true;
    }

    public void DispatchToIsland(int targetIslandId)
    {
        if (world.GetIsland(targetIslandId) is { } target)
        {
            DispatchToIsland(target);
        }
    }

    /// <summary>The actor will live there once it arrives.</summary>
    public void DispatchToIsland(GSIsland target) =>
        StartMoveBehaviour(target.col, target.row, MoveToDestination.Dispatch);

    public void PushStartMoveEvent(int targetX, int targetY, int actionId, int duration, string moveInfo)
    {
        if (world.playerForce?.channel is not { } channel)
        {
            return;
        }

        channel.Send("GS.ActionShow.AddActorMove", new AddActorMove
        {
            actionId = actionId,
            actorId = id,
            name = name,
            startTime = world.nowWorldTime,
            endTime = world.nowWorldTime + duration,
            startCol = x,
            startRow = z,
            targetCol = targetX,
            targetRow = targetY,
            moveInfo = moveInfo,
        });
    }

    public void PushStopMoveEvent(int actionId) =>
        world.playerForce?.channel?.Send("GS.ActionShow.RemoveActorMove", new RemoveActorMove { actionId = actionId });
}
