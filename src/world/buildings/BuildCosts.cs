namespace Cangming.World;

/// <summary>The goods that a building takes to put up, to raise or to repair.</summary>
static class BuildCosts
{
    public static bool HasItems(GSForce? force, BuildingInfo row)
    {
        foreach (var (item, num) in Items(row))
        {
            if (item >= 1 && force?.itemMgr.IsHaveItem(item, num) != true)
            {
                return false;
            }
        }

        return true;
    }

    public static void TakeItems(GSForce force, BuildingInfo row)
    {
        foreach (var (item, num) in Items(row))
        {
            if (item >= 1)
            {
                force.itemMgr.RemoveItemTypeId(item, num);
            }
        }
    }

    private static (int Item, int Num)[] Items(BuildingInfo row) =>
        [(row.needItem1, row.needItemNum1), (row.needItem2, row.needItemNum2), (row.needItem3, row.needItemNum3)];
}
