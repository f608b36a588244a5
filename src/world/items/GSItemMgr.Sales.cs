namespace Cangming.World;

/// <summary>What a warehouse sells at its worth.</summary>
partial class GSItemMgr
{
    private const int CrampedSize = 50;
    private const int MostSoldAtOnce = 100;

    /// <summary>Sells units of a bag item, 0 for all, and tells what they brought. A piece is sold whole.</summary>
    public int SellItem(int itemId, int num)
    {
        if (GetBagItem(itemId) is not { } item || num < 0)
        {
            return 0;
        }

        var units = num == 0 ? item.Units : Math.Min(num, item.Units);
        var price = Narrow.ToInt((long)item.proto.salePrice * units);
        RemoveItem(item, item.IsStackable ? units : 0, false);
        force?.AddMoney(price);
        return price;
    }

    /// <summary>Takes units of that template out of the bag. A piece with a spirit, and perhaps a name, goes last.</summary>
    public void RemovePlainest(int typeId, int num) =>
        RemoveUnits([.. FindAll(typeId).OrderBy(static item => item.spriteLv).ThenBy(static item => item.score)], num);

    /// <summary>Makes room by selling the poorest equipment when the warehouse is nearly full.</summary>
    public void AutoSellEquip()
    {
        if (GetBagFreeSize() >= CrampedSize)
        {
            return;
        }

        GSItem[] poorest = [.. mapBag.Values.Where(item => item.IsEquip).OrderBy(item => item.score).Take(MostSoldAtOnce)];
        foreach (var item in poorest)
        {
            SellItem(item.id, 0);
        }
    }
}
