namespace Cangming.World;

/// <summary>The chronicle of the player's family.</summary>
partial class GSForce
{
    public void AddLog(string info) => throw new NotImplementedException();
    public void AddLogActorBeLeader(GSActor actor) => throw new NotImplementedException();
    public void AddLogActorRemove(GSActor actor) => throw new NotImplementedException();
    public void AddLogActorDead(GSActor actor, int dyingType) => throw new NotImplementedException();
}
