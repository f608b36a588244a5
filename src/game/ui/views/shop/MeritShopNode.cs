using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Goods that merits can buy, a limited number of times.</summary>
public sealed class MeritShopNode : GoodsNode
{
    public void SetData(TdStoreInfo row) =>
        Show(row.itemId, _ => row.meritConsume, "功德", $"余{row.itemNum - DataCache.Instance.meritShopMap.GetValueOrDefault(row.id)}");

    protected override void OnItemSourceChanged() => SetData((TdStoreInfo)ItemSource!);
}
