namespace Cangming.Config;

/// <summary>Groups of monsters: up to five sets, of which one comes.</summary>
public sealed partial class MonsterGroup : MapTable<int, MonsterGroup>
{
    [AtLeast(1)] public int id;
    [RowOf<UnitCreateTmpl>, MostEntries(10)] public int[] monsterId1 = [];
    [Between(0, 10000)] public int pro1;
    [RowOf<UnitCreateTmpl>, MostEntries(10)] public int[] monsterId2 = [];
    [Between(0, 10000)] public int pro2;
    [RowOf<UnitCreateTmpl>, MostEntries(10)] public int[] monsterId3 = [];
    [Between(0, 10000)] public int pro3;
    [RowOf<UnitCreateTmpl>, MostEntries(10)] public int[] monsterId4 = [];
    [Between(0, 10000)] public int pro4;
    [RowOf<UnitCreateTmpl>, MostEntries(10)] public int[] monsterId5 = [];
    [Between(0, 10000)] public int pro5;
    public string unitDescription = ""; // what a break-through against it is called
    [Unread] public int monsterRes;

    protected override int Key => id;
}
