/*
 * Holds a single quest record that is filled by the first news and reused for every later quest.
 * AddQuest and DeleteQuest change the record, tell listeners, and then let the interface redraw;
 * ShowQuest only passes on the player's switch.
 */
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>The one quest under way.</summary>
partial class DataCache
{
    public interface IQuestListener
    {
        void OnUpdated(QuestData updateData);

        void OnRemoved(short id);

        /// <summary>The player switched the line of the quest on or off.</summary>
        void OnShow();
    }

    private readonly Listeners<IQuestListener> questListeners = new();

    /// <summary>None before the first; its id is 0 when no quest is left.</summary>
    public QuestData? quest { get; private set; }

    public void AddQuestListener(IQuestListener listener) => questListeners.Add(listener);

    public void RemoveQuestListener(IQuestListener listener) => questListeners.Remove(listener);

    public void AddQuest(QuestData data)
    {
        if (quest is null)
        {
            quest = data.Clone();
        }
        else
        {
            // The same object is refilled, even after a deletion, so references to it stay good.
            quest.Update(data);
        }

        OnQuestUpdated(data);
        GameUI.Instance?.ShowQuest();
    }

    public void DeleteQuest(short id)
    {
        // News about a quest other than the current one leaves the record alone, but the interface
        // is refreshed all the same.
        if (quest is not null && quest.id == id)
        {
            // The record is emptied and not set to null, so readers must check for id 0 as well as
            // null.
            quest.id = 0;
            quest.num = 0;
            OnQuestRemoved(id);
        }

        GameUI.Instance?.ShowQuest();
    }

    public void ShowQuest() => OnQuestShow();

    private void OnQuestUpdated(QuestData data) => questListeners.Tell(it => it.OnUpdated(data));

    private void OnQuestRemoved(short id) => questListeners.Tell(it => it.OnRemoved(id));

    private void OnQuestShow() => questListeners.Tell(it => it.OnShow());
}
