namespace Cangming.Game.Client;

/// <summary>
/// What belongs to the player's own family, as the world told it. The window only reads it; listeners must not keep
/// the records that they are handed.
/// </summary>
public sealed partial class DataCache
{
    public static readonly string[] kSexStrs = ["随机", "男", "女"];

    public static DataCache Instance { get; private set; } = new();

    /// <summary>Forgets everything and everybody who listens.</summary>
    public static void ClearInstance() => Instance = new DataCache();

    /// <summary>Lets anything hear, or hear no longer, of each kind of change that it has the interface for.</summary>
    public void SetListening(object listener, bool isListening)
    {
        actorListDataListeners.Set(listener, isListening);
        contestListeners.Set(listener, isListening);
        fightMailListeners.Set(listener, isListening);
        forceDataListeners.Set(listener, isListening);
        itemAwardListeners.Set(listener, isListening);
        questListeners.Set(listener, isListening);
        sellItemListeners.Set(listener, isListening);
        shopItemListeners.Set(listener, isListening);
        meritShopListeners.Set(listener, isListening);
    }
}
