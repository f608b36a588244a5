namespace Cangming.World;

/// <summary>A container of items: the warehouse of a force, or an actor's bag and what the actor wears.</summary>
public sealed partial class GSItemMgr(GSActor? player, GSForce? force, int maxSize)
{
    public const int ActorBagSize = 300;

    public readonly GSActor? player = player;
    public readonly GSForce? force = force;
    public readonly OrderedDictionary<int, GSItem> mapBag = [];
    public readonly OrderedDictionary<int, GSItem> mapEquip = [];
    public readonly Dictionary<int, int> equipPos = [];     // part → item

    public int maxSize { get; private set; } = maxSize;

    // Whom the items serve: the force itself, or that of the actor.
    private GSForce? OwnersForce => player == null ? force : player.force;

    public int GetBagFreeSize() => maxSize - mapBag.Count;

    public GSItem? GetBagItem(int itemId) => mapBag.GetValueOrDefault(itemId);

    public GSItem? GetEquipItem(int itemId) => mapEquip.GetValueOrDefault(itemId);

    /// <summary>The item worn on that part.</summary>
    public GSItem? GetEquipedItem(int equipmentParts) =>
        equipPos.TryGetValue(equipmentParts, out var itemId) ? GetEquipItem(itemId) : null;

    private GSItem? FindItem(int itemId) => GetBagItem(itemId) ?? GetEquipItem(itemId);
}
