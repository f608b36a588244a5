namespace Cangming.World;

/// <summary>The player's orders for a building on an island of the force.</summary>
partial class GSForce
{
    public void BuildLevelUp(int islandId, int buildId) => throw new NotImplementedException();
    public void BuildRepair(int islandId, int buildId) => throw new NotImplementedException();
    public void RemoveBuild(int islandId, int buildId) => throw new NotImplementedException();
    public void ChangeBuildGuard(int islandId, int buildId, int actorId) => throw new NotImplementedException();
    public void BuildAutoSupplyReiki(int islandId, int buildId, bool auto) => throw new NotImplementedException();
}
