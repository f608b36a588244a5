namespace Cangming.World;

/// <summary>The people on the island, in the order in which they came.</summary>
partial class GSIsland
{
    public void AddActor(GSActor actor) => throw new NotImplementedException();
    public void RemoveActor(GSActor actor) => throw new NotImplementedException();
    public void RemoveAllActor() => throw new NotImplementedException();
    public void MoveActorToOther(GSForce? sendForce) => throw new NotImplementedException();
    public GSActor? FindActor(int actorId) => throw new NotImplementedException();
    public List<GSActor> GetActorList() => throw new NotImplementedException();
    public int GetActorCount() => throw new NotImplementedException();
}
