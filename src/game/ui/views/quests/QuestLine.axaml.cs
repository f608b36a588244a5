/*
 * Shows the current quest with its progress and marks it when it is done. The quest events of the
 * cache and enabling the control both lead to ShowQuest, which reads everything afresh from
 * DataCache and PlayerSetting. It also opens or closes the red point to match.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The current quest in a line, unless the player has switched it off. A click tells all about it.</summary>
public sealed partial class QuestLine : ListeningControl, DataCache.IQuestListener
{
    private const string RewardRedpoint = "quest";

    public QuestLine()
    {
        InitializeComponent();
        PointerReleased += (_, _) => GameUI.Instance?.OnQuestClicked();
    }

    public void ShowQuest()
    {
        var current = DataCache.Instance.quest;
        var row = PlayerSetting.Instance.showQuest && current is { id: > 0 } ? QuestTmpl.Find(current.id) : null;
        questImage.IsVisible = row is not null;
        quest.Text = row?.GetTitle(current!.num);
        // A comparison with null is false, so a missing or hidden quest is not done and its red
        // point closes. With a goal of 5, a count of 4 hides the mark and 5 shows it.
        done.IsVisible = current?.num >= row?.number;
        done.Classes.Set("beckoning", done.IsVisible);
        if (done.IsVisible)
        {
            GameUI.Instance?.OpenRedpoint(RewardRedpoint);
        }
        else
        {
            GameUI.Instance?.CloseRedpoint(RewardRedpoint);
        }
    }

    void DataCache.IQuestListener.OnUpdated(QuestData updateData) => RedrawSoon();

    void DataCache.IQuestListener.OnRemoved(short id) => RedrawSoon();

    void DataCache.IQuestListener.OnShow() => RedrawSoon();

    protected override void OnEnable() => ShowQuest();

    protected override void Redraw() => ShowQuest();
}
