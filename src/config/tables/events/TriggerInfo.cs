namespace Cangming.Config;

/// <summary>When a skill lays its buff.</summary>
public sealed class TriggerInfo : MapTable<int, TriggerInfo>
{
    [AtLeast(1)] public int id;
    [Between(0, 10000)] public int probability;
    [Between(1, 2)] public int eventType; // on use, on a hit
    [Unread] public int eventParam1;
    [Unread] public int eventParam2;
    [Between(0, 17)] public int stateType;
    public int stateParam1; // an amount, a share or a buff
    [Unread] public int stateParam2;
    [Unread] public int convertValueType1;
    [Unread] public int convertAfterType1;
    [Unread] public int convertProportion1;
    [Unread] public int convertLimit1;
    [Unread] public int convertValueType2;
    [Unread] public int convertAfterType2;
    [Unread] public int convertProportion2;
    [Unread] public int convertLimit2;

    protected override int Key => id;
}
