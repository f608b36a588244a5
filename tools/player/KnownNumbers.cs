/*
 * Supplies candidate numbers for a request's field, chosen by the field's name. For() picks a
 * group, and the helpers roll whether it comes from the family, the whole world or the
 * configuration. The lists are read from the world at each call, so they follow its changes, and
 * they may be empty, which the caller has to handle. All rolls use the random source passed in, so
 * each call may advance it.
 */
namespace Cangming.Player;

/// <summary>Numbers that a field of a request could hold: mostly the family's own, often those of others or of the dead.</summary>
sealed class KnownNumbers(GSWorld world, RandomSource random)
{
    /// <summary>
    /// The second argument is a count, so these are -1 to 13.
    /// </summary>
    private static readonly int[] small = [.. Enumerable.Range(-1, 15)];

    /// <summary>
    /// The world must have its player's family before this is built, and that family is kept from
    /// then on.
    /// </summary>
    private readonly GSForce family = world.playerForce!;

    public int[] For(string field) => field switch
    {
        "actorId" or "srcActorId" or "destActorId" or "marryId" or "man" or "women" or "actors" or "actorsId" or "nextLeaderId" => People(),
        "islandId" => Islands(),
        "buildId" => IsOneIn(3) ? [.. BuildingInfo.configs.Keys] : Builds(),
        "produceId" => [.. MakingItemInfo.configs.Keys],
        "skillId" or "skillTypeId" => Skills(),
        "itemId" or "itemTypeId" or "typeId" => IsOneIn(3) ? [.. ItemTmpl.configs.Keys] : Items(),
        "foceId" or "srcForceId" or "destForceId" => IsOneIn(2) ? [family.id] : [.. world.forces.Keys],
        "relicEntityId" or "entityId" => [.. world.entities.Select(static it => it.id)],
        "id" or "ids" => [.. small, .. family.exploreActorList, .. family.actors.Select(static it => it.id), .. world.mapFight.Keys, .. world.islands.Keys],
        "money" => [0, 1, 100, family.money, family.money + 1],
        _ => small,
    };

    /// <summary>
    /// Half the rolls, 3 to 5, give the family's members; the other three groups get a sixth each.
    /// </summary>
    private int[] People() => random.Next(6) switch
    {
        0 => [.. world.actors.Select(static it => it.id)],
        1 => [.. world.existedActorId],
        2 => [.. family.waitRecruitActors.Select(static it => it.id)],
        _ => [.. family.actors.Select(static it => it.id)],
    };

    private int[] Islands() => IsOneIn(4) ? [.. world.islands.Keys] : [.. family.islands.Select(static it => it.id)];

    /// <summary>
    /// For buildId this is reached two times in three, so 5/9 of those lists are the family's own
    /// buildings and 1/9 are everybody's.
    /// </summary>
    private int[] Builds()
    {
        IEnumerable<GSIsland> islands = IsOneIn(6) ? world.islands.Values : family.islands;
        return [.. islands.SelectMany(static it => it.buildMgr.buildMap.Keys)];
    }

    /// <summary>
    /// Repeats are kept, so a skill that three members have is three times as likely to be picked
    /// from the list.
    /// </summary>
    private int[] Skills() => IsOneIn(3)
        ? [.. SkillInfo.configs.Keys]
        : [.. family.actors.SelectMany(static it => it.mapSkill.Keys.Concat(it.mapFightSkill.Keys))];

    private int[] Items()
    {
        // Half the time, or when nobody is left alive to own anything, the family's warehouse
        // serves.
        if (IsOneIn(2) || world.actors.Count == 0)
        {
            return [.. family.itemMgr.mapBag.Keys];
        }

        IEnumerable<GSActor> owners = IsOneIn(4) ? world.actors : family.actors;
        return [.. owners.SelectMany(static it => it.itemMgr.mapBag.Keys.Concat(it.itemMgr.mapEquip.Keys))];
    }

    private bool IsOneIn(int times) => random.Next(times) == 0;
}
