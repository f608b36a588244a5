namespace Cangming.World;

/// <summary>The events of one occasion; at most one of each group happens.</summary>
public sealed class EventGroupList(int trigType)
{
    public readonly int trigType = trigType;
    public readonly List<EventGroup> groupList = [];

    public void AddEvent(EventTmpl tmpl)
    {
        if (tmpl.trigType != trigType)
        {
            throw new ArgumentException($"Event {tmpl.id} belongs to occasion {tmpl.trigType}, not {trigType}.");
        }

        if (GetGroup(tmpl.eventGroupId) is not { } group)
        {
            group = new EventGroup(trigType, tmpl.eventGroupId);
            groupList.Add(group);
        }

        group.evtList.Add(tmpl);
    }

    public EventGroup? GetGroup(int groupId) => groupList.Find(group => group.evtGroupId == groupId);
}
