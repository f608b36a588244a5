/*
 * Ends a production cycle: rolls for success, gives the host the goods, reports the result and
 * rewards the leader. UpdateProduceReward, called each period for a team at work, goes through
 * FinishCycle, as watering does; a recipe without making time comes straight to GetProduceReward.
 * The order of steps matters, because GSRewardMgr holds the last reward in shared state and the
 * leader's reward may empty his place.
 */
namespace Cangming.World;

/// <summary>What the work brings in.</summary>
partial class GSBuild
{
    /// <summary>Ends the cycle when its time has come, and begins the next.</summary>
    public void UpdateProduceReward(GSProduceTeam data, BuildingInfo buildProto)
    {
        if (Host != null && IsProducing(data) && GSWorld.NowWorldTime >= data.endTime)
        {
            FinishCycle(data, buildProto);
            // Pays for the next cycle and times it. If FinishCycle has already taken up and paid
            // another recipe, costItem is set and nothing is paid twice.
            TimeAnew(data);
        }
    }

    /// <summary>Rolls for success, and gives the host the goods and the leader the experience.</summary>
    public void GetProduceReward(BuildingInfo buildProto, MakingItemInfo proto, GSProduceTeam data)
    {
        if (Host is not { } host)
        {
            return;
        }

        var leader = FindWorker(data.actorId[0]);
        var chance = proto.successfulPro + (leader?.GetProduceProbEffect(proto) ?? 0);
        var isSuccess = GSWorld.ran.Hits(chance);
        GSRewardMgr.GetReward(isSuccess ? proto.successfulReward : proto.failureReward, null, host, true);
        // Sent before the leader is rewarded: the message reads actorId[0], which isUnload may
        // clear, and the goods that GSRewardMgr still holds.
        SendResult(host, proto, data, leader != null, isSuccess);
        if (leader != null)
        {
            RewardLeader(leader, proto, isSuccess);
        }

        if (proto.costResource > 0)
        {
            UseResource(host, buildProto, proto.costResource);
        }
    }

    /// <summary>Takes up the recipe that raises the leader's craft, when he is ready for it and wants it.</summary>
    public void CheckAutoProfessionLvUp(MakingItemInfo proto, GSProduceTeam data)
    {
        // The ingredients are checked beforehand, since SetTeamProduce gives up the current recipe
        // even when the next one cannot be paid.
        if (FindWorker(data.actorId[0]) is { autoProfessionLvUp: true } leader
            && LifeProfessionInfo.Find(leader.GetProduceProfessionId(proto.addProfession)) is { lifeMakeId: > 0 } level
            && leader.GetProduceProfessionExp(proto.addProfession) >= level.lifeExe
            && MakingItemInfo.Find(level.lifeMakeId) is { } next && WorkRules.HasItems(next, this))
        {
            SetTeamProduce(next.id);
        }
    }

    private void FinishCycle(GSProduceTeam team, BuildingInfo row)
    {
        var recipe = MakingItemInfo.Find(team.produceId);
        if (recipe != null)
        {
            GetProduceReward(row, recipe, team);
        }

        // Comes after the reward, because emptying the leader's place times the team anew, which
        // takes no ingredients while costItem is set. It comes before the craft check, or it would
        // wipe the payment for the recipe taken up there.
        ResetCycle(team);
        if (recipe != null)
        {
            CheckAutoProfessionLvUp(recipe, team);
        }
    }

    private void SendResult(GSForce host, MakingItemInfo recipe, GSProduceTeam team, bool isLed, bool isSuccess)
    {
        if (host.channel is not { } channel)
        {
            return;
        }

        var result = new S2C_BuildTeamProduceResult
        {
            sucess = isSuccess,
            msgId = (isSuccess, isLed) switch
            {
                (true, true) => recipe.successfulDescribe,
                (true, false) => recipe.noOneSucDes,
                (false, true) => recipe.failureDescribe,
                (false, false) => recipe.noOneFaiDes,
            },
            actorId = team.actorId[0],
            produceId = recipe.id,
            money = GSRewardMgr.money,
            islandName = isLand.name,
        };
        foreach (var (itemTypeId, num) in GSRewardMgr.mapItem)
        {
            result.AddToItemTypeId(itemTypeId);
            result.AddToItemNum(num);
        }

        channel.Send("S2C_BuildTeamProduceResult", result);
    }

    private void RewardLeader(GSActor leader, MakingItemInfo recipe, bool isSuccess)
    {
        if (recipe is { eventType: > 0, eventTypeGroup: > 0 })
        {
            isLand.world.eventProc.ExecuteActorEvent(leader, recipe.eventType, recipe.eventTypeGroup);
        }

        var exp = isSuccess ? recipe.successfulExp : recipe.loseExp;
        // The cast drops the fraction: 10 with an effect of 0.25 gives 12.
        var gained = (int)((1.0 + leader.GetProduceExpEffectProb(recipe)) * exp);
        leader.AddProduceProfessionExp(recipe.addProfession, gained, recipe.id, isSuccess);
        if (recipe.isUnload > 0)
        {
            SetTeamActor(0, 0, false);
        }
    }

    private void UseResource(GSForce host, BuildingInfo row, int amount)
    {
        resource -= amount;
        // A building whose resource grows back stays. Any other is listed for removal once it is
        // used up, say with 3 left and 3 taken; looking in the list first keeps the message from
        // being repeated.
        if (resource < 1 && row.resourceAdd < 1 && !isLand.buildMgr.waitRemoveBuild.Contains(buildId))
        {
            isLand.buildMgr.waitRemoveBuild.Add(buildId);
            host.PushShowMessage($"{isLand.name}的{row.name}被开采完了", GSConstants.SMT_Actor);
        }

        host.PushBuildDataUpdated(this);
    }
}
