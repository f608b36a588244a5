namespace Cangming.World;

/// <summary>The islands of the force, in the order in which it gained them.</summary>
partial class GSForce
{
    public readonly Dictionary<int, int> buildLimit = [];   // buildings by kind, for the limits of the whole force => throw new NotImplementedException();

    public void AddIsland(GSIsland island) => throw new NotImplementedException();
    public void RemoveIsland(GSIsland island) => throw new NotImplementedException();
    public void UpdateTotalIslandAreaSize() => throw new NotImplementedException();
    public int SelectNextHomeCenterIsland() => throw new NotImplementedException();
    public void SetHomeCenter(GSIsland? island) => throw new NotImplementedException();
    public void SetHomeCenterIsland(int islandId) => throw new NotImplementedException();
    public GSIsland? GetHomeCenterIsland() => throw new NotImplementedException();
    public GSIsland? GetMaxSizeIsland() => throw new NotImplementedException();

    /// <summary>Where a new member is to live.</summary>
    public GSIsland? GetNewActorToIsland() => throw new NotImplementedException();

    /// <summary>The first island with room for one more.</summary>
    public GSIsland? FindSpaceIsland() => throw new NotImplementedException();
    public List<GSIsland> GetIslandList() => islands;
    public int GetIslandCount() => islands.Count;
}
