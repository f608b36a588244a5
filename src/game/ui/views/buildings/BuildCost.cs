using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a building costs, in words.</summary>
public static class BuildCost
{
    /// <summary>To raise so many buildings to this level, or to repair one of it. What the family lacks is red.</summary>
    public static string OfLevel(BuildingInfo row, int count = 1)
    {
        var money = Mark($"{count * row.upgradeMoney}灵石", DataCache.Instance.playerForceData.money >= count * row.upgradeMoney);
        return string.Join("，", Items(row, count).Select(it => Mark(it.Text, it.Has)).Prepend(money));
    }

    /// <summary>To put up a new one.</summary>
    public static string OfNew(BuildingInfo row) => string.Join("，", Items(row, 1).Select(it => it.Text).Prepend($"{row.costMoney}灵石"));

    public static (int Item, int Num)[] NeedsOf(BuildingInfo row) =>
        [(row.needItem1, row.needItemNum1), (row.needItem2, row.needItemNum2), (row.needItem3, row.needItemNum3)];

    private static IEnumerable<(string Text, bool Has)> Items(BuildingInfo row, int count) =>
        from need in NeedsOf(row)
        let item = ItemTmpl.Find(need.Item)
        where item is not null
        select ($"{item.name}*{count * need.Num}", DataPool.Instance.GetForceItemNum(item.id) >= count * need.Num);

    private static string Mark(string text, bool has) => has ? Wrapping.Unbroken(text) : $"<color=#A5402A>{Wrapping.Unbroken(text)}</color>";
}
