/*
 * Describes one reward as a keyed row in which itemNumMin, itemNumMax and itemPro run parallel to
 * itemReward: index i in each of them belongs to the group at itemReward[i], so entries must be
 * added or removed in step.
 */
namespace Cangming.Config;

/// <summary>What a reward holds: stones, and draws from reward groups.</summary>
public sealed class RewardInfo : MapTable<int, RewardInfo>
{
    [Between(1, 99999)] public int id;
    [Unread] public int type;
    [Entries(2, OrNone = true), DrawRange] public int[] money = [];
    [Between(0, 10000)] public int moneyPro;
    [RowOf<RewardGroup>] public int[] itemReward = [];
    [AsLongAs(nameof(itemReward)), NotAbove(nameof(itemNumMax))] public int[] itemNumMin = []; // draws
    [AsLongAs(nameof(itemReward))] public int[] itemNumMax = [];
    [AsLongAs(nameof(itemReward)), Between(0, 10000)] public int[] itemPro = [];

    protected override int Key => id;
}
