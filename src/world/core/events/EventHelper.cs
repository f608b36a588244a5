namespace Cangming.World;

/// <summary>The events of each difficulty, sorted out once.</summary>
public sealed class EventHelper
{
    private static readonly Derived<EventHelper> instance = EventTmpl.Derive(static () => new EventHelper());

    public static EventHelper Instance => instance.Value;

    public readonly Dictionary<int, EventDifficulty> evtDifficultyDic = [];

    public EventDifficulty GetEventDifficulty(int difficulty)
    {
        if (!evtDifficultyDic.TryGetValue(difficulty, out var events))
        {
            events = new EventDifficulty(difficulty);
            evtDifficultyDic.Add(difficulty, events);
        }

        return events;
    }
}
