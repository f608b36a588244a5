/*
 * Gives GSBuildMgr the signatures for levels and repairs, where the paid orders take the force and
 * return an int; each body throws NotImplementedException.
 */
namespace Cangming.World;

/// <summary>Raising and repairing buildings.</summary>
partial class GSBuildMgr
{
    public int BuildLevelUp(GSForce force, int buildId) => throw new NotImplementedException();
    public int BuildRepair(GSForce force, int buildId) => throw new NotImplementedException();

    /// <summary>One level up, at no cost.</summary>
    public void BuildLevelUpEffect(GSBuild build, BuildingInfo proto, BuildingInfo nextProto) => throw new NotImplementedException();
    public void CheckActorDead(GSActor actor) => throw new NotImplementedException();
}
