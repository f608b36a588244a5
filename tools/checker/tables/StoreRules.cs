namespace Cangming.Checker.Tables;

/// <summary>The shop and the merit shop.</summary>
static class StoreRules
{
    private const int meritShop = 21;

    public static void Check(Content content)
    {
        if (content.Rows<StoreInfo>().LastOrDefault() is { years: < int.MaxValue } last)
            content.Report(last, nameof(last.years), $"must be {int.MaxValue} in the last row, or the shop is empty afterwards");

        foreach (var goods in content.Rows<TdStoreInfo>())
        {
            if (!content.Has<BuildingInfo>(meritShop * 1000 + Math.Max(goods.buildLv, 1)))
                content.Report(goods, nameof(goods.buildLv), "must be a level of the merit shop, building 21");
        }
    }
}
