/*
 * Keys rewards by id and keeps their items in parallel lists, where one index stands for one item
 * in all four.
 */
namespace Cangming.Config;

/// <summary>What a reward holds: stones, and draws from reward groups.</summary>
public sealed class RewardInfo : MapTable<int, RewardInfo>
{
    [Between(1, 99999)] public int id;
    /// <summary>
    /// Empty, or two entries: [5, 10] allows 5 to 9.
    /// </summary>
    [DrawRange, Entries(2, OrNone = true)] public int[] money = [];
    [Between(0, 10000)] public int moneyPro;
    public int[] itemReward = [];
    [AsLongAs(nameof(itemReward))] public int[] itemPro = [];
    [AsLongAs(nameof(itemReward))] public int[] itemNumMin = [];
    [AsLongAs(nameof(itemReward))] public int[] itemNumMax = [];
    [Unread] public int type;

    protected override int Key => id;
}
