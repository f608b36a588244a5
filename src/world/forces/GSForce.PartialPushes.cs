/*
 * Sends partial updates of the force to the window. Each public method hands a setter to Push,
 * which takes a record, stamps the force's id on it, lets the setter fill its fields and sends it
 * as GS.UpdateForceData. The fields are read at the moment of the call, so a caller must change
 * the state first and push afterwards.
 */
namespace Cangming.World;

/// <summary>Changes of the force itself: each record carries the fields that changed, and no others.</summary>
partial class GSForce
{
    public void PushForceUpdateActorsCount() => Push(static (it, data) => data.actorsCount = it.actors.Count);

    public void PushForceUpdateIslandsCount() => Push(static (it, data) => data.islandsCount = it.islands.Count);

    /// <summary>
    /// Carries the named successor too, because SetActorLeader clears it together with the change
    /// of leader.
    /// </summary>
    public void PushForceUpdateLeader() => Push(static (it, data) =>
    {
        data.actorLeaderId = it.actorLeaderId;
        data.leaderServedTime = it.leaderServedTime;
        data.leaderGeneration = it.leaderGeneration;
        data.islandsCount = it.islands.Count;
        data.nextLeaderId = it.nextLeaderId;
    });

    public void PushForceUpdateNextLeader() => Push(static (it, data) => data.nextLeaderId = it.nextLeaderId);

    public void PushForceUpdateHomeCenter() => Push(static (it, data) => data.homeCenterIslandId = it.homeCenterIslandId);

    public void PushForceUpdateMoney() => Push(static (it, data) => data.money = it.money);

    public void PushForceUpdateMortalsCount() => Push(static (it, data) => data.mortalsCount = it.mortalsCount);

    public void PushForceUpdateWareSize() => Push(static (it, data) => data.wareSize = it.itemMgr.maxSize);

    public void PushForceRecruitData() => Push(static (it, data) => it.PutRecruitData(data));

    /// <summary>Sends the fields that the setter sets, and no others.</summary>
    public void PushForceUpdateData(Action<ForceData> setter) => Push((_, data) => setter(data));

    /// <summary>
    /// Without a channel the setter does not run at all, so it must do nothing but fill the record.
    /// The setters above are static and get the force as an argument, which spares a closure for
    /// each call.
    /// </summary>
    private void Push(Action<GSForce, ForceData> setter)
    {
        if (channel != null)
        {
            var data = DataObjectCache<ForceData>.Get();
            data.id = id;
            setter(this, data);
            Send("GS.UpdateForceData", data);
        }
    }

    /// <summary>
    /// Sends the whole set of recruiting rules at once, whichever of them changed. AddRange
    /// appends, so the three lists have to be empty when they are fetched.
    /// </summary>
    private void PutRecruitData(ForceData data)
    {
        data.autoRecruit = autoRecruit;
        data.autoRecruitFlair = autoRecruitFlair;
        data.autoRecruitWuxin = autoRecruitWuxin;
        data.GetAutoRecruitRoot(true).AddRange(autoRecruitRoot);
        data.GetAutoRecruitTalent(true).AddRange(autoRecruitTalent);
        data.GetAutoRecruitAttentionRoot(true).AddRange(autoRecruitAttentionRoot);
    }
}
