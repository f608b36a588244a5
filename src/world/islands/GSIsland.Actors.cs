/*
 * Keeps the list of actors on an island and brings the headcount, reiki cost and building effects
 * in line when it changes. AddActor and RemoveActor handle one arrival or departure and ignore a
 * repeated call. RemoveAllActor and MoveActorToOther empty a lost island, by death or by moving
 * the living away.
 */
namespace Cangming.World;

/// <summary>The people on the island, in the order in which they came.</summary>
partial class GSIsland
{
    /// <summary>
    /// This is the live list, not a copy: whoever adds or removes actors while looping over it must
    /// copy it first.
    /// </summary>
    public List<GSActor> GetActorList() => actors;

    public GSActor? FindActor(int id) => actors.Find(it => it.id == id);

    public void AddActor(GSActor actor)
    {
        if (actors.Contains(actor))
        {
            return;
        }

        actors.Add(actor);
        PushUpdateActorsCount();
        ChangeReikiCost();
        buildMgr.ActorAddBuildBuff(actor);
    }

    public void RemoveActor(GSActor actor)
    {
        if (!actors.Remove(actor))
        {
            return;
        }

        // Cleared so that the island does not keep a host who has left.
        if (hostActor == actor.id)
        {
            hostActor = 0;
        }

        PushUpdateActorsCount();
        buildMgr.CancelActor(actor);
        ChangeReikiCost();
        buildMgr.ActorRemoveBuildBuff(actor);
    }

    /// <summary>Everybody here leaves the world: the island was overrun.</summary>
    public void RemoveAllActor()
    {
        // Loops over a copy, since removing an actor from the force or the world may change the
        // list. Without a force the actors still leave the world.
        foreach (var actor in actors.ToArray())
        {
            force?.RemoveActor(actor);
            world.RemoveActor(actor);
            force?.SendRemoveActor(actor.id);
        }

        actors.Clear();
        hostActor = 0;
        buildMgr.DismissAll();
        PushUpdateReiki();
        PushUpdateActorsCount();
    }

    /// <summary>The living move to another island of their force at once: this one is lost.</summary>
    public void MoveActorToOther(GSForce? sendForce)
    {
        if (force is not { } host || host.GetIslandCount() <= 1)
        {
            return;
        }

        // Normally the refuge is the home centre. If this island is itself the centre, the first
        // other island of the force serves, which the count above 1 makes possible.
        var target = host.homeCenterIslandId == id
            ? host.GetIslandList().Find(it => it != this)
            : host.GetHomeCenterIsland();
        if (target == null)
        {
            return;
        }

        foreach (var actor in actors.ToArray())
        {
            if (!actor.IsDead)
            {
                // The actor gives up its work while it is still on this island; SetIsland then
                // changes where it belongs. The dead stay in the list.
                buildMgr.CancelActor(actor);
                actor.SetIsland(target);
                host.PushActorData(actor);
                sendForce?.PushActorData(actor);
            }
        }
    }

    public int GetActorCount() => actors.Count;
}
