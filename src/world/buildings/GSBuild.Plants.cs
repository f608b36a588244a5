/*
 * Keeps a crop's picture in step with its running cycle, and lets a warehouse item shorten that
 * cycle. Update calls UpdatePlant each period while the team produces; UseItem raises costTime,
 * from which TimeAnew works out a new endTime.
 */
namespace Cangming.World;

/// <summary>Crops: how they look, and watering.</summary>
partial class GSBuild
{
    private const int Ripe = 100;

    /// <summary>Up to how many percent of the way each picture is shown.</summary>
    private static readonly int[] growthStages = [20, 60, 90, Ripe];

    public void UpdatePlant(GSProduceTeam data)
    {
        if (!IsProducing(data) || MakingItemInfo.Find(data.produceId) is not { plantGrowth.Length: > 0 } recipe)
        {
            return;
        }

        var span = data.endTime - data.startTime;
        var percent = span > 0 ? (GSWorld.NowWorldTime - data.startTime) * Ripe / span : Ripe;
        // The first bound not yet passed picks the picture: 30 of 50 periods make 60 percent,
        // stage 1; 31 make 62, stage 2. Past 100 none is found and the picture stays.
        var stage = Array.FindIndex(growthStages, it => percent <= it);
        if (stage >= 0 && stage < recipe.plantGrowth.Length && data.plantId != recipe.plantGrowth[stage])
        {
            data.plantId = recipe.plantGrowth[stage];
            Host?.PushBuildDataUpdated(this);
        }
    }

    /// <summary>Uses an item of the warehouse that brings what grows here forward.</summary>
    public void UseItem(int itemId)
    {
        var team = TryGetProduceTeam();
        if (!team.costItem || Host?.itemMgr is not { } warehouse
            || warehouse.GetBagItem(itemId) is not { proto: { childType: GSConstants.ICT_PlantWater, itemValue: > 0 } } item
            || BuildingInfo.Find(typeId) is not { } row || !row.useItem.Contains(item.itemTmplId)
            || MakingItemInfo.Find(team.produceId) is not { } recipe)
        {
            return;
        }

        // Booked first, because timing anew moves startTime to now and would lose the work done
        // since.
        UpdateProduceUseTime(team);
        team.costTime += item.proto.itemValue;
        // What the item gives beyond makingTime is lost, as the reset puts costTime back to 0.
        if (team.costTime >= recipe.makingTime)
        {
            FinishCycle(team, row);
        }

        TimeAnew(team);
        warehouse.RemoveItem(item, 1, false);
    }
}
