namespace Cangming.Game.UI.Views;

/// <summary>What a reward may bring, told beforehand.</summary>
public static class RewardText
{
    private const int Certain = 10000;

    /// <summary>Empty for none.</summary>
    public static string Describe(int id) => string.Join("、", PartsOf(id).Select(Wrapping.Unbroken));

    /// <summary>Stones, and each kind of goods. A reward's number may also be that of one item.</summary>
    public static List<string> PartsOf(int id)
    {
        if (RewardInfo.Find(id) is not { } reward)
        {
            return ItemTmpl.Find(id) is { } item ? [$"{item.name}×1"] : [];
        }

        var parts = new List<string>();
        if (reward is { moneyPro: > 0, money: [var least, var bound] })
        {
            parts.Add($"灵石×{Range(least, Most(least, bound))}{Chance(reward.moneyPro)}");
        }

        foreach (var (i, groupId) in reward.itemReward.Index())
        {
            if (reward.itemPro[i] > 0 && RewardGroup.Find(groupId) is { } group)
            {
                parts.Add(Describe(group, reward.itemNumMin[i], Most(reward.itemNumMin[i], reward.itemNumMax[i])) + Chance(reward.itemPro[i]));
            }
        }

        return parts;
    }

    private static string Describe(RewardGroup group, int leastDraws, int mostDraws)
    {
        var names = group.itemID.Select(it => ItemTmpl.Find(it)?.name).Distinct().ToList();
        var (least, most) = (group.itemNumMin.Min(), group.itemNumMin.Zip(group.itemNumMax, Most).Max());
        var what = names.Count > 2 ? $"{names[0]}等" : string.Join("或", names);
        return $"{what}×{Range(least * leastDraws, most * mostDraws)}";
    }

    /// <summary>The most that a draw gives: its upper bound is never drawn.</summary>
    internal static int Most(int least, int bound) => Math.Max(least, bound - 1);

    private static string Range(int least, int most) => least == most ? $"{least}" : $"{least}～{most}";

    private static string Chance(int chance) => chance >= Certain ? "" : $"（{chance / 100.0:0.##}%可得）";
}
