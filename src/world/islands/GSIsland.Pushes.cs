namespace Cangming.World;

/// <summary>What the window learns of the island.</summary>
partial class GSIsland
{
    /// <summary>The full record, refreshed. The island keeps it: send a copy.</summary>
    public IslandData GetSnapData() => throw new NotImplementedException();
    public void ChangeName(string newIslandName) => throw new NotImplementedException();
    public void PushUpdateActorsCount() => throw new NotImplementedException();
    public void PushUpdateReiki() => throw new NotImplementedException();
    public void PushUpdateMortalsNum() => throw new NotImplementedException();
    public void PushUpdateHostActor() => throw new NotImplementedException();
    public void PushUpdateState() => throw new NotImplementedException();
    public void PushUpdateName() => throw new NotImplementedException();
}
