namespace Cangming.Game.Client;

/// <summary>
/// Every thing of the world that the window was told of, by id: people of all forces, islands, buildings, armies.
/// The window only reads it; listeners must not keep the records that they are handed.
/// </summary>
public sealed partial class DataPool
{
    public static DataPool Instance { get; private set; } = new();

    /// <summary>Forgets everything and everybody who listens.</summary>
    public static void ClearInstance() => Instance = new DataPool();

    /// <summary>Lets anything hear, or hear no longer, of each kind of change that it has the interface for.</summary>
    public void SetListening(object listener, bool isListening)
    {
        actorDataListeners.Set(listener, isListening);
        BuildDataListeners.Set(listener, isListening);
        fightListeners.Set(listener, isListening);
        forceDataListeners.Set(listener, isListening);
        IslandDataListeners.Set(listener, isListening);
        itemListeners.Set(listener, isListening);
        namesListeners.Set(listener, isListening);
        skillListeners.Set(listener, isListening);
    }
}
