namespace Cangming.World;

/// <summary>The goods that a building takes to put up, to raise or to repair.</summary>
static class BuildCosts
{
    public static bool HasItems(GSForce? force, BuildingInfo row) =>
        row.Needs().All(need => force?.itemMgr.IsHaveItem(need.Item, need.Num) == true);

    public static void TakeItems(GSForce force, BuildingInfo row)
    {
        foreach (var (item, num) in row.Needs())
        {
            force.itemMgr.RemoveItemTypeId(item, num);
        }
    }
}
