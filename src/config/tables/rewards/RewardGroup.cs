namespace Cangming.Config;

/// <summary>Groups of items, of which a draw gives one.</summary>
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
