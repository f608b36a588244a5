namespace Cangming.World;

/// <summary>The events that exist at one difficulty, by occasion.</summary>
public sealed class EventDifficulty
{
    public readonly Dictionary<int, EventGroupList> evtDic = [];

    public EventDifficulty(int difficulty)
    {
        foreach (var tmpl in EventTmpl.configs.Values)
        {
            if ((tmpl.difficultyDisable & 1 << difficulty) != 0)
            {
                continue;
            }

            if (!evtDic.TryGetValue(tmpl.trigType, out var list))
            {
                list = new EventGroupList(tmpl.trigType);
                evtDic.Add(tmpl.trigType, list);
            }

            list.AddEvent(tmpl);
        }
    }

    public EventGroupList? GetEventGroupList(int trigType) => evtDic.GetValueOrDefault(trigType);
}
