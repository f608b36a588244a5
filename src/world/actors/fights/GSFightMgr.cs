namespace Cangming.World;

/// <summary>
/// Fights out every fight of the world, one at a time and at once. What it leaves behind (the dead, the spoils,
/// the replay) is there until <see cref="Clear"/> or the next fight.
/// </summary>
public static partial class GSFightMgr
{
    public const int MaxFightActor = 10;                // of a side
    public const int FightMonsterStartId = 100000000;
    public const int MaxFightMailNum = 15;

    private const int FullShare = 10000;

    public static int fightId { get; private set; }
    public static S2C_FightResult? fightMsg { get; private set; }
    public static int rewardMoney { get; private set; }

    /// <summary>Items won or lost, by template.</summary>
    public static OrderedDictionary<int, int> mapItem { get; } = [];

    public static List<GSActor> deadList1 { get; } = [];
    public static List<GSActor> deadList2 { get; } = [];

    /// <summary>Both sides, in the order in which they act.</summary>
    internal static List<GSActor> allActor { get; } = [];

    public static int CreateFightId() => ++fightId;

    public static int GetFightId() => fightId;

    public static void UpdateFightId(int id) => fightId = id;

    /// <summary>
    /// Side 1 against side 2; true when side 1 won. Reorders the lists and cuts them to the fighters:
    /// pass lists of your own. <paramref name="deadRatio"/> scales the losers' risk of death,
    /// <paramref name="addHP"/> is the share of their life that the living get back.
    /// Without anybody on a side there is no fight, and no new fight id.
    /// </summary>
    public static bool FightResult(GSForce? force1, GSForce? force2, List<GSActor> actorList1, List<GSActor> actorList2,
        float deadRatio, float addHP)
    {
        Clear();
        if (actorList1.Count == 0 || actorList2.Count == 0)
        {
            return actorList2.Count == 0;
        }

        FightPrepare(actorList1, actorList2);
        var replay = CreateFightResultMsg(actorList1, actorList2);
        var winner = StartFight(actorList1, actorList2);
        var isWon = winner == 1;
        if (winner != 0)
        {
            CheckDead(isWon ? actorList2 : actorList1, isWon ? actorList1[0] : actorList2[0], deadRatio, isWon ? deadList2 : deadList1);
            TellOutcome(actorList1, isWon);
            TellOutcome(actorList2, !isWon);
        }

        if (addHP > 0)
        {
            FightEndAddHP(actorList1, addHP);
            FightEndAddHP(actorList2, addHP);
        }

        foreach (var actor in allActor)
        {
            actor.SetFightTeam(0);
            actor.RemoveAllRoundBuff();
            actor.ClearSkillCoolDown();
        }

        replay.bSucess = isWon == replay.isAttack;
        KeepReplay(force1, replay);
        KeepReplay(force2, replay);
        return isWon;
    }

    /// <summary>Decides whether the beaten fighter dies, which a talisman may prevent.</summary>
    public static bool CheckDead(GSActor loser, GSActor winner, float deadRatio)
    {
        if (deadRatio <= 0)
        {
            return false;
        }

        var die = RoleState.GetRealm(winner.realm)?.fight_diePro ?? 0;
        if (RoleState.GetRealm(loser.realm) is { } row)
        {
            die -= row.fight_livePro + loser.itemMgr.UseSymbolFightLivePro();
        }

        if (!GSWorld.ran.Hits((int)(die * deadRatio)))
        {
            return false;
        }

        loser.OnDying(EventProc.kTrigType_Actor_BattleLoseDead);
        return true;
    }

    /// <summary>Gives the living a share of their full life back.</summary>
    public static void FightEndAddHP(List<GSActor> actors, float rate)
    {
        foreach (var actor in actors)
        {
            if (!actor.IsDead && !actor.isDying)
            {
                actor.ChangeHP((int)(actor.attValue[AttrShowType.attr_hp_max] * rate));
            }
        }
    }

    /// <summary>A trial fight of the people at home against those of an island; nobody dies of it.</summary>
    public static void TestFight(GSForce force, int islandId)
    {
        if (force.islands is [GSIsland home, ..] && force.world.GetIsland(islandId) is { } other)
        {
            FightResult(force, null, [.. home.actors], [.. other.actors], 0, 0);
            Clear();
        }
    }

    /// <summary>Forgets the dead and the spoils; the fight's id and its replay stay.</summary>
    public static void Clear()
    {
        rewardMoney = 0;
        mapItem.Clear();
        deadList1.Clear();
        deadList2.Clear();
        allActor.Clear();
        targetList.Clear();
        hitTargetMap.Clear();
        critTargetMap.Clear();
    }

    private static void CheckDead(List<GSActor> losers, GSActor winner, float deadRatio, List<GSActor> dead)
    {
        foreach (var loser in losers)
        {
            if (loser.attValue[AttrShowType.attr_hp] <= 0 && CheckDead(loser, winner, deadRatio))
            {
                dead.Add(loser);
            }
        }
    }

    private static void TellOutcome(List<GSActor> actors, bool isWon)
    {
        for (var i = actors.Count - 1; i >= 0; i--)
        {
            var events = actors[i].world.eventProc;
            if (isWon)
            {
                events.OnBattleWin(actors[i]);
            }
            else
            {
                events.OnBattleLose(actors[i]);
            }
        }
    }

    private static void KeepReplay(GSForce? force, S2C_FightResult replay)
    {
        if (force is { isPlayerForce: true })
        {
            force.AddFightResult(fightId, replay);
        }
    }
}
