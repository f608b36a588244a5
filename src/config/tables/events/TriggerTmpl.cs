namespace Cangming.Config;

/// <summary>Read at the start, and used by nothing yet.</summary>
public sealed class TriggerTmpl : ListTable<TriggerTmpl>
{
    [Unread] public int minState;
    [Unread] public int maxState;
    [Unread] public int ageMin;
    [Unread] public int ageMax;
    [Unread] public int eventGroupId;
    [Unread] public int pro;
    [Unread] public int[] proAdd = [];
    [Unread] public int triggerTime;
}
