namespace Cangming.World;

/// <summary>Ores, and the mortals and building places that the land offers.</summary>
partial class GSIsland
{
    public void SetOreCount(int index, int v) => throw new NotImplementedException();
    public void ModOreCount(int index, int v) => throw new NotImplementedException();
    public void SetOreMiningProgress(int index, int v) => throw new NotImplementedException();
    public void ModOreMiningProgress(int index, int v) => throw new NotImplementedException();
    public void SetMortalsCount(int newMortalsCount) => throw new NotImplementedException();
    public void GrowMortalsCount() => throw new NotImplementedException();
    public void UpdateMaxActorNum() => throw new NotImplementedException();
    public V2Int32 RandomResourceSite(int siteType) => throw new NotImplementedException();
}
