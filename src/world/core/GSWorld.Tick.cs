namespace Cangming.World;

/// <summary>How the world's time passes.</summary>
partial class GSWorld
{
    private readonly float onePeriodTimeLength;
    private readonly List<GSActor> actorsOfPass = [];
    private float updateWait;

    /// <summary>Set by the window: the world stands still, commands are still answered.</summary>
    public volatile bool IsPausingGame;

    /// <summary>Set by the window: the speed that the player chose.</summary>
    public volatile float accelerationSpeed;

    /// <summary>Seconds left of the speeds above the normal ones.</summary>
    public float superAccelerationLastTime { get; private set; }

    /// <summary>The speed that was chosen, or 1 when its time has run out.</summary>
    public float RunningSpeed =>
        accelerationSpeed is > 0 and var speed && (speed <= GAMECFG.Instance.normalAccelerationMultiple || superAccelerationLastTime > 0) ? speed : 1;

    public void AddSuperAccelerationLastTime(int t) =>
        superAccelerationLastTime = superAccelerationLastTime > 0 ? superAccelerationLastTime + t : t;

    public void Update(float dt)
    {
        if (IsSavingRecord)
        {
            return;
        }

        playerForce?.ProcCustomChannelMessageQueue();
        if (IsPausingGame || !ProcessEvents() || !CountDown(dt))
        {
            return;
        }

        PassPeriod();
    }

    /// <summary>One period as fast as it goes: the family's commands, all pending events, then the period itself.</summary>
    internal void PassPeriodWithEvents()
    {
        lock (lockObject)
        {
            FinishEvents();
            PassPeriod();
        }
    }

    /// <summary>Lets everything happen that still waits for its turn: no save holds it.</summary>
    public void FinishEvents()
    {
        lock (lockObject)
        {
            playerForce?.ProcCustomChannelMessageQueue();
            while (!eventProc.IsEmpty)
            {
                eventProc.Process(1);
            }
        }
    }

    /// <summary>One period of the world's life, whatever the clock says.</summary>
    private void PassPeriod()
    {
        passedTime++;
        NowWorldTime = nowWorldTime;
        var year = NowWorldTime / PeriodsOfYear;
        var passYear = year > nowWorldTimeYear;
        nowWorldTimeYear = year;
        if (passYear)
        {
            worldLevel = RoleState.GetWorldLevel(year, difficulty);
        }

        foreach (var island in islands.Values)
        {
            Guard(island, passYear, static (it, newYear) => it.Update(newYear));
        }

        UpdateActors(passYear);
        UpdateEntities(passYear);
        foreach (var force in forces.Values)
        {
            Guard(force, passYear, static (it, newYear) => it.Update(newYear));
        }

        if (passYear)
        {
            PassYear(year);
        }

        Guard(this, false, static (it, _) => it.UpdateDisaster());
        Guard(this, false, static (it, _) => it.UpdateExpeditionFight());
        playerForce?.PushActorChanges();
    }

    /// <summary>
    /// Works off pending events. A backlog may wait while the year runs, less and less of it: the year does not end
    /// before everything that should happen in it has happened.
    /// </summary>
    private bool ProcessEvents() =>
        eventProc.IsEmpty || eventProc.Process(1050 - NowWorldTime % PeriodsOfYear * 30);

    private bool CountDown(float dt)
    {
        var speed = RunningSpeed;
        if (speed > GAMECFG.Instance.normalAccelerationMultiple)
        {
            superAccelerationLastTime -= dt;
        }

        updateWait -= speed * dt;
        if (updateWait > 0)
        {
            return false;
        }

        updateWait = onePeriodTimeLength;
        return true;
    }

    private void UpdateActors(bool passYear)
    {
        // An update can take others out of the world, or bring new ones in, who wait for the next period.
        actorsOfPass.Clear();
        actorsOfPass.AddRange(actors);
        var removedBefore = removedActorCount;
        for (var i = actorsOfPass.Count - 1; i >= 0; i--)
        {
            var actor = actorsOfPass[i];
            if (removedActorCount != removedBefore && !actorsById.ContainsKey(actor.id))
            {
                continue;
            }

            Guard(actor, passYear, static (it, newYear) => it.Update(newYear));
            if (actor.IsDead)
            {
                RemoveActor(actor);
            }
        }
    }

    private void UpdateEntities(bool passYear)
    {
        for (var i = entities.Count - 1; i >= 0; i--)
        {
            var entity = entities[i];
            Guard(entity, passYear, static (it, newYear) => it.Update(newYear));
            if (entity.IsDestoryed)
            {
                entity.NotifyCanSeeMeForceRemove();
                entities.RemoveAt(i);
            }
        }
    }

    private void PassYear(int year)
    {
        if (year % 5 == 0 && playerForce != null)
        {
            foreach (var island in playerForce.GetIslandList().ToArray())
            {
                Guard(island, false, static (it, _) => it.TryAutoDispatch());
            }
        }

        Guard(contestMgr, false, static (it, _) =>
        {
            it.UpdateContestStart();
            it.UpdateContestPrepare();
        });
        if (year % 10 == 0)
        {
            Guard(rankMgr, false, static (it, _) => it.UpdateAllRank());
        }
    }
}
