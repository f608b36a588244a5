/*
 * Inspects a whole world and puts each broken rule into a sentence. FindFault takes the first
 * sentence from Faults, which strings together the checks of islands, forces, places, tasks, items
 * and blessings. They share two helpers: Doubles finds ids that occur more than once, and TasksOf,
 * built on PostsOf, lists everybody who is engaged somewhere. Foreign inhabitants are looked for
 * by FindStranger alone, so FindFault does not report them as such.
 */
namespace Cangming.Player;

/// <summary>What must be true of every world at any time.</summary>
public static class WorldCheck
{
    /// <summary>Names the first thing that is wrong; null when all is sound.</summary>
    public static string? FindFault(GSWorld world) => Faults(world).FirstOrDefault();

    /// <summary>Names somebody who lives under a foreign host. Only an order that no window gives, to occupy an island, makes that happen.</summary>
    public static string? FindStranger(GSWorld world) => world.islands.Values
        .SelectMany(static island => island.actors.Where(it => it.force != island.force))
        .Select(static it => $"{it.name} of force {it.forceId} is a stranger on {it.island?.name} of force {it.island?.forceId}.")
        .FirstOrDefault();

    /// <summary>
    /// The list is built in full before FindFault takes its first entry. So the later checks run
    /// even when an earlier one has found something, and must cope with such a world. The order
    /// decides which fault is named.
    /// </summary>
    private static IEnumerable<string> Faults(GSWorld world) =>
    [
        .. Doubles("actor", world.actors.Select(static it => it.id)),
        .. Doubles("building", world.islands.Values.SelectMany(static it => it.buildMgr.buildMap.Keys)),
        .. world.islands.Values.SelectMany(FaultsOfIsland),
        .. world.forces.Values.SelectMany(FaultsOfForce),
        .. FaultsOfPlaces(world),
        .. FaultsOfTasks(world),
        .. FaultsOfItems(world),
        .. FaultsOfBlessings(world),
    ];

    private static IEnumerable<string> FaultsOfIsland(GSIsland island)
    {
        // Host and holdings are kept on both sides; this looks from the island to its host, and
        // FaultsOfForce looks the other way.
        if (island.force != null && !island.force.islands.Contains(island))
        {
            yield return $"{island.name} has a host who does not know of it.";
        }

        if (island.reiki < 0 || island.freeMortalsNum < 0 || island.reikiMax < 0)
        {
            yield return $"{island.name} has {island.reiki} reiki and {island.freeMortalsNum} mortals.";
        }

        // The actor that the world finds under the id has to be this very one, so a stale double
        // with a valid id is caught too.
        foreach (var actor in island.actors.Where(it => it.island != island || it.IsDead || it.world.FindActor(it.id) != it))
        {
            yield return $"{actor.name} is a ghost on {island.name}.";
        }
    }

    private static IEnumerable<string> FaultsOfForce(GSForce force)
    {
        if (force.money < 0 || force.mortalsCount < 0)
        {
            yield return $"{force.name} has {force.money} stones and {force.mortalsCount} mortals.";
        }

        foreach (var island in force.islands.Where(it => it.force != force))
        {
            yield return $"{force.name} claims {island.name}.";
        }

        // Candidates who wait to be recruited have a list of their own, but must name this force
        // as well.
        foreach (var actor in force.actors.Concat(force.waitRecruitActors).Where(it => it.force != force || it.IsDead || it.world.FindActor(it.id) != it))
        {
            yield return $"{actor.name} is a ghost of {force.name}.";
        }
    }

    /// <summary>Nobody lives in two places, belongs to two forces, or does two things at a time.</summary>
    private static IEnumerable<string> FaultsOfPlaces(GSWorld world) =>
    [
        .. Doubles("inhabitant", world.islands.Values.SelectMany(static it => it.actors).Select(static it => it.id)),
        .. Doubles("member", world.forces.Values.SelectMany(static it => it.actors.Concat(it.waitRecruitActors)).Select(static it => it.id)),
        .. Doubles("busy actor", TasksOf(world).Where(id => world.FindActor(id) is { IsDead: false })),
        .. world.actors.Where(static it => it.money < 0 || it.exp < 0 || it.age < 0).Select(static it => $"{it.name} has {it.money} stones, {it.exp} experience and {it.age} years."),
    ];

    /// <summary>Everybody busy has a team, a post or a journey, and the other way round; no post is held by the dead.</summary>
    private static IEnumerable<string> FaultsOfTasks(GSWorld world)
    {
        HashSet<int> tasks = [.. TasksOf(world)];
        foreach (var actor in world.actors.Where(static it => !it.IsDead))
        {
            var hasTask = tasks.Contains(actor.id) || actor.mBehaviour != null;
            // State and task must agree both ways: someone idle who holds a post is reported
            // "with" a task, someone not idle who has no post, journey or behaviour "without" one.
            if (hasTask != (actor.state != GSConstants.EAST_IDLE))
            {
                yield return $"{actor.name} of force {actor.forceId} is in state {actor.state} {(hasTask ? "with" : "without")} a task.";
            }
        }

        // An id of 0 marks an empty place and is skipped. A dead actor and an id that the world
        // cannot find both fail the pattern.
        foreach (var id in PostsOf(world).Where(id => id != 0 && world.FindActor(id) is not { IsDead: false }))
        {
            yield return $"{world.GetActorName(id)} is gone and holds a post.";
        }

        // Only living members are compared, since a team may still carry its dead.
        foreach (var team in world.mapFight.Values.Where(team =>
            team.actorList.Exists(id => world.FindActor(id) is { IsDead: false } actor && actor.forceId != team.attackForceId)))
        {
            yield return $"Team {team.id} has a stranger in it.";
        }

        foreach (var entity in world.entities.Where(static it => it.IsDestoryed && it.IsExploring))
        {
            yield return $"{entity.tmpl.name} is gone and still explored.";
        }
    }

