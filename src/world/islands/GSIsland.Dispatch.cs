namespace Cangming.World;

/// <summary>People who move between the island and the home island of its host.</summary>
partial class GSIsland
{
    private const int Stages = 5;

    public void ChangeAutoDispatch(bool auto)
    {
        isAutoDispatch = auto;
        PushForceAutoDispatchData();
        TryAutoDispatch();
    }

    public void ChangeAutoDispatchLv(int index, short num)
    {
        if (index is >= 0 and < Stages)
        {
            autoDispatchLvNum[index] = num;
            PushForceAutoDispatchData();
        }
    }

    public void ChangeAutoDispatchNum(byte value)
    {
        autoDispatchNum = value;
        PushForceAutoDispatchData();
    }

    public void ChangeAutoDispatchRoot(int index, bool auto)
    {
        if (index is >= 0 and < Stages)
        {
            autoDispatchRootLimit[index] = auto;
            PushForceAutoDispatchData();
        }
    }

    /// <summary>Sends home whom the island has too many of, and fetches whom it lacks.</summary>
    public void TryAutoDispatch()
    {
        if (!isAutoDispatch || force is not { } host || host.homeCenterIslandId == id)
        {
            return;
        }

        Span<int> counts = stackalloc int[Stages];
        foreach (var actor in actors.ToArray())
        {
            if (GetStageIndex(actor) is not (>= 0 and var stage))
            {
                continue;
            }

            if (counts[stage] < autoDispatchLvNum[stage] || !IsFree(actor))
            {
                counts[stage]++;
            }
            else
            {
                actor.DispatchToIsland(host.homeCenterIslandId);
            }
        }

        foreach (var actor in host.GetHomeCenterIsland()?.actors.ToArray() ?? [])
        {
            if (IsFree(actor) && IsRootWanted(actor) && GetStageIndex(actor) is >= 0 and var stage
                && counts[stage] < autoDispatchLvNum[stage])
            {
                actor.DispatchToIsland(this);
                counts[stage]++;
            }
        }
    }

    public void DefaultAutoDispatch()
    {
        for (var i = 0; i < Math.Min(tmpl.automaticDispatch.Length, Stages); i++)
        {
            autoDispatchLvNum[i] = Narrow.ToShort(tmpl.automaticDispatch[i]);
        }

        Array.Fill(autoDispatchRootLimit, true);
    }

    /// <summary>Fetches idle people of these realms, the highest first. False when there is nowhere to fetch them from.</summary>
    public bool MoveActorFromCenterIsland(int minLevel, int maxLevel, int num)
    {
        if (GetOtherHome() is not { } home)
        {
            return false;
        }

        SendHighest(home.actors.Where(it => it.state <= GSConstants.EAST_IDLE), minLevel, maxLevel, num, this);
        return true;
    }

    /// <summary>Sends people of these realms home, the highest first; whoever works in a building stops, sent or not.</summary>
    public bool MoveActorToCenterIsland(int minLevel, int maxLevel, int num)
    {
        if (GetOtherHome() is not { } home)
        {
            return false;
        }

        GSActor[] free = [.. actors.Where(it => it.state <= GSConstants.EAST_BuildWorkEnd)];
        foreach (var actor in free)
        {
            buildMgr.CancelActor(actor);
        }

        SendHighest(free, minLevel, maxLevel, num, home);
        return true;
    }

    private static void SendHighest(IEnumerable<GSActor> people, int minLevel, int maxLevel, int num, GSIsland target)
    {
        GSActor[] chosen =
        [
            .. people.Where(it => it.realm >= minLevel && it.realm <= maxLevel).OrderByDescending(it => it.realm).Take(num),
        ];
        foreach (var actor in chosen)
        {
            actor.DispatchToIsland(target);
        }
    }

    private GSIsland? GetOtherHome() => force?.GetHomeCenterIsland() is { } home && home != this ? home : null;

    private static bool IsFree(GSActor actor) => actor is { IsDead: false, state: <= GSConstants.EAST_IDLE };

    private bool IsRootWanted(GSActor actor) =>
        actor.GetRootAttrCount() is not (>= 1 and <= Stages and var roots) || autoDispatchRootLimit[roots - 1];

    /// <summary>The stage of the actor's realm, from 0; −1 when it has none of the five.</summary>
    private static int GetStageIndex(GSActor actor) =>
        RoleState.GetRealm(actor.realm)?.stateLv is >= 1 and <= Stages and var stage ? stage - 1 : -1;
}
