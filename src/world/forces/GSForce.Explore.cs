namespace Cangming.World;

/// <summary>The family's party that explores the sea, again and again.</summary>
partial class GSForce
{
    private const float PlainSearchSkill = 10000;

    public int exploreId { get; set; } = 1;             // row of ExpeditionTmpl
    public readonly List<int> exploreActorList = [];    // the first one leads
    public int exploreStartTime { get; set; }           // since when the work is not yet in exploreCostTime
    public int exploreEndTime { get; set; }             // 0 while no exploration runs
    public int exploreCostTime { get; set; }            // work done
    public float exploreSpeed { get; set; }             // work a period
    public bool autoExplore { get; set; }

    private bool IsExploring => exploreEndTime != 0;

    internal bool IsExploredBy(GSActor actor) => IsExploring && exploreActorList.Contains(actor.id);

    private IEnumerable<GSActor> ExploreParty => exploreActorList.Select(FindActor).OfType<GSActor>();

    /// <summary>Puts an idle member into that place of the party, or (0) takes out who is there.</summary>
    public void SetExploreActor(int id, int index)
    {
        if (IsExploring || index < 0)
        {
            return;
        }

        var isTaken = index < exploreActorList.Count;
        if (id < 1)
        {
            if (!isTaken)
            {
                return;
            }

            FindActor(exploreActorList[index])?.SetState(GSConstants.EAST_IDLE);
            exploreActorList.RemoveAt(index);
        }
        else
        {
            if (FindActor(id) is not { state: <= GSConstants.EAST_IDLE } actor || exploreActorList.Contains(id))
            {
                return;
            }

            if (isTaken)
            {
                FindActor(exploreActorList[index])?.SetState(GSConstants.EAST_IDLE);
                exploreActorList[index] = id;
            }
            else
            {
                exploreActorList.Add(id);
            }

            actor.SetState(GSConstants.EAST_Explore);
        }

        PushForceUpdateExploreData();
    }

    public void SetExploreId(int id)
    {
        if (!IsExploring)
        {
            exploreId = id;
            PushForceUpdateExploreData();
        }
    }

    public void SetAutoExplore(bool auto)
    {
        autoExplore = auto;
        PushForceUpdateExploreData();
    }

    public void StartExplore()
    {
        if (!IsExploring && exploreActorList.Count > 0 && ExpeditionTmpl.Find(exploreId) is { } proto
            && FindActor(exploreActorList[0])?.realm >= proto.needState)
        {
            SetOutToExplore();
            CheckAllQuestEvent(GSQuest.QET_Explore, 0, 0);
        }
    }

    public void UpdateExplore()
    {
        UpdateExploreResult();
        UpdateAutoExplore();
    }

    /// <summary>Starts again by itself once everybody is in full health.</summary>
    public void UpdateAutoExplore()
    {
        if (!autoExplore || IsExploring || exploreActorList.Count == 0 || ExpeditionTmpl.Find(exploreId) is not { } proto)
        {
            return;
        }

        for (var i = 0; i < exploreActorList.Count; i++)
        {
            if (FindActor(exploreActorList[i]) is not { } actor || (i == 0 && actor.realm < proto.needState)
                || actor.attValue[AttrShowType.attr_hp] < actor.attValue[AttrShowType.attr_hp_max])
            {
                return;
            }
        }

        SetOutToExplore();
    }

    /// <summary>Only strikes the member off the party: its state stays, and the others go on.</summary>
    public void CancelActor(int actorId)
    {
        if (exploreActorList.Remove(actorId))
        {
            PushForceUpdateExploreData();
        }
    }

    /// <summary>Somebody has left the family; without them the others break off.</summary>
    public void ExploreActorDead(int actorId)
    {
        if (!exploreActorList.Remove(actorId))
        {
            return;
        }

        var isBrokenOff = IsExploring;
        EndExplore();
        PushForceUpdateExploreData();
        if (isBrokenOff)
        {
            BlessExplorers();
        }
    }

    public void PushForceUpdateExploreData() => PushForceUpdateData(data =>
    {
        data.exploreId = exploreId;
        data.exploreCostTime = exploreCostTime;
        data.exploreEndTime = exploreEndTime;
        data.exploreSpeed = exploreSpeed;
        data.autoExplore = autoExplore;

        // Flagged even when it is empty, or the last one would stay in the window's party.
        data.GetExploreActors(true).AddRange(exploreActorList);
    });

    private void SetOutToExplore()
    {
        exploreCostTime = 0;
        UpdateExploreEndTime();
        PushForceUpdateExploreData();
    }

    private void EndExplore()
    {
        exploreStartTime = 0;
        exploreEndTime = 0;
        exploreCostTime = 0;
        exploreSpeed = 0;
    }

    /// <summary>Gives them back what the buildings of their islands do for them.</summary>
    private void BlessExplorers()
    {
        foreach (var actor in ExploreParty)
        {
            actor.island?.buildMgr.ActorAddBuildBuff(actor);
        }
    }
}
