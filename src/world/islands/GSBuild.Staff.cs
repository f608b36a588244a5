namespace Cangming.World;

/// <summary>Who works in the building.</summary>
partial class GSBuild
{
    public void SetTeamActor(int actorId, int index, bool autoProduce) => throw new NotImplementedException();

    /// <summary>The place that the actor would take; −1 when it may not work here.</summary>
    public int CanAddBuildActor(GSActor actor) => throw new NotImplementedException();
    public void CancelActor(GSActor actor) => throw new NotImplementedException();
    public bool IsFullActor(GSProduceTeam? produce) => throw new NotImplementedException();
    public bool IsFullActor() => throw new NotImplementedException();
    public void SetActorEffect(BuildingInfo proto, GSActor actor) => throw new NotImplementedException();
    public void UnSetActorEffect(BuildingInfo proto, GSActor actor, bool changeState) => throw new NotImplementedException();
}
