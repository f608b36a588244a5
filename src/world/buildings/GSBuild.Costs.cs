namespace Cangming.World;

/// <summary>What a recipe asks for.</summary>
partial class GSBuild : IWorkshop
{
    /// <summary>Whether the team can work at the recipe now. The first yes of a cycle takes its ingredients.</summary>
    public bool CanProduce(BuildingInfo buildProto, MakingItemInfo proto, GSProduceTeam data) =>
        IsAble(buildProto, proto, data) && CheckProduceCost(data, proto);

    /// <summary>Pays the cycle unless it is paid; false when the host cannot.</summary>
    public bool CheckProduceCost(GSProduceTeam data, MakingItemInfo proto) =>
        data.costItem || (data.costItem = TryPay(proto));

    /// <summary>Whether the first and the last recipe of the building have this one between them.</summary>
    internal static bool IsInRange(BuildingInfo row, int produceId) =>
        row.buildingId is [int first, ..] && produceId >= first && produceId <= (row.buildingId is [_, int last, ..] ? last : first);

    /// <summary>The recipe of a building that makes one thing only; 0 for any other building.</summary>
    internal static int GetOnlyProduct(BuildingInfo row) =>
        row.buildingId is [int first, ..] && (row.buildingId is [_] || row.buildingId[1] == first) ? first : 0;

    private bool IsAble(BuildingInfo row, MakingItemInfo recipe, GSProduceTeam data) => Host != null
        && WorkRules.FindLack(row, recipe, this, FindWorker(data.actorId[0]), isPaid: true) == WorkLack.None;

    private bool TryPay(MakingItemInfo recipe)
    {
        if (Host is not { } host || !WorkRules.HasItems(recipe, this) || host.money < recipe.lingShiCost)
        {
            return false;
        }

        for (var i = 0; i < Math.Min(recipe.needItem.Length, recipe.needItemNum.Length); i++)
        {
            if (recipe.needItem[i] > 0 && recipe.needItemNum[i] > 0)
            {
                host.itemMgr.RemoveItemTypeId(recipe.needItem[i], recipe.needItemNum[i]);
            }
        }

        if (recipe.lingShiCost > 0)
        {
            host.DecreaseMoney(recipe.lingShiCost);
        }

        return true;
    }

    int IWorkshop.Money => Host?.money ?? 0;

    int IWorkshop.Reiki => isLand.reiki;

    int IWorkshop.Resource => resource;

    int IWorkshop.CountItem(int itemId) => Host?.itemMgr.GetItemNum(itemId) ?? 0;
}
