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

    public static int fightId;
    public static S2C_FightResult? fightMsg { get; set; }
    public static int rewardMoney;
    public static readonly OrderedDictionary<int, int> mapItem = [];    // ItemTmpl id → count
    public static bool checkDead;
    public static readonly List<GSActor> deadList1 = [];
    public static readonly List<GSActor> deadList2 = [];
    public static readonly List<GSActor> allActor = [];                 // in the order in which they act
    public static readonly List<GSActor> targetList = [];
    public static readonly HashSet<int> hitTargetMap = [];
    public static readonly HashSet<int> critTargetMap = [];

    public static int CreateFightId() => ++fightId;

    public static int GetFightId() => fightId;

    public static void UpdateFightId(int id) => fightId = id;

    /// <summary>
    /// Side 1 against side 2; true when side 1 won. Reorders the lists and cuts them to the fighters:
    /// pass lists of your own. <paramref name="deadRatio"/> scales the losers' risk of death,
    /// <paramref name="addHP"/> is the share of their life that the living get back.
    /// </summary>
    public static bool FightResult(GSForce? force1, GSForce? force2, List<GSActor> actorList1, List<GSActor> actorList2,
        float deadRatio, float addHP) => throw new NotImplementedException();
    public static void FightPrepare(List<GSActor> actorList1, List<GSActor> actorList2) => throw new NotImplementedException();
    public static void CreateFightResultMsg(List<GSActor> actorList1, List<GSActor> actorList2) => throw new NotImplementedException();
    public static byte StartFight(List<GSActor> actorList1, List<GSActor> actorList2) => throw new NotImplementedException();
    public static bool CheckDead(GSActor loser, GSActor winner, float deadRatio) => throw new NotImplementedException();
    public static void FightEndAddHP(List<GSActor> actors, float rate) => throw new NotImplementedException();
    public static bool IsAllDead(List<GSActor> actors) => throw new NotImplementedException();
    public static GSActor? FindNearActor(GSActor attacker, List<GSActor> otherList) => throw new NotImplementedException();
    public static void TestFight(GSForce force, int islandId) => throw new NotImplementedException();
    public static void Clear() => throw new NotImplementedException();
}
