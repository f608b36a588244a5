namespace Cangming.World;

/// <summary>What a fight yields and costs.</summary>
partial class GSFightMgr
{
    /// <summary>The fighters of a monster group; null when nobody comes.</summary>
    public static List<GSActor>? CreateFightMonster(GSWorld world, int id) => throw new NotImplementedException();

    /// <summary>Gives the spoils of the beaten to the actor or, without one, to the force.</summary>
    public static void FightReward(GSActor? actor, GSForce? force, List<GSActor> actorList, bool isRole, bool bClear) => throw new NotImplementedException();
    public static void AddRewardItem(int id, int num) => throw new NotImplementedException();
    public static void FightPlunder(GSForce? attackForce, GSForce? defenseForce, float ratio, bool checkItem) => throw new NotImplementedException();
    public static void MonsterAttackIsland(GSForce? force, int groupId, GSIsland? island) => throw new NotImplementedException();
    public static void MonsterAttackIsland(GSForce? force, int groupId, int islandId) => throw new NotImplementedException();

    /// <summary>The names of the fallen of side 1.</summary>
    public static string GetDeadListName1() => throw new NotImplementedException();
}
