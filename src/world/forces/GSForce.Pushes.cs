namespace Cangming.World;

/// <summary>What the window learns of every change. Without a window nothing is sent.</summary>
partial class GSForce
{
    public void PushForceUpdateActorsCount() => throw new NotImplementedException();
    public void PushForceUpdateIslandsCount() => throw new NotImplementedException();
    public void PushForceUpdateLeader() => throw new NotImplementedException();
    public void PushForceUpdateNextLeader() => throw new NotImplementedException();
    public void PushForceUpdateHomeCenter() => throw new NotImplementedException();
    public void PushForceUpdateMoney() => throw new NotImplementedException();
    public void PushForceUpdateMortalsCount() => throw new NotImplementedException();
    public void PushForceUpdateWareSize() => throw new NotImplementedException();
    public void PushForceRecruitData() => throw new NotImplementedException();

    /// <summary>Sends the fields that the setter sets, and no others.</summary>
    public void PushForceUpdateData(Action<ForceData> setter) => throw new NotImplementedException();
    public void PushActorData(GSActor? actor) => throw new NotImplementedException();
    public void PushIslandActorData(GSIsland island) => throw new NotImplementedException();
    public void PushIslandUpdated(GSIsland island) => throw new NotImplementedException();
    public void PushBuildDataUpdated(GSBuild build) => throw new NotImplementedException();
    public void SendRemoveActor(int actorId) => throw new NotImplementedException();
    public void PushGameOver() => throw new NotImplementedException();

    /// <summary>A line for the message log; the type is one of GSConstants.SMT_.</summary>
    public void PushShowMessage(string str, int type) => throw new NotImplementedException();
    public void PushShowTip(string str) => throw new NotImplementedException();
    public void PushIslandNameChanged(int islandId, string islandName) => throw new NotImplementedException();
}
