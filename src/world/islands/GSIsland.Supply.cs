namespace Cangming.World;

/// <summary>How the islands of the other forces are kept peopled.</summary>
partial class GSIsland
{
    /// <summary>Fills the gaps; gives how many new people that took.</summary>
    public int TrySupplementaryNpcActor() => throw new NotImplementedException();
    public int TrySupplementaryNpcActorFromDispatch(int minRealm, int maxRealm, int supplementaryNum) => throw new NotImplementedException();
    public int TryDispatchSupplementaryNpcActorToIsland(int minRealm, int maxRealm, int supplementaryNum, GSIsland targetIsland) => throw new NotImplementedException();
    public void TrySupplementaryNpcActorFromCreate(int realm, int needSupplementaryNum) => throw new NotImplementedException();
    public int GetRealmActorsNum(int minRealm, int maxRealm) => throw new NotImplementedException();
    public int GetCanSupplementaryActorCount(int realm) => throw new NotImplementedException();
    public bool TrySupplementaryCreateActorOnInitForce(int realm) => throw new NotImplementedException();
    public void SupplementaryCreateActorOnInitForce(int realm, int needSupplementaryNum) => throw new NotImplementedException();
}
