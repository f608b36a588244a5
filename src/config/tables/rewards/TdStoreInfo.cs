namespace Cangming.Config;

/// <summary>What merits buy, in the order shown.</summary>
public sealed class TdStoreInfo : MapTable<int, TdStoreInfo>
{
    [AtLeast(1)] public int id;
    [RowOf<ItemTmpl>] public int itemId;
    [AtLeast(1)] public int itemNum; // purchases in a world
    [AtLeast(0)] public int meritConsume;
    public int buildLv; // least level of the building

    protected override int Key => id;
}
