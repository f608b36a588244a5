namespace Cangming.Config;

/// <summary>The upgrades of equipment, by what comes of them.</summary>
public sealed class EquipPromoteTmpl : MapTable<int, EquipPromoteTmpl>
{
    [RowOf<ItemTmpl>] public int id;
    [RowOf<ItemTmpl>] public int[] costItem = [];
    [AsLongAs(nameof(costItem)), AtLeast(1)] public int[] costNum = [];
    public int equipLv; // least spirit level
    [RowOfOrNone<LifeProfessionInfo>] public int needLifeLv;
    [Unread] public int nextId;
    public string describe1 = ""; // places for the stock of what it costs
    public string describe2 = "";

    protected override int Key => id;
}
