namespace Cangming.World;

/// <summary>Turns occasions into events: chooses them by weight and chance, and lets them happen one after another.</summary>
public sealed partial class EventProc(GSWorld gameWorld)
{
    private const int FullChance = 10000;

    // An addition of this much or less rules the event out.
    private const int Impossible = -FullChance;

    public readonly GSWorld gameWorld = gameWorld;
    public readonly EventDifficulty eventDifficulty = EventHelper.Instance.GetEventDifficulty(gameWorld.difficulty);
    public readonly List<EventNode> eventExecutingStack = new(1024);
    public readonly RandomSource random = Roll.Derive();

    public bool IsEmpty => eventExecutingStack.Count == 0;

    /// <summary>Raises an occasion; true when something will happen.</summary>
    public bool TrigEvents(int trigType, IEventExecutor executor, EventNode? context = null)
    {
        if (eventDifficulty.GetEventGroupList(trigType) is not { } list)
        {
            return false;
        }

        var pending = eventExecutingStack.Count;
        foreach (var group in list.GetGroups(executor))
        {
            if (group.RandomSelect(executor, context) is { } tmpl && IsLucky(tmpl, executor))
            {
                Push(context != null ? EventNode.Create(tmpl, context) : EventNode.Create(tmpl, executor));
            }
        }

        return eventExecutingStack.Count > pending;
    }

    /// <summary>Lets an event of that follow-up group happen, whatever its chance.</summary>
    public void ExecuteActorEvent(GSActor actor, int nextEventGroupId) =>
        ExecuteEvent(actor, kTrigType_Next_event, nextEventGroupId);

    /// <summary>Lets an event of that group of the occasion happen, whatever its chance.</summary>
    public void ExecuteActorEvent(GSActor actor, int type, int groupId) => ExecuteEvent(actor, type, groupId);

    /// <inheritdoc cref="ExecuteActorEvent(GSActor, int)"/>
    public void ExecuteForceEvent(GSForce force, int nextEventGroupId) =>
        ExecuteEvent(force, kTrigType_Next_event, nextEventGroupId);

    /// <summary>Lets pending events happen; false when more than the allowed number remain.</summary>
    public bool Process(int eventAllowStackCount)
    {
        if (IsEmpty)
        {
            return true;
        }

        var most = GAMECFG.Instance.eventMaxExcuteNumOneFrame;
        for (var n = Math.Max(1, Math.Min(eventExecutingStack.Count - eventAllowStackCount, most)); n > 0; n--)
        {
            var node = eventExecutingStack[^1];
            eventExecutingStack.RemoveAt(eventExecutingStack.Count - 1);
            gameWorld.Guard(this, node, static (it, pending) => it.Execute(pending));
            EventNode.FreeToPool(node);
        }

        if (eventAllowStackCount >= 1 || eventExecutingStack.Count <= eventAllowStackCount)
        {
            return true;
        }

        Logger.Error("已阻塞, 待执行的事件数量:{0}", eventExecutingStack.Count);
        return false;
    }

    /// <summary>Lets the event happen, and chooses what follows upon it.</summary>
    public void Execute(EventNode context)
    {
        if (!IsTooLate(context)
            && context.executor.OnExecuteEvent(context)
            && context.eventTmpl is { nextEventGroupId: > 0 } tmpl
            && FindGroup(kTrigType_Next_event, tmpl.nextEventGroupId)?.RandomSelect(context.executor, context) is { } next)
        {
            Push(EventNode.Create(next, context));
        }
    }

    /// <summary>
    /// A family whose last member is gone hears how it ended, and nothing else that has waited: newcomers would find nobody. While
    /// somebody lives, perhaps reborn or taken in since, it hears of no end.
    /// </summary>
    private bool IsTooLate(EventNode node) =>
        (node.executor as GSForce ?? (node.executor as GSIsland)?.force) == gameWorld.playerForce
        && node.eventTmpl?.trigType switch
        {
            kTrigType_Force_Finish => !gameWorld.IsFamilyGone,
            kTrigType_Force_Home_Taken or kTrigType_Force_Home_Overrun => false,
            _ => gameWorld.IsFamilyGone,
        };

    private bool IsLucky(EventTmpl tmpl, IEventExecutor executor)
    {
        var addition = executor.GetTriggerProbabilityAdd(tmpl);
        return addition > Impossible && random.Next(FullChance) - (long)addition <= tmpl.pro;
    }

    private void ExecuteEvent(IEventExecutor executor, int trigType, int groupId)
    {
        if (FindGroup(trigType, groupId)?.RandomSelect(executor, null) is { } tmpl)
        {
            Push(EventNode.Create(tmpl, executor));
        }
    }

    private EventGroup? FindGroup(int trigType, int groupId) =>
        eventDifficulty.GetEventGroupList(trigType)?.GetGroup(groupId);

    private void Push(EventNode node) => eventExecutingStack.Add(node);
}
