/*
 * Reports items that no source gives. Check joins the items behind all rewards with the shop goods
 * and the upgraded equipment, and looks for rows of ItemTmpl outside that set. Rewards collects
 * the ids of rewards, and Of turns such an id into items.
 */
namespace Cangming.Checker.Tables;

/// <summary>Where items come from: rewards, both shops and upgrades. What nothing gives, nobody ever sees.</summary>
static class ItemSources
{
    private const int GiveReward = 1;

    public static void Check(Content content)
    {
        // A reward id without a RewardInfo row stands for itself, so a column that names an item
        // directly makes that item count as given.
        var given = Rewards(content).Distinct().SelectMany(reward => Of(content, reward))
            .Concat(content.Rows<TdStoreInfo>().Select(goods => goods.itemId))
            .Concat(content.Rows<EquipPromoteTmpl>().Select(upgrade => upgrade.id))
            .ToHashSet();
        foreach (var item in content.Rows<ItemTmpl>().Where(item => !given.Contains(item.id)))
        {
            content.Report(item, nameof(item.id), "nobody can get it: no reward, shop or upgrade gives it");
        }
    }

    /// <summary>
    /// Columns are found by their rule attributes, so a new reward column counts as soon as it has
    /// one that IsReward knows. Events hold calls of four numbers instead: 1, 205, 0, 0 gives the
    /// reward 205. The pattern asks for two numbers at least, so that call[1] exists.
    /// </summary>
    private static IEnumerable<int> Rewards(Content content) => content.Tables
        .SelectMany(table => table.Columns.Where(IsReward).SelectMany(column => table.Rows.SelectMany(column.Numbers)))
        .Select(reward => (int)reward)
        .Concat(content.Rows<EventTmpl>().SelectMany(row => row.execFunc.Chunk(4))
            .Where(call => call is [GiveReward, _, ..])
            .Select(call => call[1]));

    private static bool IsReward(Column column) =>
        column.Rules.Any(rule => rule is RewardAttribute or RowOfAttribute<RewardInfo> or RowOfOrNoneAttribute<RewardInfo>);

    /// <summary>All that a reward can give.</summary>
    public static IEnumerable<int> Of(Content content, int reward) => content.Find<RewardInfo>(reward) is { } row
        ? row.itemReward.SelectMany(group => content.Find<RewardGroup>(group)?.itemID ?? [])
        : [reward];
}
