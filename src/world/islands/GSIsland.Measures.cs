namespace Cangming.World;

/// <summary>What the island is worth.</summary>
partial class GSIsland
{
    public int GetPower() => throw new NotImplementedException();
    public int GetScore() => throw new NotImplementedException();
    public float GetActorCountFillRate() => throw new NotImplementedException();
    public string GetAllActorsRealmInfo() => throw new NotImplementedException();
    public bool ExistForceIslandInRange(int v) => throw new NotImplementedException();
}
