namespace Cangming.World;

/// <summary>Turns occasions into events: chooses them by weight and chance, and lets them happen one after another.</summary>
public sealed partial class EventProc(GSWorld gameWorld)
{
    public readonly GSWorld gameWorld = gameWorld;

    /// <summary>How often each occasion was raised, by its number.</summary>
    public readonly SortedDictionary<int, int> raisedCount = [];

    public bool IsEmpty => throw new NotImplementedException();

    /// <summary>Raises an occasion; true when something will happen.</summary>
    public bool TrigEvents(int trigType, IEventExecutor executor, EventNode? context = null) => throw new NotImplementedException();

    /// <summary>Lets an event of that follow-up group happen, whatever its chance.</summary>
    public void ExecuteActorEvent(GSActor actor, int nextEventGroupId) => throw new NotImplementedException();

    /// <summary>Lets an event of that group of the occasion happen, whatever its chance.</summary>
    public void ExecuteActorEvent(GSActor actor, int type, int groupId) => throw new NotImplementedException();

    /// <inheritdoc cref="ExecuteActorEvent(GSActor, int)"/>
    public void ExecuteForceEvent(GSForce force, int nextEventGroupId) => throw new NotImplementedException();

    /// <summary>Lets pending events happen; false when more than the allowed number remain.</summary>
    public bool Process(int eventAllowStackCount) => throw new NotImplementedException();
}
