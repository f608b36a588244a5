namespace Cangming.Game.Client;

/// <summary>The names of people, forces and islands. The dead keep theirs.</summary>
partial class DataPool
{
    public interface INamesListener
    {
        /// <summary>Names came that somebody had asked for.</summary>
        void OnNamesArrived();
    }

    private readonly Listeners<INamesListener> namesListeners = new();
    private readonly NameCache actorNames = new();
    private readonly NameCache forceNames = new();
    private readonly NameCache islandNames = new();

    public string? TryGetActorName(int id) => actorNames.TryGet(id);

    public string? TryGetForceName(int id) => forceNames.TryGet(id);

    public string? TryGetIslandName(int id) => islandNames.TryGet(id);

    /// <summary>The name, or none yet: the world is asked for it with the next step.</summary>
    public string? RequestActorName(int id) => actorNames.Request(id);

    /// <inheritdoc cref="RequestActorName"/>
    public string? RequestForceName(int id) => id is 0 or -1 ? "" : forceNames.Request(id);

    /// <inheritdoc cref="RequestActorName"/>
    public string? RequestIslandName(int id) => islandNames.Request(id);

    public void SetActorName(int id, string? name) => actorNames.Set(id, name);

    public void SetForceName(int id, string? name) => forceNames.Set(id, name);

    public void SetIslandName(int id, string? name) => islandNames.Set(id, name);

    internal void TellNamesArrived() => namesListeners.Tell(static it => it.OnNamesArrived());

    /// <summary>Asks the world for every name that was missing since the last step.</summary>
    public void RequestUpdatePool()
    {
        SendRequestActorName();
        SendRequestForceName();
        SendRequestIslandName();
    }

    public void ClearActorNameCache() => actorNames.Clear();

    public void ClearForceNameCache() => forceNames.Clear();

    public void ClearIslandNameCache() => islandNames.Clear();

    private void SendRequestActorName() => actorNames.Send(static ids => GameApp.Instance.RequestActorsName(ids));

    private void SendRequestForceName() => forceNames.Send(static ids => GameApp.Instance.RequestForcesName(ids));

    private void SendRequestIslandName() => islandNames.Send(static ids => GameApp.Instance.RequestIslandsName(ids));
}
