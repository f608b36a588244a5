/*
 * Matches idle people with free places, island by island, so nobody is sent to another island. The
 * kinds switched on become a list of skills, and FindOpenings groups the island's open buildings
 * by them. Each actor who passes IsForAutoProduce then goes through TryEmploy, best skill first,
 * and takes one place at most. Openings shrink as places fill, so those earlier in island.actors
 * choose first.
 */
namespace Cangming.World;

/// <summary>How the family staffs its buildings by itself.</summary>
partial class GSForce
{
    /// <summary>Sends idle holders of an office to the work that they do best among what is open to them.</summary>
    public void TryActorAutoProduce()
    {
        List<int> skills = [];
        for (var i = 0; i < autoBuildProduce.Length; i++)
        {
            if (autoProduceBuildLimit[i])
            {
                skills.Add(AttrHelper.BuildTypeToAttrType(autoBuildProduce[i]));
            }
        }

        foreach (var island in islands)
        {
            var openings = FindOpenings(island, skills);
            // Goes through a copy, so the island's list may change while people are given work.
            foreach (var actor in island.actors.ToArray())
            {
                if (openings.Count == 0)
                {
                    break;
                }

                if (IsForAutoProduce(actor))
                {
                    // Among equal skills, the order that the one before them left decides.
                    skills = [.. skills.OrderByDescending(actor.GetAttValue)];
                    TryEmploy(actor, skills, openings);
                }
            }
        }
    }

    /// <summary>The buildings with work and a free place, by the skill that they call for.</summary>
    private static Dictionary<int, List<GSBuild>> FindOpenings(GSIsland island, List<int> skills)
    {
        Dictionary<int, List<GSBuild>> openings = [];
        foreach (var (_, build) in island.buildMgr.buildMap)
        {
            var skill = AttrHelper.BuildTypeToAttrType(build.typeId);
            if (!build.active || !skills.Contains(skill) || BuildingInfo.Find(build.typeId) == null || build.IsFullActor())
            {
                continue;
            }

            // An orchard counts as open even with nothing planted; any other building needs a team
            // with a recipe set.
            if (build.GetBuildType() == BuildingKind.Orchard || build.produceMap.Values.Any(static team => team.produceId > 0))
            {
                if (!openings.TryGetValue(skill, out var builds))
                {
                    openings[skill] = builds = [];
                }

                builds.Add(build);
            }
        }

        return openings;
    }

    /// <summary>
    /// The grade must be switched on, so one outside 1 to 5 is refused. Roots work the other way:
    /// only counts from 1 to 5 are held to their switch, and none or more than 5 pass. With 2
    /// roots, autoProduceRootLimit[1] decides.
    /// </summary>
    private bool IsForAutoProduce(GSActor actor) =>
        actor.state <= GSConstants.EAST_IDLE
        && RoleState.GetRealm(actor.realm)?.stateLv is >= 1 and var stage
        && stage <= autoProduceLvLimit.Length && autoProduceLvLimit[stage - 1]
        && (actor.GetRootAttrCount() is not (>= 1 and var roots) || roots > autoProduceRootLimit.Length || autoProduceRootLimit[roots - 1]);

    private void TryEmploy(GSActor actor, List<int> skills, Dictionary<int, List<GSBuild>> openings)
    {
        foreach (var skill in skills)
        {
            // The first building in map order that accepts the actor is taken. If the office
            // forbids the skill or no building accepts, the next best skill is tried.
            if (IsAllowedByOffice(actor, skill) && openings.TryGetValue(skill, out var builds)
                && builds.Find(it => it.CanAddBuildActor(actor) != -1) is { } build)
            {
                build.SetTeamActor(actor.id, -1, false);
                if (build.IsFullActor())
                {
                    // Full buildings leave the list and empty lists leave the dictionary, so that
                    // a count of 0 tells TryActorAutoProduce to stop looking on this island.
                    builds.Remove(build);
                }

                if (builds.Count == 0)
                {
                    openings.Remove(skill);
                }

                return;
            }
        }
    }

    /// <summary>
    /// Positions count from 1, so position 3 reads positionProduces[2]. Somebody without an office,
    /// or with one beyond the list, may do nothing; where the list is empty that holds for
    /// everybody.
    /// </summary>
    private bool IsAllowedByOffice(GSActor actor, int skill)
    {
        if (actor.position < 1 || actor.position > positionProduces.Count)
        {
            return false;
        }

        var produce = positionProduces[actor.position - 1].produce;
        for (var i = 0; i < produce.Length; i++)
        {
            // produce runs parallel to autoBuildProduce: the same index names the kind of
            // building, which is turned into its skill.
            if (produce[i] && AttrHelper.BuildTypeToAttrType(autoBuildProduce[i]) == skill)
            {
                return true;
            }
        }

        return false;
    }
}
