namespace Cangming.Config;

/// <summary>Groups of items, of which a draw gives one.</summary>
/// <remarks>
/// The shop rolls for each item anew, against the sum of the chances up to it. Its groups are written for that:
/// for equal odds among n items the k-th sum is 10000 / (n + 1 − k).
/// </remarks>
public sealed class RewardGroup : MapTable<int, RewardGroup>
{
    [AtLeast(1)] public int id;
    [RowOf<ItemTmpl>] public int[] itemID = [];
    [AsLongAs(nameof(itemID)), NotAbove(nameof(itemNumMax))] public int[] itemNumMin = [];
    [AsLongAs(nameof(itemID))] public int[] itemNumMax = [];
    [AsLongAs(nameof(itemID)), Between(0, 10000)] public int[] itemPro = [];
    [AsLongAs(nameof(itemID)), NotAbove(nameof(purchaseNumMax))] public int[] purchaseNumMin = []; // what the shop buys
    [AsLongAs(nameof(itemID))] public int[] purchaseNumMax = [];

    protected override int Key => id;
}
