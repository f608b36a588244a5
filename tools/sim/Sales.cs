/*
 * Recognizes sales in the stream of records merged into a window's copy, where no record says that
 * something was sold. Read remembers what last left the warehouse, and books it as sold if the
 * next change of money is exactly its price. Watch has to be called again for each new window; the
 * totals carry on across windows, and Line reports them.
 */
namespace Cangming.Sim;

/// <summary>What the family's goods brought, and how much of it was for what it made itself.</summary>
sealed class Sales
{
    private const int Dearest = 8;

    private static readonly int[] crafts = [5, 6, 8, 9, 26];    // the kinds of workshops that only work up what others bring
    /// <summary>
    /// Must stay below crafts: static fields are set in the order of the text, and FindMade reads
    /// crafts.
    /// </summary>
    private static readonly HashSet<int> made = FindMade();

    private readonly Dictionary<int, long> goods = [];
    private Window window = null!;
    private ItemData? gone;     // what left the warehouse last
    private int units;
    private int money;
    private long ofMade;
    private long ofOthers;

    public void Watch(Window window)
    {
        this.window = window;
        // What left the old window's warehouse must not be matched with money seen in the new one.
        gone = null;
        window.Copy.Merging += Read;
    }

    public string Line() => $"sold: {ofMade + ofOthers} stones' worth, {100 * ofMade / Math.Max(ofMade + ofOthers, 1)} % of it pills, gear, talismans and wine; "
        + $"most for {string.Join(", ", goods.OrderByDescending(static it => it.Value).Take(Dearest).Select(static it => $"{ItemTmpl.Find(it.Key)!.name} {it.Value}"))}";

    // The world takes a sold item away, and pays for it next.
    private void Read(string route, DataObject? record)
    {
        switch (record)
        {
            case S2C_ItemDelete { forceId: > 0 } it:
                gone = Find(it.itemId);
                // A deleted stack counts with all it held, an item that does not stack as one.
                units = gone is not null && ItemTmpl.Find(gone.itemTmplId)?.superposition >= 2 ? gone.num : 1;
                break;
            // Compares with the number the copy still holds, so this has to run before the record
            // is merged. A stack going from 10 to 7 gives 3 units.
            case ItemData { forceId: > 0 } it when Find(it.id) is { } held && it.num < held.num:
                (gone, units) = (held, held.num - it.num);
                break;
            case ForceData force when force.CheckMaskFlag(ForceData._FLAG_MONEY):
                var income = force.money - money;
                money = force.money;
                // Three units at a salePrice of 20 must bring exactly 60; other income is not
                // booked. The cast keeps the product from overflowing an int.
                if (gone is not null && income > 0 && income == (long)units * ItemTmpl.Find(gone.itemTmplId)!.salePrice)
                {
                    goods[gone.itemTmplId] = goods.GetValueOrDefault(gone.itemTmplId) + income;
                    (ofMade, ofOthers) = made.Contains(gone.itemTmplId) ? (ofMade + income, ofOthers) : (ofMade, ofOthers + income);
                }

                gone = null;
                break;
        }
    }

    private ItemData? Find(int id) => window.Copy.Force.items.Find(it => it.id == id);

    /// <summary>
    /// The thousands of a recipe's id give its kind: 26013 / 1000 is 26, which is in crafts.
    /// </summary>
    private static HashSet<int> FindMade() =>
        [.. MakingItemInfo.configs.Values.Where(static it => crafts.Contains(it.id / 1000)).Select(static it => it.itemId)];
}
