namespace Cangming.Game.Display;

/// <summary>Boats that cross the sea together, in step with the world's time.</summary>
public abstract class GameVoyage : Node
{
    /// <summary>When the boats were where their present leg begins.</summary>
    private int legStartTime;

    public int Id { get; protected set; }

    public int StartTime { get; private set; }

    public int EndTime { get; private set; }

    /// <summary>The share of the present leg that is drawn.</summary>
    public float nowProgress { get; private set; }

    public List<GameActorMoveShow> warActors { get; } = [];

    /// <summary>The world counts whole periods: during one, the boats glide to where they will be at the next.</summary>
    public void OnSceneUpdate(int nowGameWorldTime, float dt)
    {
        if (EndTime > legStartTime)
        {
            var (share, passed) = (1f / (EndTime - legStartTime), nowGameWorldTime - legStartTime);
            nowProgress = Math.Clamp(nowProgress + share * dt, share * passed, share * (passed + 1));
        }
        else
        {
            nowProgress = nowGameWorldTime > legStartTime ? 1 : 0;
        }

        foreach (var boat in warActors)
        {
            boat.OnSceneUpdate(nowProgress);
        }
    }

    /// <summary>The boats lie where they were at the start time, which may be long past.</summary>
    protected void SetOut(int startTime, int endTime) => (StartTime, EndTime, legStartTime, nowProgress) = (startTime, endTime, startTime, 0);

    /// <summary>The boats go on from where they lie now.</summary>
    protected void GoOn(int startTime, int endTime, int now)
    {
        SetOut(startTime, endTime);
        legStartTime = Math.Max(startTime, Math.Min(now, endTime));
    }

    protected GameActorMoveShow? FindBoat(int actorId) => warActors.Find(it => it.actorId == actorId);

    protected GameActorMoveShow AddBoat(int actorId)
    {
        var boat = Add(new GameActorMoveShow { Name = $"warActor-{actorId}", Berth = GameActorMoveShow.FreeBerth(warActors) });
        warActors.Add(boat);
        return boat;
    }
}
