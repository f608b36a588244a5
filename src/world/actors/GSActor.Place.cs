namespace Cangming.World;

/// <summary>Where an actor lives and whom it belongs to.</summary>
partial class GSActor
{
    public void SetIsland(int newIslandId) => SetIsland(world.GetIsland(newIslandId));

    public void SetIsland(GSIsland? newIsland)
    {
        if (newIsland == island)
        {
            return;
        }

        var oldIsland = island;
        island = newIsland;
        oldIsland?.RemoveActor(this);
        if (newIsland != null)
        {
            StandOnIsland();
            newIsland.AddActor(this);
        }

        if (syncData != null)
        {
            syncData.islandId = islandId;
            SendSyncActorData();
        }
    }

    public void SetForce(int newForceId) => SetForce(world.GetForce(newForceId));

    public void SetForce(GSForce? newForce)
    {
        if (newForce == force)
        {
            return;
        }

        var oldForce = force;
        var wasAway = IsAway;
        if (oldForce != null)
        {
            LeaveParty();
        }

        force = newForce;
        oldForce?.RemoveActor(this);
        newForce?.AddActor(this);
        if (wasAway)
        {
            island?.buildMgr.ActorAddBuildBuff(this);
        }

        if (syncData != null && oldForce?.channel is { } channel)
        {
            // By this the window learns that the actor has left the family.
            syncData.id = id;
            syncData.forceId = forceId;
            channel.Send(UpdateRoute, syncData);
            syncData = null;
        }

        FollowForPlayer();
    }

    /// <summary>The actor waits for the force to take it in.</summary>
    public void SetForceRecruit(int recruitForceId)
    {
        var newForce = world.GetForce(recruitForceId);
        if (newForce == force)
        {
            return;
        }

        force = newForce;
        newForce?.AddRecruitActor(this);
        FollowForPlayer();
    }

    /// <summary>Goes away for good; the leader stays.</summary>
    public bool LeaveForce()
    {
        if (IsGone || force == null || force.ActorLeader == this)
        {
            return false;
        }

        StartMoveBehaviour(0, 0, "离开");
        SetIsland(null);
        SetForce(null);
        loyalty = 0;
        return true;
    }

    /// <summary>Goes over to a force nearby, or just away; the leader stays.</summary>
    public bool DefectForce()
    {
        if (IsGone || force == null || force.ActorLeader == this)
        {
            return false;
        }

        var refuge = island?.GetNearOtherForceIsland();
        StartMoveBehaviour(refuge?.col ?? 0, refuge?.row ?? 0, "叛逃");
        SetIsland(refuge);
        SetForce(refuge?.force);
        return true;
    }

    public void ChangePosition(byte p)
    {
        if (p == position)
        {
            return;
        }

        position = p;
        if (syncData != null)
        {
            syncData.position = p;
            SendSyncActorData();
        }
    }

    /// <summary>On a raid or exploring the sea, while what the buildings at home do is for others.</summary>
    internal bool IsAway => state == GSConstants.EAST_ExpeditionFight || force?.IsExploredBy(this) == true;

    // Who travels, or is in a relic, has a place of its own on the sea.
    private void StandOnIsland()
    {
        if (island != null && mBehaviour == null
            && (state != GSConstants.EAST_Explore || !world.entities.Exists(it => it.relicExploreActors.Contains(this))))
        {
            x = island.col;
            z = island.row;
        }
    }

    // A party brings home and frees only those of its own force.
    private void LeaveParty()
    {
        world.LeaveExpedition(this);
        foreach (var entity in world.entities)
        {
            entity.RemoveRelicExploreActor(this);
        }

        if (mBehaviour is MoveToDestination { IsToRelic: true })
        {
            StartBehaviour(null);
        }

        if (state is GSConstants.EAST_Explore or GSConstants.EAST_ExpeditionFight)
        {
            SetState(GSConstants.EAST_IDLE);
            StandOnIsland();
        }
    }

    // The window is told of the changes of the family's people and candidates only.
    private void FollowForPlayer() =>
        syncData = force is { isPlayerForce: true } ? syncData ?? new ActorData() : null;
}
