/*
 * Keeps islands by id, each record carrying its own list of buildings. AddOrUpdateIslandData
 * merges island records but leaves buildCache alone; AddIslandBuildData carries the buildings
 * over. The lookups by island and the search for incoming attacks depend on what is held here.
 */
namespace Cangming.Game.Client;

/// <summary>The islands, each with its own list of buildings.</summary>
partial class DataPool
{
    public interface IIslandDataListener
    {
        void OnUpdated(IslandData data);
    }

    private readonly Listeners<IIslandDataListener> IslandDataListeners = new();
    private readonly OrderedDictionary<int, IslandData> IslandCache = [];

    public void AddIslandDataListener(IIslandDataListener listener) => IslandDataListeners.Add(listener);

    public void RemoveIslandDataListener(IIslandDataListener listener) => IslandDataListeners.Remove(listener);

    public IReadOnlyDictionary<int, IslandData> GetIslandMap() => IslandCache;

    public IslandData? TryGetIslandData(int id) => IslandCache.GetValueOrDefault(id);

    public void AddOrUpdateIslandData(IslandData data)
    {
        if (IslandCache.TryGetValue(data.id, out var island))
        {
            island.Update(data);
        }
        else
        {
            IslandCache.Add(data.id, data.Clone());
        }

        OnIslandDataUpdated(data);
    }

    /// <summary>Puts a building into its island's own list.</summary>
    public void AddIslandBuild(BuildData buildData)
    {
        // A building whose island is not cached is ignored, and nobody is told.
        if (TryGetIslandData(buildData.islandId) is not { } island)
        {
            return;
        }

        if (TryGetBuildData(island, buildData.buildId) is { } build)
        {
            build.Update(buildData);
            build.AddFlagsOf(buildData);
        }
        else
        {
            // The record itself goes in, not a clone. When it comes from buildCache, the island
            // and the cache then share one object.
            island.GetBuilds(true).Add(buildData);
        }

        // Hands out the cached island, whereas AddOrUpdateIslandData hands out the incoming
        // record.
        OnIslandDataUpdated(island);
    }

    public void ClearIslandDataCache() => IslandCache.Clear();

    private void OnIslandDataUpdated(IslandData data) => IslandDataListeners.Tell(it => it.OnUpdated(data));
}
