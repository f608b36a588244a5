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

    private readonly BuildData snapData = new();

    private GSForce? Host => isLand.force;

    public int GetBuildType() => GSBuildMgr.GetBuildType(typeId);

    /// <summary>The full record, refreshed. The building keeps it: send a copy.</summary>
    public BuildData GetSnapData()
    {
        snapData.buildId = buildId;
        snapData.leaderId = leaderId;
        snapData.typeId = typeId;
        snapData.islandId = isLand.id;
        snapData.x = x;
        snapData.y = y;
        snapData.guardId = guardId;
        snapData.resource = resource;
        snapData.autoSupplyReiki = autoSupplyReiki;
        snapData.plantId = 0;
        var produces = snapData.GetProduces(true);
        produces.Clear();
        foreach (var (_, team) in produceMap)
        {
            produces.Add(team.GetSnapData());
            snapData.plantId = team.plantId;
        }

        return snapData;
    }

    /// <summary>The building's part of a period.</summary>
    public void Update()
    {
        if (BuildingInfo.Find(typeId) is not { } row)
        {
            return;
        }

        var before = resource;
        resource = Math.Min(resource + row.resourceAdd, row.resourceReservesMax);
        foreach (var (_, team) in produceMap)
        {
            if (IsProducing(team))
            {
                UpdatePlant(team);
                UpdateProduceReward(team, row);
            }
            else
            {
                TryStart(team);
            }
        }

        if (resource != before)
        {
            Host?.PushBuildDataUpdated(this);
        }
    }
}
