namespace Cangming.Config;

/// <summary>The spirit levels of equipment.</summary>
public sealed class EquipSpiritualTmpl : MapTable<int, EquipSpiritualTmpl>
{
    [WithoutGaps(1), Between(1, 255)] public int id;
    [Filled] public string name = "";
    [AtLeast(1)] public int exp; // fills the level
    [RowOf<ItemTmpl>] public int[] costItem = [];
    [AsLongAs(nameof(costItem)), AtLeast(1)] public int[] costNum = [];
    [Unread] public int needEquipmentLv;
    [Entries(10), ValueOf<EquipGenerateInfo>(nameof(EquipGenerateInfo.groupId), OrNone = true)]
    public int[] addValue = []; // by part: the group of the attribute gained
    [Unread] public int[] addSkill = [];
    public string describe = ""; // places for the stock of what it costs
    public int spiritualState; // icon

    protected override int Key => id;
}
