namespace Cangming.Player;

/// <summary>Whether a loaded world has all that lived in the saved one, in its place, and nothing that was finished.</summary>
public static class LoadComparison
{
    /// <summary>Names the first difference; null when there is none.</summary>
    public static string? FindDifference(GSWorld saved, GSWorld loaded)
    {
        HashSet<string> before = [.. Facts(saved)];
        HashSet<string> after = [.. Facts(loaded)];
        return before.SetEquals(after) ? null
            : $"Saved: {before.Except(after).Min(StringComparer.Ordinal) ?? "nothing"}. Loaded: {after.Except(before).Min(StringComparer.Ordinal) ?? "nothing"}.";
    }

    private static IEnumerable<string> Facts(GSWorld world) =>
    [
        .. world.actors.Where(static it => !it.IsDead).Select(static it =>
            $"{it.name} ({it.id}) of force {it.forceId} on island {IslandOf(it)}, realm {it.realm}, state {it.state}, spouse {it.spouse}, "
            + $"{it.money} stones, {it.itemMgr.mapBag.Count} and {it.itemMgr.mapEquip.Count} items"),
        .. world.entities.Where(static it => !it.IsDestoryed).Select(static it => $"{it.tmpl.name} ({it.id})"),
        .. world.islands.Values.Select(static it => $"{it.name} of force {it.forceId} with {it.buildMgr.buildMap.Count} buildings"),
        .. world.forces.Values.Select(static it =>
            $"{it.name} led by {it.actorLeaderId}, {it.actors.Count(static actor => IslandOf(actor) > 0)} at home of {it.actors.Count + it.waitRecruitActors.Count}, {it.money} stones"),
        .. world.mapFight.Values.Select(it => $"team {it.id} of {string.Join(' ', it.GetActors(world).Select(static actor => actor.id))} until {it.endTime}"),
    ];

    // Loading sends home those whose island has changed hands; who has no home then comes back as a candidate.
    private static int IslandOf(GSActor actor) =>
        actor.island == null || actor.island.force == actor.force ? actor.islandId : actor.force?.homeCenterIslandId ?? 0;
}
