using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a building costs, in words.</summary>
public static class BuildCost
{
    /// <summary>To raise so many buildings to this level, or to repair one of it. What the family lacks is red.</summary>
    public static string OfLevel(BuildingInfo row, int count = 1)
    {
        var money = ($"{count * row.upgradeMoney}灵石", DataCache.Instance.playerForceData.money >= count * row.upgradeMoney);
        return List(Items(row, count).Prepend(money), "，");
    }

    /// <summary>To put up a new one.</summary>
    public static string OfNew(BuildingInfo row) => OfNew(row, row.costMoney);

    public static string OfNew(BuildingInfo row, long money) => string.Join("，", Items(row, 1).Select(it => it.Text).Prepend($"{money}灵石"));

    public static bool HasMaterials(BuildingInfo row) => Items(row, 1).All(it => it.Has);

    /// <summary>What is lacking is red, with the mark behind it: a line may begin with a new colour.</summary>
    public static string List(IEnumerable<(string Text, bool Has)> parts, string separator)
    {
        var all = parts.ToList();
        return string.Concat(all.Select((it, i) =>
        {
            var text = Wrapping.Unbroken(it.Text) + (i < all.Count - 1 ? separator : "");
            return it.Has ? text : $"<color=#A5402A>{text}</color>";
        }));
    }

    private static IEnumerable<(string Text, bool Has)> Items(BuildingInfo row, int count) =>
        from need in row.Needs()
        let item = ItemTmpl.Find(need.Item)
        where item is not null
        select ($"{item.name}*{count * need.Num}", DataPool.Instance.GetForceItemNum(item.id) >= count * need.Num);
}
