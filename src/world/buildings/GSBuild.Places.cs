namespace Cangming.World;

/// <summary>The places in the team and the post of guard, and what follows when somebody takes or leaves them.</summary>
partial class GSBuild
{
    internal bool IsRebirthBuild => GetBuildType() == GSConstants.EAST_BuildWorkReborn;

    private bool IsRetreat => GetBuildType() == GSConstants.EAST_BuildWorkLife;

    /// <summary>The member of the host with that id. One who is just dying still counts, so that the work done is booked.</summary>
    internal GSActor? FindWorker(int actorId) =>
        Host is { } host && isLand.world.FindActor(actorId) is { } actor && actor.force == host ? actor : null;

    /// <summary>Puts a member on guard, or nobody. Guards of a place of rebirth may work elsewhere, like those who wait there.</summary>
    internal void SetGuard(GSActor? guard)
    {
        if (guardId == (guard?.id ?? 0))
        {
            return;
        }

        if (!IsRebirthBuild && FindWorker(guardId) is { } former)
        {
            SetIdle(former);
        }

        guardId = guard?.id ?? 0;
        guard?.SetState(GetBuildType());
        Host?.PushBuildDataUpdated(this);
    }

    internal bool CanWorkHere(GSActor? actor) => actor != null && actor.island == isLand && actor.state <= GSConstants.EAST_IDLE;

    /// <summary>Books the work of the building that this one helps, before the help changes; null when there is none.</summary>
    internal GSBuild? BookHelped(BuildingInfo row)
    {
        var helped = row.affectBuildingId > 0 ? isLand.buildMgr.GetTypeBuild(row.affectBuildingId) : null;
        helped?.BookWork();
        return helped;
    }

    private static void SetIdle(GSActor actor)
    {
        if (actor.state is >= GSConstants.EAST_BuildWorkStart and <= GSConstants.EAST_BuildWorkEnd)
        {
            actor.SetState(GSConstants.EAST_IDLE);
        }
    }

    private void Release(GSActor worker, BuildingInfo row)
    {
        UnSetActorEffect(row, worker, !IsRebirthBuild);
        worker.SetReborn(worker.canReborn && !IsRebirthBuild);
    }

    private void OnStaffChanged(GSProduceTeam team, GSBuild? helped)
    {
        TimeAnew(team);
        helped?.TimeAnew();
        if (IsRetreat)
        {
            isLand.ChangeReikiCost();
        }
    }

    /// <summary>The first free place, or else the last one; −1 where nobody works.</summary>
    private int FindPlace(GSProduceTeam team, BuildingInfo row)
    {
        var free = FindFreePlace(team, row);
        return free >= 0 ? free : PlacesOf(row) - 1;
    }

    private int FindFreePlace(GSProduceTeam team, BuildingInfo row)
    {
        for (var i = 0; i < PlacesOf(row); i++)
        {
            if (FindWorker(team.actorId[i]) == null)
            {
                return i;
            }
        }

        return -1;
    }

    private static int PlacesOf(BuildingInfo row) => Math.Min(row.maxPeople, GSProduceTeam.Places);
}
