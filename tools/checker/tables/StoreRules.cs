/*
 * Tests StoreInfo, TdStoreInfo and the rewards behind the shop's goods. Check looks at the last
 * row of the shop and at the building level of each merit article, then follows the goods through
 * RewardInfo to their RewardGroups. CheckOdds works out for each group how often an item really
 * comes up.
 */
namespace Cangming.Checker.Tables;

/// <summary>The shop and the merit shop.</summary>
static class StoreRules
{
    /// <summary>
    /// The least share of rolls that an item must get, 0.5 in 100.
    /// </summary>
    private const double Rare = 0.005;

    public static void Check(Content content)
    {
        if (content.Rows<StoreInfo>().LastOrDefault() is { years: < int.MaxValue } last)
        {
            content.Report(last, nameof(last.years), $"must be {int.MaxValue} in the last row, or the shop is empty afterwards");
        }

        foreach (var goods in content.Rows<TdStoreInfo>())
        {
            // buildLv 0 and 1 both mean the first level; 3 means the id two above it.
            if (!content.Has<BuildingInfo>(BuildingKind.FirstLevel(BuildingKind.MeritHall) + Math.Max(goods.buildLv - 1, 0)))
            {
                content.Report(goods, nameof(goods.buildLv), "must be a level of the merit shop, building 21");
            }
        }

        int[] offered = [.. content.Rows<StoreInfo>().SelectMany(store =>
            (int[])[store.goods1, store.goods2, store.goods3, store.goods4, store.goods5, store.mustGoods])];
        // Goods may share rewards, and rewards may share groups. The second Distinct keeps a
        // shared group from being reported twice.
        foreach (var group in offered.Distinct().SelectMany(goods => content.Find<RewardInfo>(goods)?.itemReward ?? []).Distinct())
        {
            if (content.Find<RewardGroup>(group) is { } row)
            {
                CheckOdds(content, row);
            }
        }
    }

    /// <summary>The shop rolls for each item anew, against the sum of the chances up to it.</summary>
    private static void CheckOdds(Content content, RewardGroup group)
    {
        double left = 1;
        var sum = 0;
        foreach (var (item, chance) in group.itemID.Zip(group.itemPro))
        {
            sum += chance;
            // left is the chance that no earlier item was taken. Chances of 4000, 3000 and 3000
            // give 0.4, then 0.6 * 0.7 = 0.42, then 0.18 * 1 = 0.18. Once the sum reaches 10000
            // nothing is left, so later items get 0. With 9990 and 10 the second gets only 0.001
            // and is reported.
            var odds = left * Math.Min(sum / 10000.0, 1);
            left -= odds;
            if (odds < Rare)
            {
                content.Report(group, nameof(group.itemPro),
                    $"the shop hardly ever offers {content.NameOf<ItemTmpl>(item)}: the sums up to an item must rise more slowly");
                return;
            }
        }
    }
}