    /// <summary>Whoever is at home has what the buildings there do for them, nobody else has; a dry spring does nothing.</summary>
    private static IEnumerable<string> FaultsOfBlessings(GSWorld world)
    {
        // Buffs that no building gives are left out, so the comparison below does not touch them.
        int[] blessings = [.. BuildingInfo.configs.Values.Select(static it => it.islandBuff).Where(static it => it > 0).Distinct()];
        // A ReikiOreBuild counts only while its island has reiki. A building type without a row
        // yields 0, which matches nothing, as blessings holds positive ids only.
        var given = world.islands.Values.ToDictionary(static it => it, static it => it.buildMgr.buildMap.Values
            .Where(build => build.GetBuildType() != GSBuildMgr.ReikiOreBuild || it.reiki > 0)
            .Select(static build => BuildingInfo.Find(build.typeId)?.islandBuff ?? 0).ToHashSet());
        // Explorers count as away only while exploreEndTime is set. No blessing is due to those in
        // this set, even if actor.island still names an island.
        HashSet<int> away =
        [
            .. world.mapFight.Values.SelectMany(it => it.GetActors(world)).Select(static it => it.id),
            .. world.forces.Values.Where(static it => it.exploreEndTime != 0).SelectMany(static it => it.exploreActorList),
        ];
        foreach (var actor in world.actors.Where(static it => !it.IsDead))
        {
            var due = away.Contains(actor.id) || actor.island == null ? [] : given[actor.island];
            // Catches both directions: a buff that is due but not held is reported as "lacks", one
            // that is held but not due as "has".
            foreach (var id in blessings.Where(id => due.Contains(id) != actor.IsHaveBuff(id)))
            {
                yield return $"{actor.name} on {actor.island?.name} ({actor.island?.reiki} reiki) {(due.Contains(id) ? "lacks" : "has")} {BuffInfo.Find(id)?.name} ({id}).";
            }
        }
    }

    /// <summary>
    /// The guard is appended after the filter, so a rebirth building still gives its guard but not
    /// its teams. Empty places come through as 0. Repeats must stay in, because FaultsOfPlaces
    /// counts them to find people with two tasks.
    /// </summary>
    private static IEnumerable<int> PostsOf(GSWorld world) =>
    [
        .. world.islands.Values.SelectMany(static it => it.buildMgr.buildMap.Values)
            .SelectMany(static it => it.produceMap.Values.Where(_ => !it.IsRebirthBuild).SelectMany(static team => team.actorId).Append(it.guardId)),
        .. world.forces.Values.SelectMany(static it => it.exploreActorList),
    ];

    // Parties at sea carry their dead until they are home.
    private static IEnumerable<int> TasksOf(GSWorld world) =>
    [
        .. PostsOf(world),
        .. world.mapFight.Values.SelectMany(static it => it.actorList),
        .. world.entities.SelectMany(static it => it.relicExploreActors).Select(static it => it.id),
    ];

    private static IEnumerable<string> FaultsOfItems(GSWorld world)
    {
        // Gathers the items of all stores, so that the check after the loop finds an id that lies
        // with two owners, or both in a bag and among the equipment.
        List<GSItem> all = [];
        foreach (var store in world.forces.Values.Select(static it => it.itemMgr).Concat(world.actors.Select(static it => it.itemMgr)))
        {
            foreach (var item in store.mapBag.Values.Concat(store.mapEquip.Values))
            {
                all.Add(item);
                // An item must name the owner of the store it lies in, and 0 for the kind of owner
                // that the store lacks.
                if (item.num < 1 || item.playerId != (store.player?.id ?? 0) || item.forceId != (store.force?.id ?? 0))
                {
                    yield return $"{item.num} {item.proto.name} of {item.playerId} and {item.forceId} lie with {store.player?.name ?? store.force?.name}.";
                }
            }
        }

        foreach (var fault in Doubles("item", all.Select(static it => it.id)))
        {
            yield return fault;
        }
    }

    /// <summary>
    /// Gives one sentence for each repeated id: the actor ids 4, 7, 4 give only "There are 2 of
    /// actor 4."
    /// </summary>
    private static IEnumerable<string> Doubles(string what, IEnumerable<int> ids) =>
        ids.GroupBy(static id => id).Where(static same => same.Count() > 1).Select(same => $"There are {same.Count()} of {what} {same.Key}.");
}
