using vrel.game.shop;

namespace Cangming.World;

/// <summary>What is bought with merits. The window pays them, and takes them back when the count has not risen.</summary>
partial class GSForce
{
    public readonly OrderedDictionary<int, short> meritShopMap = [];    // units bought, by row of TdStoreInfo

    public void BuyMeritItem(int id)
    {
        var bought = meritShopMap.GetValueOrDefault(id);
        if (TdStoreInfo.Find(id) is { } row && bought < row.itemNum && itemMgr.AddNewItem(row.itemId, 1) > 0)
        {
            meritShopMap[id] = ++bought;
            world.SaveRecordSoon();
        }

        PushMeritShopData(id, bought);
    }

    public void PushInitMeritShopData()
    {
        foreach (var (id, bought) in meritShopMap)
        {
            PushMeritShopData(id, bought);
        }
    }

    private void PushMeritShopData(int id, short bought) =>
        Send(nameof(S2C_UpdateMeritShopData), new S2C_UpdateMeritShopData { id = id, num = bought });
}
