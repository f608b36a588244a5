/*
 * Checks a ClientCopy against the live family that it was told about. FindDifference goes from the
 * family's own record to its people, islands, quest, shop, teams and entities, and stops at the
 * first mismatch. RecordComparison does the comparing and returns the path and both values, to
 * which a name is prefixed here. The copy must have merged its waiting messages first, or it will
 * seem to lag behind.
 */
namespace Cangming.Player;

/// <summary>Whether a window that was told of every change knows its family, people, islands and buildings as they are.</summary>
public static class CopyComparison
{
    /// <summary>Names the first thing that the window has wrong; null when there is none.</summary>
    public static string? FindDifference(GSForce family, ClientCopy copy)
    {
        var force = family.GetSnapData();
        var difference = Find("family", force, copy.Force)
            ?? FindAmongMembers(family, copy)
            ?? family.islands.Select(island => FindOnIsland(island, copy)).FirstOrDefault(it => it != null)
            ?? FindElsewhere(family, copy);
        // The snapshot goes back to the cache only now, when nothing reads it any more; the
        // difference is already text.
        DataObjectCache<ForceData>.Put(force);
        return difference;
    }

    /// <summary>The shop, the quest, and what moves or lies on the sea.</summary>
    private static string? FindElsewhere(GSForce family, ClientCopy copy)
    {
        var world = family.world;
        // Without a current quest this part is skipped, whatever the copy holds.
        var quest = family.curQuest.Values.FirstOrDefault() is not { } current ? null
            : copy.Quest?.id != current.id || copy.Quest.num != current.num ? $"The window knows quest {copy.Quest}, and not {current.id} with {current.num}." : null;
        return quest
            ?? (RecordComparison.Find(family.shopItemList, copy.Shop) is { } offer ? $"shop{offer}" : null)
            ?? FindIds("teams", world.mapFight.Keys, copy.Teams.Keys)
            ?? FindIds("entities", world.entities.Select(static it => it.id), copy.Entities.Keys);
    }

    /// <summary>
    /// Both sides are sorted, so order does not matter but number does: 1, 1 differs from 1.
    /// </summary>
    private static string? FindIds(string what, IEnumerable<int> expected, IEnumerable<int> actual) =>
        RecordComparison.Find(expected.Order().ToList(), actual.Order().ToList()) is { } difference ? what + difference : null;

    private static string? FindAmongMembers(GSForce family, ClientCopy copy)
    {
        List<GSActor> people = [.. family.actors, .. family.waitRecruitActors];
        // The copy may hold actors of other forces, so only those with the family's id count.
        // Candidates waiting for recruitment are expected among them.
        var known = copy.Actors.Values.Count(it => it.forceId == family.id);
        // Equal counts rule out people too many; the search by id then finds anyone missing, whose
        // record is null.
        return known != people.Count
            ? $"The window knows {known} people of {people.Count}."
            : people.Select(actor => Find(actor.name, actor.GetSnapData(), copy.Actors.GetValueOrDefault(actor.id)))
                .FirstOrDefault(it => it != null);
    }

    private static string? FindOnIsland(GSIsland island, ClientCopy copy)
    {
        var expected = island.GetSnapData().CopyForSend();
        if (copy.Islands.GetValueOrDefault(island.id) is not { } known)
        {
            return $"The window does not know {island.name}.";
        }

        // The list in the held island may be out of date, as later building messages change only
        // Builds, so it is filled anew from there. Arrange sorts and removes, hence the clones:
        // comparing must not change the copy.
        var held = known.Clone();
        held.ClearBuilds();
        held.builds.AddRange(copy.Builds.Values.Where(it => it.islandId == island.id).Select(static it => it.Clone()));
        return Find(island.name, Arrange(expected), Arrange(held));
    }

    // A team that nobody has made use of yet is as good as none.
    private static IslandData Arrange(IslandData island)
    {
        // Lists are compared position by position, so both sides need the same order.
        island.builds.Sort(static (a, b) => a.buildId.CompareTo(b.buildId));
        // The copy may lack such a team because no message has told of it. An empty actorId list
        // also counts as unused.
        island.builds.ForEach(static build => build.produces.RemoveAll(static it => it.produceId == 0 && it.actorId.All(static id => id == 0)));
        return island;
    }

    private static string? Find(string name, DataObject expected, DataObject? actual) =>
        RecordComparison.Find(expected, actual) is { } difference ? $"{name}{difference}" : null;
}
