namespace Cangming.Game.UI.Views;

/// <summary>What a building costs, in words.</summary>
public static class BuildCost
{
    /// <summary>To raise a building to this level, or to repair one of it.</summary>
    public static string OfLevel(BuildingInfo row) => Describe(row.upgradeMoney, row);

    public static string OfNew(BuildingInfo row) => Describe(row.costMoney, row);

    private static string Describe(int money, BuildingInfo row)
    {
        var items =
            from need in new[] { (row.needItem1, row.needItemNum1), (row.needItem2, row.needItemNum2), (row.needItem3, row.needItemNum3) }
            let item = ItemTmpl.Find(need.Item1)
            where item is not null
            select $"，{item.name}*{need.Item2}";
        return $"{money}灵石{string.Concat(items)}";
    }
}
