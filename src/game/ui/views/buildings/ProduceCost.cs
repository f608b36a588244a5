using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a batch costs, with what the family has of it; what does not suffice is red.</summary>
public static class ProduceCost
{
    public static string Describe(MakingItemInfo recipe)
    {
        var parts = new List<(string, bool)>();
        if (recipe.meritPointCost >= 1)
        {
            parts.Add(Part("功德", recipe.meritPointCost, MeritsManager.Instance.merits));
        }

        if (recipe.lingShiCost >= 1)
        {
            parts.Add(Part("灵石", recipe.lingShiCost, DataCache.Instance.playerForceData.money));
        }

        return BuildCost.List(parts.Concat(Materials(recipe)), "、");
    }

    private static IEnumerable<(string, bool)> Materials(MakingItemInfo recipe) =>
        from need in recipe.needItem.Zip(recipe.needItemNum)
        let item = ItemTmpl.Find(need.First)
        where item is not null
        select Part(item.name, need.Second, DataPool.Instance.GetForceItemNum(item.id));

    private static (string, bool) Part(string name, int need, int has) => ($"{name}*{need}({has})", has >= need);
}
