namespace Cangming.Game.Client;

/// <summary>Who has how much of what.</summary>
partial class DataPool
{
    /// <summary>How many of an item the family has in its warehouse.</summary>
    public int GetForceItemNum(int typeId) => Count(DataCache.Instance.playerForceData.items, typeId);

    public bool IsHaveItem(int typeId, int num) => IsHaveItem(DataCache.Instance.playerForceData.items, typeId, num);

    public bool IsHaveItem(ActorData actor, int typeId, int num) => IsHaveItem(actor.items, typeId, num);

    /// <summary>The word for an item's rating.</summary>
    public static string GetItemScoreName(ItemData? item, ItemTmpl? proto)
    {
        if (item is null || proto is null)
        {
            return "";
        }

        foreach (var (limit, word) in proto.scoreSection.Zip(proto.scoreDescribe))
        {
            if (item.score < limit)
            {
                return StringConfig.GetValue($"Item_{word}") ?? "";
            }
        }

        return "";
    }

    // Nothing at all is not enough, even when none is asked for.
    private static bool IsHaveItem(List<ItemData> items, int typeId, int num) =>
        items.Exists(it => it.itemTmplId == typeId) && Count(items, typeId) >= num;

    private static int Count(List<ItemData> items, int typeId)
    {
        if (ItemTmpl.Find(typeId) is not { } proto)
        {
            return 0;
        }

        return items.Where(it => it.itemTmplId == typeId).Sum(it => proto.superposition >= 2 ? it.num : 1);
    }
}
