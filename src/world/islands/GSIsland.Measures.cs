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
}
