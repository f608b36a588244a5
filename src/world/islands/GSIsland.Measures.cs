namespace Cangming.World;

/// <summary>What the island is worth.</summary>
partial class GSIsland
{
    public int GetPower()
    {
        var power = 0;
        foreach (var actor in actors)
        {
            power += actor.GetRealmPower();
        }

        return power;
    }

    public int GetScore() => freeMortalsNum / 10000 + size * 100000;

    /// <summary>From 1 on, another force's island is full.</summary>
    public float GetActorCountFillRate() => actors.Count * tmpl.NpcMaxAllocateActorsNumRecip;

    /// <summary>Both bounds count.</summary>
    public int GetRealmActorsNum(int minRealm, int maxRealm) => actors.Count(it => it.realm >= minRealm && it.realm <= maxRealm);

    /// <summary>Its people by stage, for the log.</summary>
    public string GetAllActorsRealmInfo() => string.Format(
        force?.homeCenterIslandId == id
            ? "岛屿(基地):{0},凡人-{1},练气-{2},筑基-{3},金丹-{4},元婴-{5},化神-{6},岛屿模板[{7}]"
            : "岛屿:{0},凡人-{1},练气-{2},筑基-{3},金丹-{4},元婴-{5},化神-{6},岛屿模板[{7}]",
        name, GetRealmActorsNum(int.MinValue, 0), GetRealmActorsNum(1, 10), GetRealmActorsNum(11, 14),
        GetRealmActorsNum(15, 18), GetRealmActorsNum(19, 22), GetRealmActorsNum(23, int.MaxValue), tmpl.id);
}
