/*
 * Keeps buildings in two places that must agree: buildCache by building id, and the list on each
 * island's record. AddIslandBuildData fills the cache from an island, AddOrUpdateBuildData changes
 * the cache alone, and a team's change or a removal touches both. Listeners are told after an
 * update but before the cache forgets a removed building.
 */
using Cangming.World;

namespace Cangming.Game.Client;

/// <summary>The buildings, with their teams.</summary>
partial class DataPool
{
    public interface IBuildDataListener
    {
        /// <summary>The record is the whole building; it flags what changed.</summary>
        void OnUpdated(BuildData data);

        void OnRemoved(BuildData data);
    }

    private readonly Listeners<IBuildDataListener> BuildDataListeners = new();
    private readonly OrderedDictionary<int, BuildData> buildCache = [];

    public void AddBuildDataListener(IBuildDataListener listener) => BuildDataListeners.Add(listener);

    public void RemoveBuildDataListener(IBuildDataListener listener) => BuildDataListeners.Remove(listener);

    public IReadOnlyDictionary<int, BuildData> GetBuildMap() => buildCache;

    public BuildData? TryGetBuildData(int id) => buildCache.GetValueOrDefault(id);

    /// <summary>
    /// Searches the island's own list, not buildCache, so it can return a different object than the
    /// lookup by id alone. An unknown island gives null.
    /// </summary>
    public BuildData? TryGetBuildData(int islandId, int buildId) => TryGetBuildData(TryGetIslandData(islandId), buildId);

    public BuildData? TryGetBuildData(IslandData? islandData, int buildId) =>
        islandData?.GetBuilds(true).FindLast(it => it.buildId == buildId);

    /// <summary>Whether the island has such a building, at that level or above.</summary>
    public static bool IshaveHighBuild(int islandId, int typeId) => Instance.TryGetIslandData(islandId) is { } island
        && island.builds.Exists(it => BuildingKind.Of(it.typeId) == BuildingKind.Of(typeId) && it.typeId >= typeId);

    /// <summary>Takes the buildings that came with an island.</summary>
    public void AddIslandBuildData(IslandData data)
    {
        foreach (var build in data.builds)
        {
            if (buildCache.TryGetValue(build.buildId, out var known))
            {
                known.Update(build);
            }
            else
            {
                buildCache.Add(build.buildId, build.Clone());
            }

            OnBuildDataUpdated(build);
        }
    }

    public void AddOrUpdateBuildData(BuildData data)
    {
        // The first record of a building is stored as it is, without a clone, so the caller shares
        // it with the cache from then on.
        if (buildCache.TryAdd(data.buildId, data))
        {
            OnBuildDataUpdated(data);
            return;
        }

        var build = buildCache[data.buildId];
        build.Update(data);
        // Replaces the mask instead of adding to it, so that listeners see only this change: a
        // cached 0b011 and an incoming 0b100 leave 0b100, where AddFlagsOf would leave 0b111.
        build.SetMaskValue(data.GetMaskValue());
        OnBuildDataUpdated(build);
    }

    public void AddOrUpdateProduceTeamData(ProduceTeamData team)
    {
        // The building is worked out from the team's id; a team whose building is not cached is
        // dropped.
        if (TryGetBuildData(GSBuildMgr.GetBuildId(team.teamId)) is not { } build)
        {
            return;
        }

        var teams = build.GetProduces(true);
        if (teams.Find(it => it.teamId == team.teamId) is { } known)
        {
            known.Update(team);
            known.AddFlagsOf(team);
        }
        else
        {
            teams.Add(team);
        }

        // The island's list is brought up to date first, so building listeners that look through
        // the island find the team there.
        AddIslandBuild(build);
        AddOrUpdateBuildData(build);
    }

    public void RemoveBuildData(int id)
    {
        if (TryGetBuildData(id) is not { } build)
        {
            return;
        }

        // Without this the lookup by island would still find the building. FindIndex gives -1 when
        // it is absent, and the pattern then skips the removal.
        if (TryGetIslandData(build.islandId)?.builds is { } builds && builds.FindIndex(it => it.buildId == id) is >= 0 and var index)
        {
            builds.RemoveAt(index);
        }

        // Told before the cache lets go, so a listener can still look the building up by id.
        OnBuildDataRemoved(build);
        buildCache.Remove(id);
    }

    public void ClearBuildDataCache() => buildCache.Clear();

    private void OnBuildDataUpdated(BuildData data) => BuildDataListeners.Tell(it => it.OnUpdated(data));

    private void OnBuildDataRemoved(BuildData data) => BuildDataListeners.Tell(it => it.OnRemoved(data));
}
