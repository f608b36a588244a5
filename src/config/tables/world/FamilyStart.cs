namespace Cangming.Config;

/// <summary>What a new family may start with, in the order shown.</summary>
public sealed class FamilyStart : MapTable<int, FamilyStart>
{
    [AtLeast(1)] public int id;
    [Filled] public string describe = "";
    [AtLeast(0)] public int costMerit;
    [RowOf<UnitCreateTmpl>] public int[] disciple = [];
    [Reward] public int item;
    [AtLeast(0)] public int exclusiveId; // only one of the same

    protected override int Key => id;
}
