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

    public string? GetPlayerForceLevelString()
    {
        var forceType = FamilyTmpl.Find(playerForceData.tmplId)?.forcesType ?? 0;
        return ForcesLvTmpl.GetPowerLvDesc(forceType, GetTotalActorsPower());
    }

    private void OnForceDataUpdated(ForceData data) => forceDataListeners.Tell(it => it.OnUpdated(data));

    private void OnForceDataInited() => forceDataListeners.Tell(it => it.OnInited());
}
