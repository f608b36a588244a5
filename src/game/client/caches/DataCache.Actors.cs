/*
 * Keeps the list of the player's actors in step with the news from the world and tells listeners
 * who came, changed or left. TryUpdateActorList decides which of these applies, by comparing the
 * news with the list and with the id of the player's family. New members are taken from DataPool,
 * so the pool must have the news first, and playerForceData must already be set up.
 */
namespace Cangming.Game.Client;

/// <summary>The living members of the family.</summary>
partial class DataCache
{
    public interface IActorListDataListener
    {
        void OnAdded(int id);

        void OnUpdated(ActorData updateData);

        void OnRemoved(int id);
    }

    private readonly Listeners<IActorListDataListener> actorListDataListeners = new();
    private readonly List<ActorData> actorList = []; // the very records that the pool holds

    public void AddActorDataListener(IActorListDataListener listener) => actorListDataListeners.Add(listener);

    public void RemoveActorDataListener(IActorListDataListener listener) => actorListDataListeners.Remove(listener);

    /// <summary>
    /// The list itself and not a copy: changes made by a caller reach no listener, and it may
    /// change while a caller loops over it.
    /// </summary>
    public List<ActorData> GetActorList() => actorList;

    public ActorData? TryGetActor(int id) => actorList.Find(it => it.id == id);

    /// <summary>
    /// Null also when a leader is set who is not in the list.
    /// </summary>
    public ActorData? TryGetLeaderActor() => TryGetActor(playerForceData.actorLeaderId);

    /// <summary>Candidates, who have no island yet, add nothing.</summary>
    public int GetTotalActorsPower() => actorList.Where(it => it.islandId != 0).Sum(it => RoleState.Find(it.realm)?.forcesIntegral ?? 0);

    /// <summary>Takes the news of any actor, after the pool has.</summary>
    public void TryUpdateActorList(ActorData data)
    {
        if (TryGetActor(data.id) is { } member)
        {
            if (HasLeft(data))
            {
                // Taken out before listeners hear of it, so they find the list without the actor.
                // The force listeners are not told on this path.
                actorList.Remove(member);
                OnActorDataRemoved(data.id);
                return;
            }

            member.Update(data);
            // Passes on the news and not the member, so that listeners can see from its flags what
            // changed.
            OnActorDataUpdated(data);
        }
        else if (data.forceId == playerForceData.id && DataPool.Instance.TryGetActorData(data.id) is { } actor)
        {
            // Adds the pool's record, which makes later pool updates visible here. Actors of other
            // families are not added, yet the force listeners below are still told.
            actorList.Add(actor);
            OnActorDataAdded(data.id);
        }

        // The world's count holds: the list also has candidates, and those whose leaving is still to be told.
        var count = playerForceData.actorsCount;
        // Drops the flags of earlier changes, so that listeners do not take them for new ones.
        playerForceData.ClearAllMaskFlag();
        playerForceData.actorsCount = count;
        OnForceDataUpdated(playerForceData);
    }

    public void RemoveActor(int actorId)
    {
        // An unknown id is ignored without telling anyone; the pool is left as it is.
        if (TryGetActor(actorId) is { } member)
        {
            actorList.Remove(member);
            OnActorDataRemoved(actorId);
        }
    }

    /// <summary>
    /// News may carry only some fields, so a value counts only if its flag is set. Without the flag
    /// checks, news of a new realm alone, with forceId left at 0, would throw the actor out.
    /// </summary>
    private bool HasLeft(ActorData data) =>
        (data.CheckMaskFlag(ActorData._FLAG_DEAD) && data.dead != 0)
        || (data.CheckMaskFlag(ActorData._FLAG_FORCEID) && data.forceId != playerForceData.id);

    private void OnActorDataAdded(int id) => actorListDataListeners.Tell(it => it.OnAdded(id));

    private void OnActorDataUpdated(ActorData data) => actorListDataListeners.Tell(it => it.OnUpdated(data));

    private void OnActorDataRemoved(int id) => actorListDataListeners.Tell(it => it.OnRemoved(id));
}
