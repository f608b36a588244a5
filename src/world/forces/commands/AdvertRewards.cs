/*
 * Pays out an advert that the window reports as watched. Grant finds the advert's row by id, gives
 * nothing for an unknown id, and then works through rewards that are independent of each other, so
 * one advert can bring several. A blessing for a single member comes last and goes through Bless,
 * which limits it by the actor's realm.
 */
namespace Cangming.World;

/// <summary>What watching an advert brings. Merits are counted by the window.</summary>
static class AdvertRewards
{
    public static void Grant(GSForce force, C2S_AdvertReward request)
    {
        if (AdvertisingTmpl.Find(request.id) is not { } advert)
        {
            return;
        }

        if (advert.addAccelerationTime != 0)
        {
            force.world.AddSuperAccelerationLastTime(advert.addAccelerationTime);
        }

        if (advert.refreshShop != 0)
        {
            force.ChangeShopRefreshTimes(Narrow.ToShort(advert.refreshShop));
        }

        // GetRewardString takes no argument, so its text rests on what GSRewardMgr holds: keep it
        // directly after GetReward. With meritNum 20 the tip ends in " 20功德"; below 1 it names no
        // merits.
        if (advert.rewardId != 0)
        {
            GSRewardMgr.GetReward(advert.rewardId, null, force, true);
            var merits = advert.meritNum < 1 ? "" : $" {advert.meritNum}功德";
            force.PushShowTip($"获得{GSRewardMgr.GetRewardString()}{merits}");
        }

        if (advert.trigEventType != 0)
        {
            force.world.eventProc.TriggerForceEvent(force, advert.trigEventType);
        }

        if (advert.isAddBuff >= 1 && force.FindActor(request.actorId) is { } actor)
        {
            Bless(actor);
        }
    }

    private static void Bless(GSActor actor)
    {
        // The count is raised only after TryAddBuff succeeds, so a refused buff costs no attempt.
        // With advertisingNum 3, an actor at 2 is still blessed and one at 3 is not.
        if (RoleState.GetRealm(actor.realm) is { } row && actor.adVideoBuffNum < row.advertisingNum
            && actor.TryAddBuff(actor, row.advertisingBuff))
        {
            actor.ChangeAdVideoBuffNum(1);
            actor.SendSyncActorData(); // also in a pause, or the next advert would be watched for nothing
        }
    }
}
