/*
 * Makes fighters out of monster groups and lets them raid islands. CreateFightMonster also serves
 * island defence and MonsterFight. In a raid the monsters are side 1 and the island's people side
 * 2; TakeSpoilsOf or SufferRaid applies the outcome and returns the text for the force. Clear
 * comes last, since the text and the mail's fightId come from the shared fight state.
 */
namespace Cangming.World;

/// <summary>Monsters that come to fight.</summary>
partial class GSFightMgr
{
    private const float PlunderOfMonsters = 0.2f;

    /// <summary>The fighters of a monster group; null when nobody comes.</summary>
    public static List<GSActor>? CreateFightMonster(GSWorld world, int id)
    {
        var kinds = MonsterGroup.Find(id)?.DrawMonsters(GSWorld.ran) ?? [];
        if (kinds.Length == 0)
        {
            return null;
        }

        var monsters = new List<GSActor>(kinds.Length);
        for (var i = 0; i < kinds.Length; i++)
        {
            // Ids follow the position in the draw, so an unknown kind leaves a gap: with the
            // second of three unknown, the offsets are 1 and 3. If all are unknown the list is
            // empty rather than null, which is why callers test Count. Ids above
            // FightMonsterStartId are also how Describe tells monsters apart.
            if (UnitCreateTmpl.Find(kinds[i]) is { } row)
            {
                monsters.Add(new GSActor(world, FightMonsterStartId + 1 + i, row, row.mosterName, 0, 0, null));
            }
        }

        return monsters;
    }

    /// <summary>
    /// Looks the island up in the force's own world; without a force or an island the raid does not
    /// take place.
    /// </summary>
    public static void MonsterAttackIsland(GSForce? force, int groupId, int islandId) =>
        MonsterAttackIsland(force, groupId, force?.world.GetIsland(islandId));

    /// <summary>Lets monsters raid an island, and tells its force what came of it.</summary>
    public static void MonsterAttackIsland(GSForce? force, int groupId, GSIsland? island)
    {
        if (force == null || island == null || CreateFightMonster(force.world, groupId) is not { Count: > 0 } monsters)
        {
            return;
        }

        var defenders = island.actors.FindAll(static actor => DefenceRules.Admits(actor.state));
        if (defenders.Count == 0)
        {
            CreateFightId();    // the report needs one of its own, though nobody fights
        }

        // FightResult answers for side 1, here the monsters, so the island is held when it says
        // false.
        var isHeld = !FightResult(force, null, monsters, defenders, 1, 0);
        var text = isHeld ? TakeSpoilsOf(monsters, force, island) : SufferRaid(force, island);
        force.PushShowMessage(text, GSConstants.SMT_Island);
        force.AddFightMail(fightId, isHeld, $"守护{island.name}战报", text);
        Clear();
    }

    private static string TakeSpoilsOf(List<GSActor> monsters, GSForce force, GSIsland island)
    {
        FightReward(null, force, monsters, false, true);
        var spoils = GetSpoilsString();
        return $"{island.name}成功抵御了袭击{(spoils == "" ? "" : $"，获得：{spoils}")}";
    }

    private static string SufferRaid(GSForce force, GSIsland island)
    {
        // Only the home island has stores taken from it, and this is done before the island may
        // change hands below.
        if (island.id == force.homeCenterIslandId)
        {
            FightPlunder(null, force, PlunderOfMonsters, true);
        }

        var text = $"{island.name}被袭击";
        // The last island is raided but stays with its force; from two islands on, the raided one
        // is lost.
        if (force.islands.Count > 1)
        {
            text = $"{island.name}被占领";
            // People are moved to other islands first; RemoveAllActor would otherwise leave nobody
            // to move.
            island.MoveActorToOther(null);
            island.RemoveAllActor();
            island.SetHostForce(0, false);
        }

        var losses = GetSpoilsString();
        return text
            + (deadList2.Count == 0 ? "" : $"，{GetNames(deadList2)}死亡")
            + (losses == "" ? "" : $"，我方失去：{losses}");
    }
}
