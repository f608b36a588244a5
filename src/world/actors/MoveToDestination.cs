namespace Cangming.World;

/// <summary>A journey straight across the sea, from cell to cell.</summary>
public sealed class MoveToDestination : GSActor.IBehaviour
{
    /// <summary>Why an actor travels; the window shows it, and what happens on arrival depends on it.</summary>
    public const string Dispatch = "调遣";
    public const string ExploreOut = "探险出发";
    public const string ExploreBack = "探险回归";

    private const double PeriodsOfWay = 20;
    public const int UsualSpeed = 18;

    private static readonly Stack<MoveToDestination> _objectStack = [];
    private static int lastActionId;

    private readonly int actionId = ++lastActionId;
    private int passTime;
    private int duration;
    private int sx;
    private int sz;
    private int dx;
    private int dz;
    private string moveInfo = "";

    internal bool IsToRelic => moveInfo == ExploreOut;

    public static MoveToDestination Aquire() => _objectStack.TryPop(out var it) ? it : new MoveToDestination();

    public void Recycle() => _objectStack.Push(this);

    /// <summary>How long the actor needs to that cell.</summary>
    public static int GetDuration(GSActor actor, int targetX, int targetY)
    {
        var way = Math.Sqrt(Math.Pow(targetX - actor.x, 2) + Math.Pow(targetY - actor.z, 2));
        var speed = actor.GetMoveSpeed();
        return GetDuration(way, speed == 0 ? UsualSpeed : speed);
    }

    /// <summary>How long a way of so many cells takes.</summary>
    public static int GetDuration(double way, int speed) => (int)Math.Ceiling(way * PeriodsOfWay / speed);

    public void Init(GSActor actor, int targetX, int targetY, string moveInfo, int duration)
    {
        passTime = 0;
        sx = actor.x;
        sz = actor.z;
        dx = targetX;
        dz = targetY;
        this.moveInfo = moveInfo;
        this.duration = duration >= 1 ? duration : GetDuration(actor, targetX, targetY);
    }

    /// <summary>Turns the journey towards another cell.</summary>
    public void UpdateMoveTo(GSActor actor, int targetX, int targetY, string moveInfo, int duration)
    {
        Init(actor, targetX, targetY, moveInfo, duration);
        PushBehaviourData(actor);
    }

    public bool OnBegin(GSActor actor)
    {
        if (passTime > 0)
        {
            Step(actor);
        }

        PushBehaviourData(actor);
        return true;
    }

    public bool OnUpdate(GSActor actor)
    {
        passTime++;
        if (passTime < duration)
        {
            Step(actor);
            return false;
        }

        if (moveInfo != Dispatch)
        {
            if (moveInfo == ExploreBack && actor.island is { } lodging)
            {
                // Their people may have moved since they set out.
                (dx, dz) = (lodging.col, lodging.row);
            }

            Arrive(actor);
            return true;
        }

        var island = actor.world.GetIsland(actor.world.gridData[dx, dz]);
        if (island == null || island.force == actor.force)
        {
            Arrive(actor);
            actor.SetIsland(island);
            return true;
        }

        // Another force has taken the island meanwhile.
        if (actor.GetMoveBackToIsland() is { } home)
        {
            UpdateMoveTo(actor, home.col, home.row, Dispatch, -1);
            return false;
        }

        Arrive(actor);
        return true;
    }

    public void OnEnd(GSActor actor)
    {
        actor.SetState(IsToRelic ? GSConstants.EAST_Explore : GSConstants.EAST_IDLE);
        actor.PushStopMoveEvent(actionId);
    }

    public void PushBehaviourData(GSActor actor) =>
        actor.PushStartMoveEvent(dx, dz, actionId, duration - passTime, moveInfo);

    public void OnSave(IWritableBuffer bw)
    {
        bw.WriteNarrowUnsigned(passTime);
        bw.WriteNarrowUnsigned(duration);
        bw.WriteNarrowUnsigned(sx);
        bw.WriteNarrowUnsigned(sz);
        bw.WriteNarrowUnsigned(dx);
        bw.WriteNarrowUnsigned(dz);
        bw.WriteUTF8(moveInfo);
    }

    public void OnLoad(IReadableBuffer br)
    {
        passTime = br.ReadInt16();
        duration = br.ReadInt16();
        sx = br.ReadInt16();
        sz = br.ReadInt16();
        dx = br.ReadInt16();
        dz = br.ReadInt16();
        moveInfo = br.ReadUTF8() ?? "";
    }

    private void Step(GSActor actor)
    {
        actor.x = sx + (dx - sx) * passTime / duration;
        actor.z = sz + (dz - sz) * passTime / duration;
    }

    private void Arrive(GSActor actor)
    {
        actor.x = dx;
        actor.z = dz;
    }
}
