namespace Cangming.World;

/// <summary>Who belongs to the force.</summary>
partial class GSForce
{
    public void AddActor(GSActor actor) => throw new NotImplementedException();
    public void RemoveActor(GSActor actor) => throw new NotImplementedException();

    /// <summary>The member with that id.</summary>
    public GSActor? FindActor(int actorId) => throw new NotImplementedException();
    public List<GSActor> GetActors() => actors;

    /// <summary>Frees a member from its building, if it works in one.</summary>
    public void BuidlActorDead(GSActor actor) => throw new NotImplementedException();

    /// <summary>Answers the window that looks at an island: the island, its people, and who they are.</summary>
    public void LookIslandInfo(int islandId) => throw new NotImplementedException();
}
