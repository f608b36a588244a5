namespace Cangming.World;

/// <summary>What buildings do for the people of the island, and who works in them or guards them.</summary>
partial class GSBuildMgr
{
    public void IslandActorAddBuff(GSBuild? build, BuildingInfo? proto) => throw new NotImplementedException();
    public void IslandActorRemoveBuff(GSBuild? build, BuildingInfo? proto) => throw new NotImplementedException();
    public void ActorAddBuildBuff(GSActor? actor) => throw new NotImplementedException();
    public void ActorRemoveBuildBuff(GSActor? actor) => throw new NotImplementedException();
    public void CancelActor(GSActor actor) => throw new NotImplementedException();
    public void RemoveAllBuildActor(bool isSend) => throw new NotImplementedException();
    public void RemoveRebornBuildActor() => throw new NotImplementedException();
    public void ChangeGuard(GSForce force, int buildId, int actorId) => throw new NotImplementedException();
}
