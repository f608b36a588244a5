namespace Cangming.World;

/// <summary>What buildings do for the people of the island, and who works in them or guards them.</summary>
partial class GSBuildMgr
{
    /// <summary>Those who are away get it when they come home.</summary>
    public void IslandActorAddBuff(GSBuild? build, BuildingInfo? proto)
    {
        if (IsDry(build) || GetIslandBuff(build, proto) is not (> 0 and var buffId))
        {
            return;
        }

        foreach (var actor in island.actors.ToArray())
        {
            if (!actor.IsAway)
            {
                actor.TryAddBuff(actor, buffId);
            }
        }
    }

    public void IslandActorRemoveBuff(GSBuild? build, BuildingInfo? proto)
    {
        if (GetIslandBuff(build, proto) is not (> 0 and var buffId))
        {
            return;
        }

        // Who lives by it may die without it.
        foreach (var actor in island.actors.ToArray())
        {
            actor.RemoveBuff(buffId, true);
        }
    }

    public void ActorAddBuildBuff(GSActor? actor)
    {
        if (actor is not { IsAway: false })
        {
            return;
        }

        foreach (var (_, build) in buildMap)
        {
            if (!IsDry(build) && GetIslandBuff(build, null) is > 0 and var buffId)
            {
                actor.TryAddBuff(actor, buffId);
            }
        }
    }

    public void ActorRemoveBuildBuff(GSActor? actor)
    {
        foreach (var (_, build) in buildMap)
        {
            if (GetIslandBuff(build, null) is > 0 and var buffId)
            {
                actor?.RemoveBuff(buffId, true);
            }
        }
    }

    /// <summary>The actor goes elsewhere, or nowhere any more.</summary>
    public void CancelActor(GSActor actor)
    {
        foreach (var (_, build) in buildMap)
        {
            build.CancelActor(actor);
        }
    }

    /// <summary>Empties every team but those who await rebirth.</summary>
    public void RemoveAllBuildActor() => EmptyTeams(static build => !build.IsRebirthBuild);

    public void RemoveRebornBuildActor() => EmptyTeams(static build => build.IsRebirthBuild);

    /// <summary>The island is lost to its host: nobody works or stands guard here any more.</summary>
    internal void DismissAll()
    {
        RemoveAllBuildActor();
        RemoveRebornBuildActor();
        foreach (var (_, build) in buildMap)
        {
            build.SetGuard(null);
        }
    }

    /// <summary>Sets an idle member who lives here on guard, or nobody (0).</summary>
    public void ChangeGuard(GSForce force, int buildId, int actorId)
    {
        var guard = force.FindActor(actorId);
        if (FindBuild(buildId) is { } build && (actorId == 0 || build.CanWorkHere(guard)))
        {
            build.SetGuard(guard);
        }
    }

    private void EmptyTeams(Predicate<GSBuild> isMeant)
    {
        foreach (var (_, build) in buildMap)
        {
            if (isMeant(build) && BuildingInfo.Find(build.typeId) is { } row)
            {
                build.ReleaseAll(row);
                build.TimeAnew();
            }
        }

        island.ChangeReikiCost();
    }

    private bool IsDry(GSBuild? build) => build is { IsSpring: true } && island.reiki < 1;

    private static int GetIslandBuff(GSBuild? build, BuildingInfo? proto) =>
        build == null ? 0 : (proto ?? BuildingInfo.Find(build.typeId))?.islandBuff ?? 0;
}
