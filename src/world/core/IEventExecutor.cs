namespace Cangming.World;

/// <summary>Whom events happen to: the world, an actor, a force or an island.</summary>
public interface IEventExecutor
{
    /// <summary>What the executor's attributes add to the event's chance, in ten-thousandths.</summary>
    int GetTriggerProbabilityAdd(EventTmpl e);

    /// <summary>Whether the event may happen to this executor now.</summary>
    bool MatchEventCondition(EventTmpl e, EventNode? context);

    /// <summary>Carries the event out; false when it did not take place.</summary>
    bool OnExecuteEvent(EventNode context);

    /// <summary>Runs one of the numbered functions of events; false when it found nothing to do.</summary>
    bool ExecFunc(int funcType, int param1, int param2, int param3, EventNode context);

    /// <summary>The value of a place in a message text, or the key itself when it is unknown here.</summary>
    string EscapeValue(string v);
}
