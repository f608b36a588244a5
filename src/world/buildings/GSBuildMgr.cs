namespace Cangming.World;

/// <summary>The buildings of one island, in the order in which they were put up.</summary>
public sealed partial class GSBuildMgr(GSIsland island)
{
    public const int ReikiOreBuild = BuildingKind.Spring;
    public const int ProduceBuildStart = BuildingKind.ElixirRoom;
    public const int ProduceBuildEnd = BuildingKind.SecretPlace;

    private const int SiteTries = 5;

    /// <summary>The highest id given to a building, on any island.</summary>
    public static int maxCreateBuildId;

    public readonly GSIsland island = island;
    public readonly OrderedDictionary<int, GSBuild> buildMap = [];
    public readonly Dictionary<int, int> buildLimit = [];   // buildings by kind
    public readonly List<int> waitRemoveBuild = [];         // used up

    public static int GetBuildType(int typeId) => BuildingKind.Of(typeId);

    public static int GetProduceTeamId(int buildId, int index) => buildId * 10 + index;

    public static int GetBuildId(int teamId) => teamId / 10;

    public static int GetTeamIndex(int teamId) => teamId % 10;

    public int GetCreateBuildId() => ++maxCreateBuildId;

    public GSBuild? FindBuild(int buildId) => buildMap.GetValueOrDefault(buildId);

    /// <summary>Nothing to prepare: <see cref="LoadInitAllBuild"/> does it all once the world is read.</summary>
    public void InitLoad()
    {
    }

    /// <summary>A building has one team at most, so the id does not matter.</summary>
    public void SendProduceTeamData(GSBuild build, int teamId)
    {
        foreach (var (_, team) in build.produceMap)
        {
            build.SendProduceTeamData(team);
        }
    }

    /// <summary>The first building of that kind.</summary>
    public GSBuild? GetTypeBuild(int type)
    {
        foreach (var (_, build) in buildMap)
        {
            if (build.GetBuildType() == type)
            {
                return build;
            }
        }

        return null;
    }

    /// <summary>Whether a building of that kind stands here at that level or a higher one.</summary>
    public bool IshaveHighBuild(int typeId)
    {
        foreach (var (_, build) in buildMap)
        {
            if (build.GetBuildType() == GetBuildType(typeId) && build.typeId >= typeId)
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Only puts it on the map; <see cref="GSIsland.CreateBuild"/> does the rest.</summary>
    public GSBuild CreateBuild(int typeId, int x, int y)
    {
        var build = new GSBuild(island, GetCreateBuildId()) { typeId = typeId, x = x, y = y };
        buildMap.Add(build.buildId, build);
        return build;
    }

    /// <summary>What stands on a new island, seen or hidden.</summary>
    public void InitRandomBuild()
    {
        var used = new HashSet<V2Int32>();
        Draw(island.tmpl.buildingInitialId, island.tmpl.buildingInitialPro, true);
        Draw(island.tmpl.buildingConcealId, island.tmpl.buildingConcealPro, false);

        void Draw(int[] ids, int[] chances, bool active)
        {
            for (var i = 0; i < Math.Min(ids.Length, chances.Length); i++)
            {
                if (GSWorld.ran.Hits(chances[i]) && BuildingInfo.Find(ids[i]) is { } row)
                {
                    Place(row, active);
                }
            }
        }

        void Place(BuildingInfo row, bool active)
        {
            for (var i = 0; i < SiteTries; i++)
            {
                var site = island.RandomResourceSite(row.site);
                if (used.Add(site))
                {
                    island.CreateBuild(row.id, site.v1, site.v2, true, active);
                    return;
                }
            }
        }
    }
}
