namespace Cangming.Config;

/// <summary>The monsters and relics on the sea.</summary>
public sealed partial class EntityTmpl : MapTable<int, EntityTmpl>
{
    [Between(1, short.MaxValue)] public int id;
    [Between(0, 1)] public int type; // a monster, a relic
    [RowOfOrNone<MonsterGroup>] public int typeParam; // who fights for a monster
    [Filled] public string name = "";
    [AtLeast(0)] public int res; // from 1 on a model on the map
    [Filled] public string describe1 = "";
    [Filled] public string describe2 = "";
    public int icon;
    public int protectTime; // years before a monster sets out
    [Entries(4, OrNone = true), Between(0, 10000)] public int[] monsterAttackMaxTime = []; // by difficulty: chance a year
    [GroupsOf(3), Between(0, 3, Place = 1), ValueOf<EventTmpl>(nameof(EventTmpl.eventGroupId), Place = 2)]
    public int[] triggerEvents = []; // step, who, event group
    [GroupsOf(3), RowOf<MonsterGroup>(Place = 1), AtLeast(0, Place = 2)]
    public int[] triggerBattles = []; // step, group, weight
    [Between(2, short.MaxValue, OrNone = true)] public int exploreTime; // steps until a relic is exhausted
    public int staticRes; // flat picture on the map

    protected override int Key => id;
}
