namespace Cangming.World;

/// <summary>What is bought with merits; the window pays them.</summary>
partial class GSForce
{
    public readonly OrderedDictionary<int, short> meritShopMap = [];    // units bought, by row of TdStoreInfo

    public void BuyMeritItem(int id) => throw new NotImplementedException();
    public void PushInitMeritShopData() => throw new NotImplementedException();
}
