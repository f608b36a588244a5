namespace Cangming.World;

/// <summary>Death and rebirth.</summary>
partial class GSActor
{
    private const int TalentsOfReborn = 5;

    /// <summary>The actor dies of the cause, which is also the number of its trigger. Once is enough.</summary>
    public void OnDying(int dyingType)
    {
        if (isDying || IsDead)
        {
            return;
        }

        isDying = true;
        world.eventProc.OnDying(dyingType, this);

        // A candidate has no force that would remember.
        var mourners = force?.FindActor(id) == this ? force : null;
        OnDead();
        mourners?.AddLogActorDead(this, dyingType);
        isDying = false;
    }

    /// <summary>Takes the actor out of its force and off its island. Both stay known to it; the world drops it later.</summary>
    public void OnDead()
    {
        StartBehaviour(null);
        IsDead = true;
        if (force != null)
        {
            AllItemToForce();
            force.RemoveActor(this);
        }

        if (island != null)
        {
            island.buildMgr.CheckActorDead(this);
            island.RemoveActor(this);
        }

        world.eventProc.OnDead(this);
        TryReborn();
        SendDeath();
    }

    public void SetReborn(bool value) => canReborn = value;

    /// <summary>Whom the realm and a place of rebirth allow it, comes back once.</summary>
    public void TryReborn()
    {
        if (force == null || !canReborn || rebornTimes >= 1
            || RoleState.GetRealm(realm) is not { reincarnationTemplate: > 0 } row)
        {
            return;
        }

        if (world.AddRebornActor(this, row.reincarnationTemplate) is { } reborn)
        {
            reborn.rebornTimes++;
            world.eventProc.OnReborn(reborn);
        }
    }

    /// <summary>The new root of one who comes back: the template's, or that of the former life.</summary>
    public void RebornRoot(GSActor oldActor, UnitCreateTmpl createTmpl)
    {
        if (createTmpl.reincarnationRules[0] == 0)
        {
            root = createTmpl.spiritRoot;
            RandomRootAttr();
            return;
        }

        root = oldActor.root;
        foreach (var (attrType, value) in oldActor.rootAttr)
        {
            ModifyRootAttr(attrType, value);
        }
    }

    /// <summary>The talents of one who comes back: the template's (0), all (1) or some (2 to 4) of the former life.</summary>
    public void RebornTalent(GSActor oldActor, UnitCreateTmpl createTmpl)
    {
        var rule = createTmpl.reincarnationRules[2];
        if (rule == 0)
        {
            AddTemplateTalents(createTmpl);
        }
        else if (rule == 1)
        {
            foreach (var talent in oldActor.talents)
            {
                AddTalent(talent);
            }
        }
        else if (rule is >= 2 and <= 4)
        {
            for (var i = 0; i < rule && oldActor.talents.Count > 0; i++)
            {
                var talent = oldActor.talents[GSWorld.ran.Next(oldActor.talents.Count)];
                AddTalent(talent);
                oldActor.DelTalent(talent);
            }
        }

        RoleTalentSelectHelper.SelectTalentData(TalentsOfReborn, this);
    }

    private void SendDeath()
    {
        if (syncData == null || force?.channel == null)
        {
            return;
        }

        syncData.id = id;
        syncData.dead = 1;
        force.channel.Send(UpdateRoute, syncData);
        syncData = new ActorData();
    }
}
