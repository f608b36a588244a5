using vrel.game.shop;

namespace Cangming.World;

/// <summary>The whole force as the window first learns of it.</summary>
partial class GSForce
{
    /// <summary>A full record of the force, for the receiver to keep.</summary>
    public ForceData GetSnapData()
    {
        var data = DataObjectCache<ForceData>.Get();
        data.id = id;
        data.tmplId = (short)tmpl.id;
        data.familyGenealogy = familyGenealogy;
        data.actorLeaderId = actorLeaderId;
        data.leaderServedTime = leaderServedTime;
        data.leaderGeneration = leaderGeneration;
        data.nextLeaderId = nextLeaderId;
        data.level = level;
        data.homeCenterIslandId = homeCenterIslandId;
        data.mortalsCount = mortalsCount;
        data.actorsCount = actors.Count;
        data.islandsCount = islands.Count;
        data.money = money;
        PutStore(data);
        PutExploration(data);
        PutRecruitData(data);
        PutSkillLearns(data);
        PutAutoProduce(data);
        PutPositions(data);
        if (foreign.Count > 0)
        {
            data.GetForeignData(true).AddRange(foreign);
        }

        return data;
    }

    private void PutStore(ForceData data)
    {
        data.wareSize = itemMgr.maxSize;
        var items = data.GetItems(true);
        foreach (var item in itemMgr.mapBag.Values)
        {
            items.Add(item.GetSnapData().CopyForSend());
        }

        data.shopRefreshTimes = shopRefreshTimes;
        data.shopSpecialTimes = shopSpecialTimes;
        data.autoSellSpriteEquip = autoSellSpriteEquip;
        data.autoEquip = autoEquip;
        foreach (var (itemId, num) in sellUpItemMap)
        {
            var sale = data.AddNewToSellUpItems();
            sale.itemId = itemId;
            sale.num = num;
        }
    }

    private void PutExploration(ForceData data)
    {
        data.exploreId = exploreId;
        data.GetExploreActors(true).AddRange(exploreActorList);
        data.exploreEndTime = exploreEndTime;
        data.exploreCostTime = exploreCostTime;
        data.exploreSpeed = exploreSpeed;
        data.autoExplore = autoExplore;
    }

    private void PutAutoProduce(ForceData data)
    {
        data.autoProduceTime = autoProduceTime;
        data.GetAutoProduceBuildLimit(true).AddRange(autoProduceBuildLimit);
        data.GetAutoProduceLvLimit(true).AddRange(autoProduceLvLimit);
        data.GetAutoProduceRootLimit(true).AddRange(autoProduceRootLimit);
    }
}
