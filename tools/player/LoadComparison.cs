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
            : $"Saved: {before.Except(after).FirstOrDefault() ?? "nothing"}. Loaded: {after.Except(before).FirstOrDefault() ?? "nothing"}.";
    }

    private static IEnumerable<string> Facts(GSWorld world) =>
    [
        .. world.actors.Where(static it => !it.IsDead).Select(static it =>
            $"{it.name} ({it.id}) of force {it.forceId} on island {it.islandId}, realm {it.realm}, state {it.state}, spouse {it.spouse}, "
            + $"{it.money} stones, {it.itemMgr.mapBag.Count} and {it.itemMgr.mapEquip.Count} items"),
        .. world.entities.Where(static it => !it.IsDestoryed).Select(static it => $"{it.tmpl.name} ({it.id})"),
        .. world.islands.Values.Select(static it => $"{it.name} of force {it.forceId} with {it.buildMgr.buildMap.Count} buildings"),
        .. world.forces.Values.Select(static it =>
            $"{it.name} led by {it.actorLeaderId}, {it.actors.Count} members, {it.waitRecruitActors.Count} waiting, {it.money} stones"),
        .. world.mapFight.Values.Select(it => $"team {it.id} of {string.Join(' ', it.GetActors(world).Select(static actor => actor.id))} until {it.endTime}"),
    ];
}
