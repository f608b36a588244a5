/*
 * Shows one worker's place: the actor or an invitation to choose one, the skill that counts in the
 * building, and the craft with its experience. SetData fills it from an actor id and the
 * building's row, while a click is only passed on, so the owner of the slot decides what it does.
 */
using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>A place in a building with whoever works there.</summary>
public sealed partial class BuildWorkerSlot : LiveControl
{
    public BuildWorkerSlot()
    {
        InitializeComponent();
        new PointerGestures(this).Clicked += _ => Clicked?.Invoke();
    }

    public event Action? Clicked;

    /// <summary>0 for an empty place.</summary>
    public void SetData(int actorId, BuildingInfo row, bool isLeader)
    {
        var actor = DataPool.Instance.TryGetActorData(actorId);
        // Only the actor panel waits for a new id; the skill and craft below are read again at
        // each call.
        if (actorDataPanel.mActorDataId != actorId)
        {
            actorDataPanel.SetData(actorId);
        }

        actorDataPanel.IsVisible = actorId != 0;
        select.IsVisible = actorId == 0;
        selectText.Text = isLeader ? "派人主持" : "派人";
        var trade = BuildTrade.Of(row.id);
        (skillName.Text, xiaolvText.Text) = (trade?.Name ?? "本领加成", trade?.PercentOf(actor) ?? "0%");
        ToolTip.SetTip(skill, trade is null ? "这里不靠手艺，谁来都一样" : "这门活计的本领");

        // An empty place, or an index outside the actor's lists, shows 0 for both values.
        var craft = GSActor.ProduceProfessionIdToIndex(row.lifeProfessionId);
        profession.SetData(actor?.produceProfessionId.ElementAtOrDefault(craft) ?? 0, actor?.produceProfessionExp.ElementAtOrDefault(craft) ?? 0);
    }
}
