namespace Cangming.World;

/// <summary>Death, what is left behind, and who comes back.</summary>
partial class GSActor
{
    public void OnDying(int dyingType) => throw new NotImplementedException();
    public void OnDead() => throw new NotImplementedException();
    public void TryReborn() => throw new NotImplementedException();
    public bool DistributeLegacy(int type) => throw new NotImplementedException();
    public void AllItemToForce() => throw new NotImplementedException();
    public void AllItemToOthers(List<int> others) => throw new NotImplementedException();
    public void AddChild(GSActor child) => throw new NotImplementedException();
    public bool HasChild() => throw new NotImplementedException();
    public void SetReborn(bool can) => throw new NotImplementedException();
    public void RebornRoot(GSActor oldActor, UnitCreateTmpl createTmpl) => throw new NotImplementedException();
    public void RebornTalent(GSActor oldActor, UnitCreateTmpl createTmpl) => throw new NotImplementedException();
}
