namespace Cangming.World;

/// <summary>The events of one occasion; at most one of each group happens.</summary>
public sealed class EventGroupList(int trigType)
{
    public readonly int trigType = trigType;
    public readonly List<EventGroup> groupList = [];

    // Most events are written for the player's family: the thousands of others need not ask for them.
    private List<EventGroup>? groupsOfOthers;

    /// <summary>Those with events that can happen to the executor.</summary>
    public List<EventGroup> GetGroups(IEventExecutor executor) =>
        executor is not GSActor { force: not { isPlayerForce: true } }
            ? groupList
            : groupsOfOthers ??= groupList.FindAll(static group =>
                group.evtList.Exists(static tmpl => tmpl.triggerForceType != GSForce.kTriggerForceType_Player));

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
        groupsOfOthers = null;
    }

    public EventGroup? GetGroup(int groupId) => groupList.Find(group => group.evtGroupId == groupId);
}
