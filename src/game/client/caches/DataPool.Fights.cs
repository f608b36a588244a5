/*
 * Keeps the marching armies by id. Each update, and each removal of a known army, goes through
 * OnFightDataUpdated, which tells the listeners and then has GameUI show its recall and fight
 * buttons. Incoming attacks are not stored but picked out by comparing the armies with the island
 * cache and the player's force.
 */
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>The armies on their way.</summary>
partial class DataPool
{
    public interface IFightListener
    {
        /// <summary>An army is new, changed or, with no record, gone.</summary>
        void OnUpdated(FightTeamData? data);
    }

    private readonly Listeners<IFightListener> fightListeners = new();
    private readonly OrderedDictionary<int, FightTeamData> fights = [];

    public IReadOnlyDictionary<int, FightTeamData> fightCache => fights;

    /// <summary>The armies of others that march on an island of the family.</summary>
    public IEnumerable<FightTeamData> GetIncomingAttacks()
    {
        var family = DataCache.Instance.playerForceData.id;
        // The query runs when it is enumerated, so fights must not change during the walk. An
        // island that is not cached has no host to compare, and its attackers are left out.
        return fights.Values.Where(it => !it.isBack && it.attackForce != family && TryGetIslandData(it.defenseIsland)?.hostForce == family);
    }

    public void AddFightListener(IFightListener listener) => fightListeners.Add(listener);

    public void RemoveFightListener(IFightListener listener) => fightListeners.Remove(listener);

    public FightTeamData? TryGetFightTeamData(int id) => fights.GetValueOrDefault(id);

    public void TryUpdateFightTeamData(FightTeamData data)
    {
        if (!fights.TryAdd(data.id, data))
        {
            fights[data.id].Update(data);
        }

        // After a merge this is still the incoming record, not the one in fights.
        OnFightDataUpdated(data);
    }

    public void RemoveFightTeamData(int id)
    {
        if (fights.Remove(id))
        {
            OnFightDataUpdated(null);
        }
    }

    private void OnFightDataUpdated(FightTeamData? data)
    {
        fightListeners.Tell(it => it.OnUpdated(data));
        GameUI.Instance?.ShowRecallBtn();
        GameUI.Instance?.ShowFightBtn();
    }
}
