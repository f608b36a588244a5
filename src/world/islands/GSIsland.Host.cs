namespace Cangming.World;

/// <summary>Whose island it is.</summary>
partial class GSIsland
{
    /// <summary>Gives the island to a force, or to nobody (0); <paramref name="isAttack"/> when it was conquered.</summary>
    public void SetHostForce(int newHostForceId, bool isAttack)
    {
        if (force != null && force.id == newHostForceId)
        {
            return;
        }

        var oldForce = force;
        if (oldForce != null)
        {
            buildMgr.DismissAll();
        }

        UnSetAllBuildEffect();
        force = world.GetForce(newHostForceId);
        SetAllBuildEffect();

        using var watchers = ListCache<GSForce>.Get();
        GetCanSeeMeForce(watchers);
        if (oldForce != null)
        {
            oldForce.RemoveIsland(this);
            AddMissing(watchers, oldForce);
        }

        if (force != null)
        {
            force.AddIsland(this);
            AddMissing(watchers, force);
            if (isAttack)
            {
                DefaultAutoDispatch();
            }
        }

        if (newHostForceId == GSWorld.kCustomPlayerForceId)
        {
            buildMgr.UpdateAllProduce();
            playerOpenedFov = true;
        }
        else if (isAttack)
        {
            TrySupplementaryNpcActor();
        }

        foreach (var watcher in watchers)
        {
            watcher.PushIslandUpdated(this);
        }
    }

    public GSForce? GetHostForce() => force;

    public string GetHostForceName() => force?.name ?? "";

    /// <summary>The window is not told.</summary>
    public void SetHostActor(int newHostActorId) => hostActor = newHostActorId;

    public void OnAttackedBy(GSForce f)
    {
        prevAttackedMeForceId = f.id;
        prevAttackedMeIslandId = 0;
        world.eventProc.OnIslandAttackedByForce(this, f);
    }

    private static void AddMissing(List<GSForce> forces, GSForce it)
    {
        if (!forces.Contains(it))
        {
            forces.Add(it);
        }
    }
}
