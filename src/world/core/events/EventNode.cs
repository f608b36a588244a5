namespace Cangming.World;

/// <summary>One pending event: what happens to whom, who else has to do with it, and the names that its text uses.</summary>
public sealed class EventNode
{
    private static readonly Stack<EventNode> pool = new(2048);

    public IEventExecutor executor { get; private set; } = null!;
    public EventTmpl? eventTmpl { get; private set; }
    public readonly Dictionary<string, string> strDic = [];

    public GSForce? otherForce { get; private set; }
    public GSIsland? otherIsland { get; private set; }
    public GSActor? otherActor { get; private set; }

    public int otherForceId => otherForce?.id ?? 0;
    public int otherIslandId => otherIsland?.id ?? 0;
    public int otherActorId => otherActor?.id ?? 0;

    private EventNode()
    {
    }

    /// <summary>A node without an event, to raise an occasion that others have to do with.</summary>
    public static EventNode Create(IEventExecutor executor)
    {
        var node = AquireFromPool();
        node.executor = executor;
        return node;
    }

    public static EventNode Create(EventTmpl eventTmpl, IEventExecutor executor)
    {
        var node = Create(executor);
        node.eventTmpl = eventTmpl;
        return node;
    }

    /// <summary>What follows upon another event happens to the same one, and knows the same others.</summary>
    public static EventNode Create(EventTmpl eventTmpl, EventNode preEventContext)
    {
        var node = Create(eventTmpl, preEventContext.executor);
        node.otherForce = preEventContext.otherForce;
        node.otherIsland = preEventContext.otherIsland;
        node.otherActor = preEventContext.otherActor;
        foreach (var (key, value) in preEventContext.strDic)
        {
            node.strDic.Add(key, value);
        }

        return node;
    }

    public static EventNode AquireFromPool() => pool.TryPop(out var node) ? node : new EventNode();

    public static void FreeToPool(EventNode node)
    {
        // Cleared at once: a waiting node would keep a whole world alive that the player has left.
        node.executor = null!;
        node.eventTmpl = null;
        node.otherForce = null;
        node.otherIsland = null;
        node.otherActor = null;
        node.strDic.Clear();
        pool.Push(node);
    }

    public void SetOtherForce(GSForce? f)
    {
        if (f != otherForce)
        {
            otherForce = f;
            SetName("otherForceName", f?.name);
        }
    }

    /// <summary>Also sets the island's force.</summary>
    public void SetOtherIsland(GSIsland? i)
    {
        if (i == otherIsland)
        {
            return;
        }

        otherIsland = i;
        SetName("otherIslandName", i?.name);
        if (i != null)
        {
            SetOtherForce(i.force);
        }
    }

    /// <summary>Also sets the actor's island and force.</summary>
    public void SetOtherActor(GSActor? a)
    {
        if (a == otherActor)
        {
            return;
        }

        otherActor = a;
        SetName("otherActorName", a?.name);
        if (a != null)
        {
            SetOtherIsland(a.island);
            SetOtherForce(a.force);
        }
    }

    /// <summary>Keeps what the event brought for its text; false when it brought nothing.</summary>
    internal bool Tell(string key, string? value)
    {
        if (string.IsNullOrEmpty(value))
        {
            return false;
        }

        strDic[key] = value;
        return true;
    }

    private void SetName(string key, string? name)
    {
        if (name == null)
        {
            strDic.Remove(key);
        }
        else
        {
            strDic[key] = name;
        }
    }
}
