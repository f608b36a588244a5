using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a building costs, in words.</summary>
public static class BuildCost
{
    /// <summary>To raise a building to this level, or to repair one of it. What the family lacks is red.</summary>
    public static string OfLevel(BuildingInfo row)
    {
        var money = Mark($"{row.upgradeMoney}灵石", DataCache.Instance.playerForceData.money >= row.upgradeMoney);
        return string.Join("，", Items(row).Select(it => Mark(it.Text, it.Has)).Prepend(money));
    }

    /// <summary>To put up a new one.</summary>
    public static string OfNew(BuildingInfo row) => string.Join("，", Items(row).Select(it => it.Text).Prepend($"{row.costMoney}灵石"));

    private static IEnumerable<(string Text, bool Has)> Items(BuildingInfo row) =>
        from need in new[] { (row.needItem1, row.needItemNum1), (row.needItem2, row.needItemNum2), (row.needItem3, row.needItemNum3) }
        let item = ItemTmpl.Find(need.Item1)
        where item is not null
        select ($"{item.name}*{need.Item2}", DataPool.Instance.GetForceItemNum(item.id) >= need.Item2);

    private static string Mark(string text, bool has) => has ? text : $"<color=#A5402A>{text}</color>";
}
