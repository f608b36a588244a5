namespace Cangming.Game.Client;

/// <summary>The player's force as others see it: the world tells of no other.</summary>
partial class DataPool
{
    public interface IForceDataListener
    {
        void OnUpdated(ForceData data);
    }

    private readonly Listeners<IForceDataListener> forceDataListeners = new();
    private readonly Dictionary<int, ForceData> forceCache = [];

    public void AddForceDataListener(IForceDataListener listener) => forceDataListeners.Add(listener);

    public void RemoveForceDataListener(IForceDataListener listener) => forceDataListeners.Remove(listener);

    public ForceData? TryGetForceData(int id) => forceCache.GetValueOrDefault(id);

    /// <summary>Keeps the record when it is the first of its force.</summary>
    public void AddOrUpdateForceData(ForceData data)
    {
        if (!forceCache.TryAdd(data.id, data))
        {
            forceCache[data.id].Update(data);
        }

        OnForceDataUpdated(data);
    }

    public void UpdateForceData(ForceData data)
    {
        TryGetForceData(data.id)?.Update(data);
        OnForceDataUpdated(data);
    }

    public void ClearForceDataCache() => forceCache.Clear();

    // The family's goods are changed here first.
    private void TellFamily(int forceId, int itemId)
    {
        if (forceId == DataCache.Instance.playerForceData.id && TryGetForceData(forceId) is { } force)
        {
            DataCache.Instance.ReplaceItem(itemId, force.items.Find(it => it.id == itemId));
        }
    }

    private void OnForceDataUpdated(ForceData data) => forceDataListeners.Tell(it => it.OnUpdated(data));
}
