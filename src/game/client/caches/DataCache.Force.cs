namespace Cangming.Game.Client;

/// <summary>The family itself.</summary>
partial class DataCache
{
    public interface IForceDataListener
    {
        void OnInited();

        /// <summary>The record flags what changed.</summary>
        void OnUpdated(ForceData data);
    }

    private readonly Listeners<IForceDataListener> forceDataListeners = new();

    /// <summary>Its id is 0 until the world has told of the family.</summary>
    public ForceData playerForceData { get; } = new();

    public void AddForceDataListener(IForceDataListener listener) => forceDataListeners.Add(listener);

    public void RemoveForceDataListener(IForceDataListener listener) => forceDataListeners.Remove(listener);

    public void InitForceData(ForceData data)
    {
        playerForceData.Reset(data);
        OnForceDataInited();
    }

    public void UpdateForceData(ForceData data)
    {
        playerForceData.Update(data);
        OnForceDataUpdated(data);
    }

    /// <summary>
    /// Puts a copy of an item where it lay in the warehouse, or takes it out when there is none any more. A great family
    /// hears of hundreds in a second, so the others are left alone.
    /// </summary>
    public void ReplaceItem(int itemId, ItemData? item)
    {
        var items = playerForceData.items;
        var index = items.FindIndex(it => it.id == itemId);
        if (item is not null && index >= 0)
        {
            items[index] = item.CopyForSend();
        }
        else if (item is not null)
        {
            items.Add(item.CopyForSend());
        }
        else if (index >= 0)
        {
            items.RemoveAt(index);
        }
    }

    public string? GetPlayerForceLevelString()
    {
        var forceType = FamilyTmpl.Find(playerForceData.tmplId)?.forcesType ?? 0;
        return ForcesLvTmpl.GetPowerLvDesc(forceType, GetTotalActorsPower());
    }

    private void OnForceDataUpdated(ForceData data) => forceDataListeners.Tell(it => it.OnUpdated(data));

    private void OnForceDataInited() => forceDataListeners.Tell(it => it.OnInited());
}
