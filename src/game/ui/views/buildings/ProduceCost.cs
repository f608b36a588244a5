using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>What a batch costs, with what the family has of it; what does not suffice is red.</summary>
public static class ProduceCost
{
    public static string Describe(MakingItemInfo recipe)
    {
        var parts = new List<string>();
        if (recipe.meritPointCost >= 1)
        {
            parts.Add(Part("功德", recipe.meritPointCost, MeritsManager.Instance.merits));
        }

        if (recipe.lingShiCost >= 1)
        {
            parts.Add(Part("灵石", recipe.lingShiCost, DataCache.Instance.playerForceData.money));
        }

        return string.Join("、", parts.Concat(Materials(recipe)));
    }

    private static IEnumerable<string> Materials(MakingItemInfo recipe) =>
        from need in recipe.needItem.Zip(recipe.needItemNum)
        let item = ItemTmpl.Find(need.First)
        where item is not null
        select Part(item.name, need.Second, DataPool.Instance.GetForceItemNum(item.id));

    private static string Part(string name, int need, int has) =>
        has < need ? $"<color=#A5402A>{name}*{need}({has})</color>" : $"{name}*{need}({has})";
}
