namespace Cangming.World;

/// <summary>The buildings of one island, in the order in which they were put up.</summary>
public sealed partial class GSBuildMgr(GSIsland island)
{
    public const int ReikiOreBuild = 18;
    public const int ProduceBuildStart = 5;
    public const int ProduceBuildEnd = 14;

    public readonly GSIsland island = island;
    public readonly OrderedDictionary<int, GSBuild> buildMap = [];
    public readonly Dictionary<int, int> buildLimit = [];   // buildings by kind
    public readonly List<int> waitRemoveBuild = [];         // used up

    public static int GetBuildType(int typeId) => typeId / 1000;

    public static int GetProduceTeamId(int buildId, int index) => buildId * 10 + index;

    public static int GetBuildId(int teamId) => teamId / 10;

    public static int GetTeamIndex(int teamId) => teamId % 10;

    public int GetCreateBuildId() => throw new NotImplementedException();
    public void InitLoad() { }
    public GSBuild? FindBuild(int buildId) => throw new NotImplementedException();

    /// <summary>The first building of that kind.</summary>
    public GSBuild? GetTypeBuild(int type) => throw new NotImplementedException();
    public GSBuild CreateBuild(int typeId, int x, int y) => throw new NotImplementedException();
    public void InitRandomBuild() => throw new NotImplementedException();
    public void LoadInitAllBuild() => throw new NotImplementedException();
    public void Update() => throw new NotImplementedException();
    public void UpdateAllProduce() => throw new NotImplementedException();
    public void RemoveBuild(GSBuild build, BuildingInfo proto) => throw new NotImplementedException();
    public void StopReikiProduce() => throw new NotImplementedException();

    /// <summary>Whether a building of that kind stands here at that level or a higher one.</summary>
    public bool IshaveHighBuild(int typeId) => throw new NotImplementedException();
}
