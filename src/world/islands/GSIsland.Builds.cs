namespace Cangming.World;

/// <summary>Putting up and removing buildings, and what they do for the island and its host.</summary>
partial class GSIsland
{
    /// <summary>0 when it is built, otherwise the number of the reason why not.</summary>
    public int CreateBuild(int typeId, int x, int y, bool isInit, bool active) => throw new NotImplementedException();
    public void SetBuildEffect(GSBuild? build, BuildingInfo? proto) => throw new NotImplementedException();
    public void UnSetBuildEffect(GSBuild? build, BuildingInfo? proto) => throw new NotImplementedException();
    public void SetAllBuildEffect() => throw new NotImplementedException();
    public void UnSetAllBuildEffect() => throw new NotImplementedException();
    public void RemoveBuild(GSBuild? build, BuildingInfo? proto) => throw new NotImplementedException();
}
