/*
 * Carries one fight over an island through to its consequences; an instance serves a single call
 * of Run. Run gathers defenders, lets GSFightMgr decide, and on a victory Win either hands the
 * island over through Occupy or only plunders it; Report comes last. The dead lists and spoils
 * live in GSFightMgr's static state until the caller clears them. The one result passed back is
 * team.isBack, which Occupy sets to false so that the team stays.
 */
namespace Cangming.World;

/// <summary>A team against an island: the fight, and what becomes of the island and its people.</summary>
sealed partial class IslandFight(GSFightTeamData team, GSForce attackForce, GSIsland island, List<GSActor> attackers)
{
    private const float Loot = 0.2f;
    private const float LootOfConquest = 0.5f;

    private readonly GSWorld world = island.world;
    /// <summary>
    /// Taken before the fight, because Occupy gives the island a new host while the messages and
    /// the report still concern the former one.
    /// </summary>
    private readonly GSForce? defenseForce = island.force;
    /// <summary>
    /// Turns false when the island's monsters stand in for absent people; it then changes the
    /// reward and keeps ShowLosses from moving anyone.
    /// </summary>
    private bool isAgainstPeople = true;
    private bool isWon;
    private int fightId;

    public void Run()
    {
        var defenders = GetDefenders();
        var isFought = defenders.Count > 0;
        // The attackers go in as a copy, so that whatever happens to that list, Occupy can still
        // settle every survivor of the whole team.
        isWon = GSFightMgr.FightResult(attackForce, defenseForce, [.. attackers], defenders, 1, 0);

        // A raid without a fight has a report too, which must not share its id with another one.
        fightId = isFought ? GSFightMgr.fightId : GSFightMgr.CreateFightId();
        if (isWon)
        {
            Win();
        }
        else if (!attackForce.isPlayerForce && defenseForce != null)
        {
            // A successful defence is rewarded only against forces other than the player's.
            GSFightMgr.FightReward(null, defenseForce, GSFightMgr.deadList1, true, true);
        }

        Report();
    }

    /// <summary>Who is at home, or else, against the player's family, what lives there.</summary>
    private List<GSActor> GetDefenders()
    {
        var defenders = island.actors.FindAll(it => !it.IsDead && DefenceRules.Admits(it.state));
        // Monsters step in only against the player's family; other attackers meet an empty side,
        // and isFought stays false.
        if (defenders.Count == 0 && attackForce.isPlayerForce
            && GSFightMgr.CreateFightMonster(world, island.tmpl.monsterGroupId) is { Count: > 0 } monsters)
        {
            isAgainstPeople = false;
            return monsters;
        }

        return defenders;
    }

    private void Win()
    {
        if (attackForce.isPlayerForce)
        {
            GSFightMgr.FightReward(null, attackForce, GSFightMgr.deadList2, isAgainstPeople, true);
        }

        // The player's family cannot lose its last island: with one left, even an attack meant to
        // conquer ends as plunder.
        var isLastOfFamily = defenseForce is { isPlayerForce: true, islands.Count: < 2 };
        var isHome = defenseForce?.homeCenterIslandId == island.id;
        // Has to come before Occupy, which empties the island whose people are walked through
        // here.
        ShowLosses();
        if (team.isAttack && !isLastOfFamily)
        {
            Occupy(isHome);
        }
        else
        {
            Tell($"{island.name}被掠夺");
            if (isHome)
            {
                GSFightMgr.FightPlunder(attackForce, defenseForce, Loot, true);
            }
        }
    }

    private void ShowLosses()
    {
        if (team.isAttack && isAgainstPeople && defenseForce is { islands.Count: >= 2 })
        {
            island.MoveActorToOther(attackForce);
        }
        else if (defenseForce is not { isPlayerForce: true })
        {
            foreach (var actor in island.actors)
            {
                attackForce.SendRemoveActor(actor.id);
            }
        }

        foreach (var dead in GSFightMgr.deadList2)
        {
            attackForce.SendRemoveActor(dead.id);
            defenseForce?.SendRemoveActor(dead.id);
        }
    }

    private void Occupy(bool isHome)
    {
        Tell($"<color=#409820><link=island:{island.id}>{island.name}</link></color>被占领");
        if (isHome)
        {
            // isHome is true only when there is a defending force, so it is not null here. The
            // player's family loses a share of 0.2, others 0.5.
            GSFightMgr.FightPlunder(attackForce, defenseForce, defenseForce!.isPlayerForce ? Loot : LootOfConquest, true);
        }

        // Walks a copy, so that a defection may change the island's own list.
        foreach (var actor in island.actors.ToArray())
        {
            actor.DefectForce();
        }

        island.RemoveAllActor();
        // The former people are gone and the host is changed before the surviving attackers
        // settle, so RemoveAllActor does not touch them.
        island.SetHostForce(attackForce.id, true);
        foreach (var actor in attackers)
        {
            if (!actor.IsDead)
            {
                actor.SetIsland(island);
                defenseForce?.PushActorData(actor);
            }
        }

        team.isBack = false;
    }

    private void Tell(string message)
    {
        if (defenseForce is { isPlayerForce: true })
        {
            defenseForce.PushShowMessage(message, GSConstants.SMT_Island);
        }
    }
}
