/*
 * Holds the known actors by id and tells listeners of new and changed ones; removals are silent.
 * AddOrUpdateActorData takes records that may be partial, so it trusts a field only where the mask
 * flags it. Items and skills are reached through the actors held here, so dropping an actor drops
 * those too.
 */
namespace Cangming.Game.Client;

/// <summary>The living, as far as the window knows them.</summary>
partial class DataPool
{
    public interface IActorDataListener
    {
        void OnUpdated(ActorData data);
    }

    private readonly Listeners<IActorDataListener> actorDataListeners = new();
    private readonly OrderedDictionary<int, ActorData> actorCache = [];

    public void AddActorDataListener(IActorDataListener listener) => actorDataListeners.Add(listener);

    public void RemoveActorDataListener(IActorDataListener listener) => actorDataListeners.Remove(listener);

    public IReadOnlyDictionary<int, ActorData> GetActorMap() => actorCache;

    public ActorData? TryGetActorData(int id) => actorCache.GetValueOrDefault(id);

    public void AddOrUpdateActorData(ActorData data)
    {
        // An unflagged 0 says nothing: a record that flags only the name and has forceId 0 is
        // merged, while a flagged forceId of 0 removes the actor.
        if ((data.CheckMaskFlag(ActorData._FLAG_DEAD) && data.dead != 0)
            || (data.CheckMaskFlag(ActorData._FLAG_FORCEID) && data.forceId == 0))
        {
            actorCache.Remove(data.id);
            return;
        }

        if (actorCache.TryGetValue(data.id, out var actor))
        {
            actor.Update(data);
        }
        else
        {
            actorCache.Add(data.id, data.Clone());
        }

        if (data.CheckMaskFlag(ActorData._FLAG_NAME))
        {
            // Names have their own cache, so this one outlasts the actor's removal.
            SetActorName(data.id, data.name);
        }

        // Listeners get the incoming record, not the merged one; TryGetActorData gives the latter.
        OnActorDataUpdated(data);
    }

    public void RemoveActor(int actorId) => actorCache.Remove(actorId);

    /// <summary>Forgets who was on an island. The world tells anew when the island is looked at.</summary>
    public void RemoveIslandActor(int islandId)
    {
        // ToList takes a snapshot first, as removing from the dictionary while walking its Values
        // would throw.
        foreach (var actor in actorCache.Values.Where(it => it.islandId == islandId).ToList())
        {
            actorCache.Remove(actor.id);
        }
    }

    public void ClearActorDataCache() => actorCache.Clear();

    private void OnActorDataUpdated(ActorData data) => actorDataListeners.Tell(it => it.OnUpdated(data));
}
