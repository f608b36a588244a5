namespace Cangming.World;

/// <summary>Who leads the force, and who follows.</summary>
partial class GSForce
{
    public GSActor? GetLeaderActor() => world.FindActor(actorLeaderId);

    public void SetActorLeader(GSActor? actor)
    {
        if (actor == ActorLeader)
        {
            return;
        }

        ActorLeader = actor;
        nextLeaderId = 0;
        if (actor != null)
        {
            leaderServedTime = world.nowWorldTime;
            leaderGeneration++;
            AddLogActorBeLeader(actor);
            actor.ChangeLoyalty(LoyaltyOfLeader);
            CheckAllQuestEvent(GSQuest.QET_LeaderRealm, actor.realm, 0);
        }

        PushForceUpdateLeader();
        world.eventProc.OnForceActorLeaderChanged(this);
    }

    /// <summary>The succession: whom the player named, else the heir; without one the force ends.</summary>
    public void SetActorLeader()
    {
        var named = world.FindActor(nextLeaderId);
        var next = named is { IsDead: false } && actors.Contains(named) ? named : SelectNextLeader();
        if (next == null)
        {
            OnDead();
        }
        else
        {
            SetActorLeader(next);
        }
    }

    /// <summary>The heir, whatever the player has named; a pet only when no person is left.</summary>
    public GSActor? SelectNextLeader() => SelectHeir(amongPets: false) ?? SelectHeir(amongPets: true);

    // Of equals the one who came last.
    private GSActor? SelectHeir(bool amongPets)
    {
        GSActor? heir = null;
        var highest = 0;
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            var actor = actors[i];
            if (actor.IsDead || actor.IsPet() != amongPets || actor.GetAttValue(AttrShowType.attr_remaining_life) == 0)
            {
                continue;
            }

            var position = actor.GetHeirPosition();
            if (heir == null || position > highest)
            {
                heir = actor;
                highest = position;
            }
        }

        return heir;
    }

    public void SetNextActorLeaderId(int actorId)
    {
        nextLeaderId = actorId;
        PushForceUpdateNextLeader();
    }
}
