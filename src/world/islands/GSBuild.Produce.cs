/*
 * Gives GSBuild the signatures of its production cycle, from choosing a product to timing and
 * reporting a team's work. Each body throws NotImplementedException, so a call changes nothing in
 * the building and the exception reaches the caller. Teams are passed as GSProduceTeam, the type
 * held in produceMap.
 */
namespace Cangming.World;

/// <summary>The production cycle.</summary>
partial class GSBuild
{
    public GSProduceTeam TryGetProduceTeam() => throw new NotImplementedException();
    public bool IsProducing(GSProduceTeam data) => throw new NotImplementedException();
    public void Update() => throw new NotImplementedException();
    public void SetTeamProduce(int produceId) => throw new NotImplementedException();
    public void SetProduceStart(bool start) => throw new NotImplementedException();
    public void UseItem(int itemId) => throw new NotImplementedException();
    public void UpdateProduceUseTime(GSProduceTeam data) => throw new NotImplementedException();
    public void UpdateProduceEndTime(GSProduceTeam data) => throw new NotImplementedException();
    public void ReduceReikiCost(BuildingInfo? buildProto, GSProduceTeam? data) => throw new NotImplementedException();
    public void SendProduceTeamData(GSProduceTeam team) => throw new NotImplementedException();
}
