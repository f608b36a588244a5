/*
 * Compares what a quest gives for certain with what the next one needs, and reports each shortfall
 * on the rewardId of the first. Gains works out the one side and Needs the other. Quests of type
 * 14 and 10 ask for a sort of item and not for a particular one, so Check tests them itself.
 */
namespace Cangming.Checker.Tables;

/// <summary>Each quest's reward holds what the next one needs, so that no player gets stuck.</summary>
static class QuestNeeds
{
    public static void Check(Content content, QuestTmpl quest, QuestTmpl next)
    {
        // Both tables are needed to work out a reward; without them it would seem to give too
        // little.
        if (!content.TableOf<RewardInfo>().IsRead || !content.TableOf<RewardGroup>().IsRead)
        {
            return;
        }

        var gains = new Gains(content, quest.rewardId);
        var (money, items) = Needs(content, next);
        if (gains.Money < money)
        {
            Report($"{money} stones, but gives {gains.Money} for certain");
        }

        // An item that the reward doesn't give counts as 0, so it is reported like one that falls
        // short.
        foreach (var (item, count) in items.Where(need => gains.Items.GetValueOrDefault(need.Item) < need.Count))
        {
            Report($"{count} × {content.NameOf<ItemTmpl>(item)}, but gives {gains.Items.GetValueOrDefault(item)} for certain");
        }

        // Items holds only what is certain by itself, so a draw among several pieces of equipment
        // doesn't count as something to wear.
        if (next.type == 14 && !gains.Items.Keys.Any(item => content.Find<ItemTmpl>(item)?.type == GSConstants.IT_Equip))
        {
            Report("something to wear");
        }

        if (next.type == 10 && !gains.Items.Keys.Any(item => content.Find<ItemTmpl>(item)?.type == GSConstants.IT_Gongfu))
        {
            Report("a book");
        }

        void Report(string what) =>
            content.Report(quest, nameof(quest.rewardId), $"must hold what the next quest, {next.id} {next.name}, needs: {what}");
    }

    private static (long Money, IEnumerable<(int Item, int Count)> Items) Needs(Content content, QuestTmpl quest)
    {
        // The type decides what parameter means: a building for 12, a recipe for 3, and for 13 an
        // item, with number as its count. If the building or recipe has no row, its case doesn't
        // fit, and the default asks for nothing.
        switch (quest.type)
        {
            case 12 when content.Find<BuildingInfo>(quest.parameter) is { } building:
                return (building.costMoney, building.Needs());
            case 3 when content.Find<MakingItemInfo>(quest.parameter) is { } recipe:
                return (recipe.lingShiCost, recipe.needItem.Zip(recipe.needItemNum));
            case 13:
                return (0, [(quest.parameter, quest.number)]);
            default:
                return (0, []);
        }
    }
}
