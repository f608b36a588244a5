namespace Cangming.World;

/// <summary>Who sees whom across the sea.</summary>
partial class GSIsland
{
    /// <summary>The islands in view; the list is the island's own and not to be changed.</summary>
    public List<GSIsland> GetIslandsInFov() => throw new NotImplementedException();

    /// <summary>Whether this island sees the other, which may not see this one.</summary>
    public bool IsInFov(GSIsland other) => throw new NotImplementedException();

    /// <summary>Appends, each once, the forces with an island that sees this one.</summary>
    public void GetCanSeeMeForce(List<GSForce> ret) => throw new NotImplementedException();
    public bool IsForceCanSeeMe(GSForce f) => throw new NotImplementedException();
    public GSIsland? GetRandomForceIslandInFov(int forceFilterFlag) => throw new NotImplementedException();

    /// <summary>An island nearby of another force of the world, never of the player's family.</summary>
    public GSIsland? GetNearOtherForceIsland() => throw new NotImplementedException();

    /// <summary>Appends, each once, the forces that own islands around this one, its own among them.</summary>
    public void GetNearForce(int range, List<GSForce> ret) => throw new NotImplementedException();
}
