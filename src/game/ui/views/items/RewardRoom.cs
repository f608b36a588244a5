using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Whether the store takes all that a reward may bring. What finds no room there is lost.</summary>
public static class RewardRoom
{
    private static ForceData Family => DataCache.Instance.playerForceData;

    public static bool IsEnoughFor(int rewardId)
    {
        var needed = RewardInfo.Find(rewardId) is { } reward
            ? reward.itemReward.Index().Where(it => reward.itemPro[it.Index] > 0)
                .Sum(it => CellsForDraws(RewardGroup.Find(it.Item)!, RewardText.Most(reward.itemNumMin[it.Index], reward.itemNumMax[it.Index])))
            : CellsFor(rewardId, 1);
        return needed == 0 || Family.GetItemsCount() + needed <= Family.wareSize;
    }

    private static int CellsForDraws(RewardGroup group, int draws) =>
        group.itemID.Index().Max(it => CellsFor(it.Item, draws * RewardText.Most(group.itemNumMin[it.Index], group.itemNumMax[it.Index])));

    private static int CellsFor(int itemId, int num)
    {
        if (ItemTmpl.Find(itemId) is not { } proto)
        {
            return 0;
        }

        // Only stacks have room, and are filled first.
        var size = Math.Max(proto.superposition, 1);
        var room = Family.items.Where(it => size > 1 && it.itemTmplId == itemId).Sum(it => Math.Max(size - it.num, 0));
        return (int)Math.Ceiling(Math.Max(num - room, 0) / (double)size);
    }
}
