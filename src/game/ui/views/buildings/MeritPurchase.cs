using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>One purchase for merits. They are paid at once; if the world refuses, they come back.</summary>
public sealed class MeritPurchase : DataCache.IMeritShopListener
{
    private readonly DataCache family = DataCache.Instance;
    private readonly TdStoreInfo goods;
    private readonly int boughtBefore;

    private MeritPurchase(TdStoreInfo goods) => (this.goods, boughtBefore) = (goods, CountOf(goods));

    /// <summary>The one that waits for its answer; until then no other begins. A world that was left answers no more.</summary>
    public static MeritPurchase? Current
    {
        get => field?.family == DataCache.Instance ? field : null;
        private set;
    }

    public static int CountOf(TdStoreInfo goods) => DataCache.Instance.meritShopMap.GetValueOrDefault(goods.id);

    public static void Begin(TdStoreInfo goods)
    {
        if (Current is null)
        {
            Current = new MeritPurchase(goods);
            MeritsManager.Instance.ChangeMerits(-goods.meritConsume);
            DataCache.Instance.AddMeritShopListener(Current);
            GameApp.Instance.Send(new C2S_BuyMeritItem { id = goods.id });
        }
    }

    void DataCache.IMeritShopListener.OnUpdated()
    {
        DataCache.Instance.RemoveMeritShopListener(this);
        Current = null;
        if (CountOf(goods) <= boughtBefore)
        {
            MeritsManager.Instance.ChangeMerits(goods.meritConsume);
        }
    }
}
