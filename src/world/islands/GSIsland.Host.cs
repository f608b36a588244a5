namespace Cangming.World;

/// <summary>Whose island it is.</summary>
partial class GSIsland
{
    public void SetHostForce(int newHostForceId, bool isAttack) => throw new NotImplementedException();
    public void SetHostActor(int newHostActorId) => throw new NotImplementedException();
    public GSForce? GetHostForce() => throw new NotImplementedException();
    public string GetHostForceName() => throw new NotImplementedException();
    public void OnAttackedBy(GSForce f) => throw new NotImplementedException();
}
