namespace Cangming.World;

/// <summary>One pending event: what happens to whom, who else has to do with it, and the names that its text uses.</summary>
public sealed class EventNode
{
    public IEventExecutor executor { get; private set; } = null!;
    public EventTmpl? eventTmpl { get; private set; }
    public readonly Dictionary<string, string> strDic = [];

    public GSForce? otherForce { get; private set; }
    public GSIsland? otherIsland { get; private set; }
    public GSActor? otherActor { get; private set; }

    public int otherForceId => otherForce?.id ?? 0;
    public int otherIslandId => otherIsland?.id ?? 0;
    public int otherActorId => otherActor?.id ?? 0;

    /// <summary>A node without an event, to raise an occasion that others have to do with.</summary>
    public static EventNode Create(IEventExecutor executor) => throw new NotImplementedException();
    public static EventNode Create(EventTmpl eventTmpl, IEventExecutor executor) => throw new NotImplementedException();

    /// <summary>What follows upon another event happens to the same one, and knows the same others.</summary>
    public static EventNode Create(EventTmpl eventTmpl, EventNode preEventContext) => throw new NotImplementedException();
    public static void FreeToPool(EventNode node) => throw new NotImplementedException();

    public void SetOtherForce(GSForce? f) => throw new NotImplementedException();

    /// <summary>Also sets the island's force.</summary>
    public void SetOtherIsland(GSIsland? i) => throw new NotImplementedException();

    /// <summary>Also sets the actor's island and force.</summary>
    public void SetOtherActor(GSActor? a) => throw new NotImplementedException();
}
