namespace Cangming.World;

/// <summary>Events of which at most one happens at a time.</summary>
public sealed class EventGroup(int evtGroupId)
{
    // Thousands of draws a year share them.
    private static readonly WeightSelector<EventTmpl> stale = new();
    private static readonly WeightSelector<EventTmpl> fresh = new();

    public readonly int evtGroupId = evtGroupId;
    public readonly List<EventTmpl> evtList = [];

    /// <summary>
    /// One of those that may happen now, by weight; null when none may. <paramref name="isStale"/> tells which the
    /// family still remembers: they come only when there is nothing else.
    /// </summary>
    public EventTmpl? RandomSelect(IEventExecutor executor, EventNode? context, Predicate<EventTmpl> isStale)
    {
        stale.Clear();
        fresh.Clear();
        foreach (EventTmpl tmpl in evtList)
        {
            if (executor.MatchEventCondition(tmpl, context))
            {
                (isStale(tmpl) ? stale : fresh).AddWeight(tmpl, tmpl.eventGroupIdWeight);
            }
        }

        return (fresh.weights.Count > 0 ? fresh : stale).Select(Roll.GetRandom());
    }
}
