namespace Cangming.World;

/// <summary>Who works in the building.</summary>
partial class GSBuild
{
    // The lowest place that is free is looked for.
    private const int AnyPlace = -1;

    /// <summary>Gives a place to a member of the host who lives here and is idle, or empties it (0). −1 stands for any place.</summary>
    public void SetTeamActor(int actorId, int index, bool autoProduce)
    {
        if (Host is not { } host || !active || BuildingInfo.Find(typeId) is not { } row)
        {
            return;
        }

        var team = TryGetProduceTeam();
        var worker = host.FindActor(actorId);
        var place = index == AnyPlace ? FindPlace(team, row) : index;
        if (place is < 0 or >= GSProduceTeam.Places || (actorId != 0 && (!CanWorkHere(worker) || team.actorId.Contains(actorId))))
        {
            return;
        }

        UpdateProduceUseTime(team);
        var helped = BookHelped(row);
        if (FindWorker(team.actorId[place]) is { } former)
        {
            Release(former, row);
        }

        team.actorId[place] = actorId;
        if (worker != null)
        {
            SetActorEffect(row, worker);
            worker.SetReborn(worker.canReborn || IsRebirthBuild);
            host.CheckAllQuestEvent(GSQuest.QET_BuildActor, typeId, 0);
        }

        OnStaffChanged(team, helped);
        if (autoProduce && team.produceId == 0 && GetOnlyProduct(row) is > 0 and int product)
        {
            SetTeamProduce(product);
        }
    }

    /// <summary>The place that the actor would take; −1 when it may not work here.</summary>
    public int CanAddBuildActor(GSActor actor)
    {
        if (BuildingInfo.Find(typeId) is not { } row)
        {
            return -1;
        }

        var team = TryGetProduceTeam();
        var place = FindPlace(team, row);
        if (MakingItemInfo.Find(team.produceId) is not { } recipe)
        {
            return place;
        }

        var isFit = (place != 0 || actor.realm >= recipe.needState)
            && (recipe.lifeProfessionId <= 0 || actor.GetProduceProfessionId(recipe.lifeProfessionId) >= recipe.lifeProfessionId);
        return isFit ? place : -1;
    }

    /// <summary>The actor goes elsewhere: frees its place, and the post of guard. Those who await rebirth keep theirs.</summary>
    public void CancelActor(GSActor actor)
    {
        if (guardId == actor.id)
        {
            SetGuard(null);
        }

        if (IsRebirthBuild || BuildingInfo.Find(typeId) is not { } row)
        {
            return;
        }

        foreach (var (_, team) in produceMap)
        {
            var place = Array.IndexOf(team.actorId, actor.id);
            if (place >= 0)
            {
                UpdateProduceUseTime(team);
                var helped = BookHelped(row);
                team.actorId[place] = 0;
                UnSetActorEffect(row, actor, true);
                OnStaffChanged(team, helped);
                return;
            }
        }
    }

    public bool IsFullActor(GSProduceTeam? produce) =>
        produce != null && BuildingInfo.Find(typeId) is { } row && FindFreePlace(produce, row) < 0;

    public bool IsFullActor() => produceMap.Count > 0 && IsFullActor(produceMap.GetAt(0).Value);

    /// <summary>What work here does for the worker.</summary>
    public void SetActorEffect(BuildingInfo proto, GSActor actor)
    {
        actor.SetState(GetBuildType());
        if (proto.buffAdd > 0)
        {
            actor.TryAddBuff(actor, proto.buffAdd);
        }

        if (proto.skillsAdd > 0)
        {
            actor.ModSkillExpSpeed(proto.skillsAdd);
        }
    }

    public void UnSetActorEffect(BuildingInfo proto, GSActor actor, bool changeState)
    {
        if (changeState)
        {
            SetIdle(actor);
        }

        if (proto.buffAdd > 0)
        {
            actor.RemoveBuff(proto.buffAdd, false);
        }

        if (proto.skillsAdd > 0)
        {
            actor.ModSkillExpSpeed(-proto.skillsAdd);
        }
    }
}
