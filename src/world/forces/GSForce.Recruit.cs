/*
 * Holds candidates in waitRecruitActors until they are accepted or refused. Both the player's
 * answer and the automatic list end in RecruitActor, which drops a refused candidate from the
 * world or passes an accepted one to TakeIn. TakeIn needs a home island; without one the window
 * gets an error and the candidate goes on waiting.
 */
namespace Cangming.World;

/// <summary>Candidates who wait for the family's consent.</summary>
partial class GSForce
{
    private const int NoHome = 1;

    public void AddRecruitActor(GSActor actor)
    {
        if (waitRecruitActors.Contains(actor))
        {
            throw new InvalidOperationException("AddActor duplicate!");
        }

        waitRecruitActors.Add(actor);
        if (channel != null)
        {
            SendActorData(actor);
        }

        if (world.isBestDifficulty)
        {
            world.SaveRecord();
        }
    }

    public void RemoveRecruitActor(GSActor actor) => waitRecruitActors.Remove(actor);

    public GSActor? FindRecruitActor(int actorId) => Find(waitRecruitActors, actorId);

    /// <summary>Takes a candidate in or turns it away; an id below 1 means all.</summary>
    public void RecruitActor(int actorId, bool agree)
    {
        if (actorId < 1)
        {
            // Loops over a copy, since each answer may remove its candidate from the list.
            foreach (var actor in waitRecruitActors.ToArray())
            {
                RecruitActor(actor, agree);
            }
        }
        else if (FindRecruitActor(actorId) is { } actor)
        {
            RecruitActor(actor, agree);
        }
    }

    public void RecruitActor(GSActor actor, bool agree)
    {
        if (!agree)
        {
            RemoveRecruitActor(actor);
            world.RemoveActor(actor);
            SendRemoveActor(actor.id);
        }
        else if (GetHomeCenterIsland() is { } home)
        {
            TakeIn(actor, home);
        }
        else
        {
            Send("S2C_RecruitActor", new S2C_RecruitActor { error = NoHome });
        }
    }

    /// <summary>
    /// Ids that are no longer waiting are skipped. The list is cleared in any case, so a candidate
    /// who found no home island is not tried again from it.
    /// </summary>
    private void TakeInAccepted()
    {
        foreach (var actorId in autoRecruitActorList)
        {
            if (FindRecruitActor(actorId) is { } actor)
            {
                RecruitActor(actor, true);
            }
        }

        autoRecruitActorList.Clear();
    }

    private void TakeIn(GSActor actor, GSIsland home)
    {
        // The count of roots picks the flag one place lower: 1 root reads index 0. A count of 0 or
        // beyond the array leaves the attention alone.
        var roots = actor.GetRootAttrCount();
        if (roots >= 1 && roots <= autoRecruitAttentionRoot.Length)
        {
            actor.SetAttention(autoRecruitAttentionRoot[roots - 1]);
        }

        // The island has to be set before AddActor, which lets the newcomer learn a skill only
        // when islandId is above 0. AddActor throws for someone who is a member already, and the
        // candidate then stays in the waiting list.
        actor.SetIsland(home);
        AddActor(actor);
        RemoveRecruitActor(actor);
        ShowForceEvent(id, $"<color=#D2691E>{actor.name}</color>加入家族");
    }
}
