namespace Cangming.World;

/// <summary>Relics, which a party of the family explores.</summary>
partial class GSEntity
{
    private const int LongestWay = 100;

    public readonly List<GSActor> relicExploreActors = [];      // the dead stay until the exploration ends
    public int relicProgress { get; private set; }              // periods explored, by whomever
    public int relicExploreStartTime { get; private set; }      // 0 while nobody explores

    public bool IsExploring => relicExploreActors.Count > 0;

    /// <summary>A relic needs nothing beyond its row.</summary>
    public void InitRelicEntity()
    {
    }

    /// <summary>Sends idle members there, who arrive together; false when none of them can go.</summary>
    public bool StartRelicExplore(EntityRelicStartExplore? recv)
    {
        if (recv == null || IsExploring || IsDestoryed || tmpl.type != RelicType)
        {
            return false;
        }

        var duration = LongestWay;
        foreach (var actorId in recv.actorsId)
        {
            if (world.playerForce?.FindActor(actorId) is { IsDead: false, state: GSConstants.EAST_IDLE } actor
                && !relicExploreActors.Contains(actor))
            {
                relicExploreActors.Add(actor);
                duration = Math.Clamp(MoveToDestination.GetDuration(actor, x, z), 1, duration);
            }
        }

        if (!IsExploring)
        {
            return false;
        }

        foreach (var actor in relicExploreActors)
        {
            actor.StartMoveBehaviour(x, z, MoveToDestination.ExploreOut, duration);
        }

        relicExploreStartTime = world.nowWorldTime + duration;
        NotifyCanSeeMeForceRelicExploreProgress();
        return true;
    }

    /// <summary>Calls the explorers home; a later party goes on from where they stopped.</summary>
    public bool StopRelicExplore()
    {
        if (!IsExploring)
        {
            return false;
        }

        RemoveAllRelicExploreActors();
        relicExploreStartTime = 0;
        NotifyCanSeeMeForceRelicExploreProgress();
        return true;
    }

    public void NotifyCanSeeMeForceRelicExploreProgress()
    {
        var progress = new EntityRelicExploreProgress
        {
            relicEntityId = id,
            relicExploreProgress = Narrow.ToShort(relicProgress),
            relicExploreStartTime = Math.Max(relicExploreStartTime, world.nowWorldTime),
        };
        progress.GetRelicExploreActors(true).AddRange(relicExploreActors.Select(static it => it.id));
        world.playerForce?.PushMessage("GS.StartExploreRelicEntity", progress);
    }

    /// <summary>The others go on without this one.</summary>
    internal void RemoveRelicExploreActor(GSActor actor)
    {
        if (relicExploreActors.Remove(actor))
        {
            relicExploreStartTime = IsExploring ? relicExploreStartTime : 0;
            NotifyCanSeeMeForceRelicExploreProgress();
        }
    }

    private void RemoveAllRelicExploreActors()
    {
        for (var i = relicExploreActors.Count - 1; i >= 0; i--)
        {
            relicExploreActors[i].StartMoveBackToIsland(MoveToDestination.ExploreBack);
        }

        relicExploreActors.Clear();
    }

    private void UpdateRelicEntity()
    {
        if (relicExploreStartTime == 0 || world.nowWorldTime <= relicExploreStartTime)
        {
            return;
        }

        if (!LivingExplorers.Any())
        {
            StopRelicExplore();
            return;
        }

        relicProgress++;
        if (relicProgress >= tmpl.exploreTime)
        {
            Destory();
            return;
        }

        var events = tmpl.triggerEvents;
        for (var i = 0; i + 2 < events.Length; i += 3)
        {
            if (events[i] == relicProgress)
            {
                TriggerEvent(events[i + 1], events[i + 2]);
            }
        }

        var battleId = tmpl.RandomSelectBattleId(relicProgress);
        if (battleId > 0)
        {
            StartBattle(battleId);
        }
    }
}
