namespace Cangming.Player;

/// <summary>Whether a loaded world has all that lived in the saved one, in its place, and nothing that was finished.</summary>
public static class LoadComparison
{
    /// <summary>Names the first difference; null when there is none.</summary>
    public static string? FindDifference(GSWorld saved, GSWorld loaded) => Compare(Facts(saved), Facts(loaded));

    /// <summary>
    /// The same for what loading works out anew: where it differs, the saved world had drifted from what it is made of.
    /// Not for a family that gets rubbish, with strangers on its islands and a warehouse out of nothing.
    /// </summary>
    public static string? FindDrift(GSWorld saved, GSWorld loaded) => Compare(DerivedFacts(saved), DerivedFacts(loaded));

    private static string? Compare(IEnumerable<string> saved, IEnumerable<string> loaded)
    {
        HashSet<string> before = [.. saved];
        HashSet<string> after = [.. loaded];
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

    private static IEnumerable<string> DerivedFacts(GSWorld world) =>
    [
        .. world.actors.Where(static it => !it.IsDead).SelectMany(static it => it.attValue.Select((value, i) =>
            $"{it.name} ({it.id}) of force {it.forceId}, realm {it.realm}, state {it.state}, has {value} of attribute {i}")),
        .. world.actors.Where(static it => !it.IsDead).Select(static it =>
            $"{it.name} ({it.id}) has aptitude {it.flair}, practises {it.skillExpSpeed} faster, with buffs {Buffs(it)}"),
        .. world.islands.Values.Select(static it =>
            $"{it.name} has {it.reiki} of {it.reikiMax} reiki, +{it.reikiRecover} -{it.reikiCost}, and room for {it.maxActorNum}"),
        .. world.forces.Values.Select(static it => $"{it.name} has room for {it.itemMgr.maxSize} items"),
    ];

    private static string Buffs(GSActor actor) =>
        string.Join(' ', actor.mapBuff.Values.Select(static it => $"{it.typeId}×{it.warpTimes}").Order(StringComparer.Ordinal));

    // Loading sends home those whose island has changed hands; who has no home then comes back as a candidate.
    private static int IslandOf(GSActor actor) =>
        actor.island == null || actor.island.force == actor.force ? actor.islandId : actor.force?.homeCenterIslandId ?? 0;
}
