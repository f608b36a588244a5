namespace Cangming.World;

/// <summary>Events of which at most one happens at a time.</summary>
public sealed class EventGroup(int trigType, int evtGroupId)
{
    // Thousands of draws a year share it.
    private static readonly WeightSelector<EventTmpl> matching = new();

    public readonly int trigType = trigType;
    public readonly int evtGroupId = evtGroupId;
    public readonly List<EventTmpl> evtList = [];

    /// <summary>One of those that may happen now, by weight; null when none may.</summary>
    public EventTmpl? RandomSelect(IEventExecutor executor, EventNode? context)
    {
        matching.Clear();
        foreach (var tmpl in evtList)
        {
            if (executor.MatchEventCondition(tmpl, context))
            {
                matching.AddWeight(tmpl, tmpl.eventGroupIdWeight);
            }
        }

        return matching.Select(Roll.GetRandom());
    }
}
