using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a building costs, in words.</summary>
public static class BuildCost
{
    // A line finds no end where a colour does, and would begin with a comma.
    private const string MayBreak = "\u200B";

    /// <summary>To raise so many buildings to this level, or to repair one of it. What the family lacks is red.</summary>
    public static string OfLevel(BuildingInfo row, int count = 1) => List(Items(row, count, tellsStock: true).Prepend(Money(count * row.upgradeMoney)), "，");

    /// <summary>To put up a new one, each thing in a line of its own. What the family lacks is red.</summary>
    public static string LinesOfNew(BuildingInfo row) => List(Items(row, 1).Prepend(Money(row.costMoney)), "\n");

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
            var text = (i > 0 ? MayBreak : "") + Wrapping.Unbroken(it.Text) + (i < all.Count - 1 ? separator : "");
            return it.Has ? text : $"<color=#A5402A>{text}</color>";
        }));
    }

    private static (string Text, bool Has) Money(int money) => ($"{money}灵石", DataCache.Instance.playerForceData.money >= money);

    private static IEnumerable<(string Text, bool Has)> Items(BuildingInfo row, int count, bool tellsStock = false) =>
        from need in row.Needs()
        let item = ItemTmpl.Find(need.Item)
        where item is not null
        let stock = DataPool.Instance.GetForceItemNum(item.id)
        let has = stock >= count * need.Num
        select ($"{item.name}*{count * need.Num}{(tellsStock && !has ? $"({stock})" : "")}", has);
}
