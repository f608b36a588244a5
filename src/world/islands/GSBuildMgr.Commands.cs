/*
 * Gives GSBuildMgr the signatures behind the player's orders, most of which BuildCommands calls
 * with a buildId on an island it has already found. Each body throws NotImplementedException,
 * which passes out through the command's Run to whoever started it.
 */
namespace Cangming.World;

/// <summary>The player's orders for one building or several.</summary>
partial class GSBuildMgr
{
    public void BuildAutoSupplyReiki(GSForce force, int buildId, bool auto) => throw new NotImplementedException();
    public void SetTeamActor(int buildId, int actorId, int index, bool autoProduce) => throw new NotImplementedException();
    public void SetTeamProduce(int buildId, int produceId) => throw new NotImplementedException();
    public void SetProduceStart(int buildId, bool start) => throw new NotImplementedException();
    public void UseItem(int buildId, int itemId) => throw new NotImplementedException();
    public void BatchPlant(GSForce force, int itemId, int num) => throw new NotImplementedException();
    public void RemoveBuildPlant(byte lv) => throw new NotImplementedException();
    public void SendProduceTeamData(GSBuild build, int teamId) => throw new NotImplementedException();
}
