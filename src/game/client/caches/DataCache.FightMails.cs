/*
 * Keeps one report per fight id, tells listeners of changes and then has the mail display brought
 * up to date. News of a known fight changes the report in the list, and a deletion takes out one
 * report or all.
 */
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>The reports of fights.</summary>
partial class DataCache
{
    public interface IFightMailListener
    {
        void OnUpdated(FightMailData updateData);

        /// <summary>One report is gone, or with 0 all of them.</summary>
        void OnRemoved(int id);
    }

    private readonly Listeners<IFightMailListener> fightMailListeners = new();

    public List<FightMailData> fightMailList { get; } = [];

    public void AddFightMailListener(IFightMailListener listener) => fightMailListeners.Add(listener);

    public void RemoveFightMailListener(IFightMailListener listener) => fightMailListeners.Remove(listener);

    public FightMailData? TryGetFightMail(int id) => fightMailList.Find(it => it.fightId == id);

    public void AddFightMail(FightMailData data)
    {
        if (TryGetFightMail(data.fightId) is { } mail)
        {
            mail.Update(data);
        }
        else
        {
            // Stores a clone, so the list does not share its record with the sender.
            fightMailList.Add(data.Clone());
        }

        OnFightMailUpdated(data);
        // Comes after the list has changed; without a GameUI the data is still kept.
        GameUI.Instance?.ShowMailAnimator();
    }

    /// <summary>Deletes one report, or with an id below 1 all of them.</summary>
    public void DeleteFightMail(int id)
    {
        if (id < 1)
        {
            // Listeners hear of this even if the list was empty.
            fightMailList.Clear();
        }
        else if (fightMailList.RemoveAll(it => it.fightId == id) == 0)
        {
            // Nothing was deleted, so neither listeners nor the display are bothered.
            return;
        }

        // Every id below 1 becomes the 0 that listeners know as all: -3 is told as 0, 7 as 7.
        OnFightMailRemoved(Math.Max(id, 0));
        GameUI.Instance?.ShowMailAnimator();
    }

    private void OnFightMailUpdated(FightMailData data) => fightMailListeners.Tell(it => it.OnUpdated(data));

    private void OnFightMailRemoved(int id) => fightMailListeners.Tell(it => it.OnRemoved(id));
}
