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

    public void AddFightListener(IFightListener listener) => fightListeners.Add(listener);

    public void RemoveFightListener(IFightListener listener) => fightListeners.Remove(listener);

    public FightTeamData? TryGetFightTeamData(int id) => fights.GetValueOrDefault(id);

    public void TryUpdateFightTeamData(FightTeamData data)
    {
        if (!fights.TryAdd(data.id, data))
        {
            fights[data.id].Update(data);
        }

        OnFightsChanged(data);
    }

    public void RemoveFightTeamData(int id)
    {
        if (fights.Remove(id))
        {
            OnFightsChanged(null);
        }
    }

    private void OnFightsChanged(FightTeamData? data)
    {
        fightListeners.Tell(it => it.OnUpdated(data));
        GameUI.Instance?.ShowRecallBtn();
        GameUI.Instance?.ShowFightBtn();
    }
}
