namespace Cangming.World;

/// <summary>Who leads the force, and who follows.</summary>
partial class GSForce
{
    public void SetActorLeader(GSActor? actor) => throw new NotImplementedException();

    /// <summary>The succession: whom the player named, else the heir; without one the force ends.</summary>
    public void SetActorLeader() => throw new NotImplementedException();

    /// <summary>The heir, whatever the player has named.</summary>
    public GSActor? SelectNextLeader() => throw new NotImplementedException();
    public void SetNextActorLeaderId(int actorId) => throw new NotImplementedException();
}
