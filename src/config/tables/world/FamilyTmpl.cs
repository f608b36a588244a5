namespace Cangming.Config;

/// <summary>The kinds of forces.</summary>
public sealed partial class FamilyTmpl : MapTable<int, FamilyTmpl>
{
    [Covers(0, 0), Between(0, short.MaxValue)] public int id; // 0: the player's
    [AtLeast(0)] public int forcesType; // 0 a sect, others clans
    [Unread] public int raceType;
    [Unread] public int forcesWarehouse;
    [AtLeast(0)] public int weight;
    [AtLeast(1)] public int size; // cells of land that it claims
    [GroupsOf(2), RowOf<BloodTmpl>(Place = 0), AtLeast(1, Place = 1)] public int[] bloodId = []; // bloodline, weight
    [GroupsOf(3), RowOf<RoleState>(Place = 0)] public int[] godswornCreateRules = []; // realm, least, bound
    [Reward] public int warehouseReward;
    public int camp; // 2 evil, others good
    [Entries(4)] public int[] npcInvadeCd = []; // by difficulty: periods between invasions

    protected override int Key => id;
}
