namespace Cangming.Config;

/// <summary>The disasters of the whole world.</summary>
public sealed class DisasterTmpl : MapTable<short, DisasterTmpl>
{
    [Covers(1003, 1003), AtLeast(1)] public short id;
    [Unread] public string name = "";
    [AtLeast(1)] public int duration; // periods
    [AtLeast(2)] public int killRate; // each period tries fewer people than this
    [GroupsOf(3), Between(0, 10000, Place = 0), RowOf<RoleState>(Place = 1), RowOf<RoleState>(Place = 2)]
    public int[] killRange = []; // chance, lowest realm, highest realm
    [Unread] public int cd;

    protected override short Key => id;
}
