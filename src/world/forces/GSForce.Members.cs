namespace Cangming.World;

/// <summary>Who belongs to the force.</summary>
partial class GSForce
{
    private const int LoyaltyOfLeader = 10000;
    private const int LoyaltyOfMember = 6500;

    public void AddActor(GSActor actor)
    {
        if (actors.Contains(actor))
        {
            throw new InvalidOperationException("AddActor duplicate!");
        }

        actors.Add(actor);

        // Others begin anew with whoever comes to their islands; the end of the family is the end of the run.
        isDead &= isPlayerForce;
        if (world.isLoading)
        {
            return;
        }

        AddLogActorAdd(actor);
        if (actor.islandId > 0)
        {
            TryLearnSkill(actor);
        }

        actor.loyalty = actor == ActorLeader ? LoyaltyOfLeader : LoyaltyOfMember;
        actor.autoEquip = autoEquip;
        AutoSetPosition(actor);
        if (channel != null)
        {
            SendActorData(actor);
        }

        PushForceUpdateActorsCount();
        CheckAllQuestEvent(GSQuest.QET_ForceActor, actors.Count, 0);
    }

    public void RemoveActor(GSActor actor)
    {
        if (!actors.Remove(actor))
        {
            RemoveRecruitActor(actor);
            return;
        }

        AddLogActorRemove(actor);
        PushForceUpdateActorsCount();
        if (actors.Count == 0)
        {
            world.eventProc.OnForceFinish(this);
        }

        // The last one too: a force whose people were driven out ends.
        if (actor == ActorLeader)
        {
            ActorLeader = null;
            PushForceUpdateLeader();
        }

        ExploreActorDead(actor.id);
    }

    /// <summary>Frees the actor from its work in a building, on whichever island.</summary>
    public void BuidlActorDead(GSActor actor)
    {
        if (actor.state is >= GSConstants.EAST_BuildWorkStart and <= GSConstants.EAST_BuildWorkEnd)
        {
            islands.ForEach(island => island.buildMgr.CancelActor(actor));
        }
    }

    public List<GSActor> GetActors() => actors;

    /// <summary>The member with that id.</summary>
    public GSActor? FindActor(int actorId) => Find(actors, actorId);

    private static GSActor? Find(List<GSActor> list, int actorId)
    {
        foreach (var actor in list)
        {
            if (actor.id == actorId)
            {
                return actor;
            }
        }

        return null;
    }
}
