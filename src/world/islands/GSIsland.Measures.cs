namespace Cangming.World;

/// <summary>What the island is worth.</summary>
partial class GSIsland
{
    public int GetPower()
    {
        int power = 0;
        foreach (GSActor actor in actors)
        {
            power += actor.GetRealmPower();
        }

        return power;
    }

    public int GetScore() => freeMortalsNum / 10000 + size * 100000;

    /// <summary>From 1 on, another force's island is full.</summary>
    public float GetActorCountFillRate() => actors.Count * tmpl.NpcMaxAllocateActorsNumRecip;

    /// <summary>A line for the log.</summary>
    public string GetAllActorsRealmInfo()
    {
        string place = force?.homeCenterIslandId == id ? "岛屿(基地)" : "岛屿";
        return $"{place}:{name},凡人-{GetRealmActorsNum(int.MinValue, 0)},练气-{GetRealmActorsNum(1, 10)},"
            + $"筑基-{GetRealmActorsNum(11, 14)},金丹-{GetRealmActorsNum(15, 18)},元婴-{GetRealmActorsNum(19, 22)},"
            + $"化神-{GetRealmActorsNum(23, int.MaxValue)},岛屿模板[{tmpl.id}]";
    }

    public bool ExistForceIslandInRange(int v) => true;
}
