using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Who and what belongs to the family now: the world obeys no order for others, and says nothing of it.</summary>
public static class Household
{
    /// <summary>Neither a stranger, nor the dead, nor somebody who still waits at the gate.</summary>
    public static bool Has(int actorId) => DataCache.Instance.TryGetActor(actorId) is { islandId: not 0 };

    /// <summary>Whether the store takes another thing.</summary>
    public static bool HasRoom => DataCache.Instance.playerForceData is var family && family.items.Count < family.wareSize;

    /// <summary>Whether a person or a building is the family's no longer, or an item not in its store. Of nothing else can that be said.</summary>
    public static bool HasLost(object? subject) => subject switch
    {
        ActorData actor => !Has(actor.id),
        BuildData build => DataPool.Instance.TryGetIslandData(build.islandId) is { } island && island.hostForce != DataCache.Instance.playerForceData.id,
        ItemData item => !DataCache.Instance.playerForceData.items.Exists(it => it.id == item.id),
        _ => false,
    };
}
