namespace Cangming.World;

/// <summary>Where an actor lives and whom it belongs to.</summary>
partial class GSActor
{
    public void SetIsland(int newIslandId) => throw new NotImplementedException();
    public void SetIsland(GSIsland? newIsland) => throw new NotImplementedException();
    public void SetForce(int newForceId) => throw new NotImplementedException();
    public void SetForce(GSForce? newForce) => throw new NotImplementedException();
    public void SetForceRecruit(int recruitForceId) => throw new NotImplementedException();
    public bool LeaveForce() => throw new NotImplementedException();
    public bool DefectForce() => throw new NotImplementedException();
    public void ChangePosition(byte p) => throw new NotImplementedException();
}
