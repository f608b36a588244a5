namespace Cangming.Config;

/// <summary>The buffs.</summary>
public sealed class BuffInfo : MapTable<int, BuffInfo>
{
    [AtLeast(1)] public int id;
    [Filled] public string name = "";
    [Filled] public string describe = "";
    [AtLeast(-1)] public int time; // periods; −1 for ever
    [RowOfOrNone<RoleAttributeUp>] public int instantAttribute; // at the start and at each further stack
    [LastingGroup] public int continuousAttribute;
    [Between(0, 1)] public int isAddTime; // 1: prolonged instead of stacked
    [Between(0, 1)] public int upgradeClear; // 1: ends with the realm
    public int maxNum; // stacks
    [Between(0, 1)] public int isStorageBuff; // 1: saved
    public int roundTimes; // fight rounds
    [Unread] public int friendly;
    [Between(0, 1)] public int useful;
    [AtLeast(1)] public int targetLimit; // sum of 1 from oneself, 2 from the own side, 128 from others
    public int targetAddStateLimit; // special states under which it can be added
    [Unread] public int targetType;
    [Unread] public int targetStateLimit;
    [Unread] public int[] effectType = [];
    [Unread] public int[] effectParam1 = [];
    [Unread] public int[] effectParam2 = [];
    [Unread] public int[] effectParam3 = [];
    [Entries(4, OrNone = true)] public int[] hp = []; // entry 1 at the start, entry 2 each round
    [Entries(4, OrNone = true)] public int[] mp = [];

    protected override int Key => id;
}
