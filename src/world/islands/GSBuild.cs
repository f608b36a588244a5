namespace Cangming.World;

/// <summary>One building on an island, with its production team.</summary>
public sealed partial class GSBuild(GSIsland island, int buildId)
{
    public readonly GSIsland isLand = island;
    public int buildId = buildId;
    public int leaderId;
    public int typeId;          // row of BuildingInfo: kind × 1000 + level
    public int x;
    public int y;
    public int guardId;
    public int resource;
    public bool autoSupplyReiki;
    public bool active = true;  // false: hidden until somebody finds it
    public int lvPoints;        // gathered from the dead towards the next level
    public readonly OrderedDictionary<int, GSProduceTeam> produceMap = [];

    public int GetBuildType() => GSBuildMgr.GetBuildType(typeId);

    /// <summary>The full record, refreshed. The building keeps it: send a copy.</summary>
    public BuildData GetSnapData() => throw new NotImplementedException();
}
