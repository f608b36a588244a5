using vrel.game.contest;
using vrel.game.quest;

namespace Cangming.Player;

/// <summary>What a window knows of the world: what it was told, and nothing else, merged record by record.</summary>
public sealed partial class ClientCopy : CustomChannel.IReciveHandler
{
    private readonly Queue<(string Route, DataObject? Record)> received = [];

    public ForceData Force { get; } = new();
    public Dictionary<int, ActorData> Actors { get; } = [];
    public Dictionary<int, IslandData> Islands { get; } = [];
    public Dictionary<int, BuildData> Builds { get; } = [];
    public Dictionary<int, EntityData> Entities { get; } = [];
    public Dictionary<int, EntityRelicExploreProgress> Relics { get; } = [];
    public Dictionary<int, FightTeamData> Teams { get; } = [];
    public Dictionary<int, ContestData> Contests { get; } = [];
    public List<ShopItemData> Shop { get; } = [];
    public QuestData? Quest { get; set; }
    public bool IsOver { get; private set; }

    /// <summary>Called for every message before it is merged.</summary>
    public event Action<string, DataObject?>? Merging;

    public void OnChannelRecived(string route, DataObject? dataObject) => received.Enqueue((route, dataObject));

    /// <summary>
    /// Merges what has come in. A window does this later than the world sends: whatever the world still changes in
    /// a record that it has sent shows here.
    /// </summary>
    public void Merge()
    {
        while (received.TryDequeue(out var message))
        {
            Merging?.Invoke(message.Route, message.Record);
            if (merges.TryGetValue(message.Route, out var merge))
            {
                merge(this, message.Record);
            }
        }
    }
}
