using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>Lets fingers point at controls as they come into sight. It stands in nobody's way.</summary>
public sealed class OptionalGuidancePanel : LiveControl
{
    private readonly List<string> steps = [];
    private int quest;

    public OptionalGuidancePanel()
    {
        IsVisible = false;
        IsHitTestVisible = false;
        NeedsFrames = true;
    }

    /// <summary>Replaces what is still to be shown.</summary>
    public void StartGuidance(string[]? gsteps)
    {
        steps.Clear();
        steps.AddRange(gsteps ?? []);
        quest = CurrentQuest;
        IsVisible = steps.Count > 0;
    }

    /// <summary>The quest that fingers shown now would lead through, or 0.</summary>
    public static int CurrentQuest => DataCache.Instance.quest?.id ?? 0;

    public static bool IsOver(int quest) =>
        quest != 0 && !(CurrentQuest == quest && DataCache.Instance.quest!.num < QuestTmpl.Find(quest)?.number);

    public static bool IsNeedGuidance(string? key) => true;

    public static OptionalGuidanceItem? FindGuidanceItem(string key) =>
        GameUI.Instance is { } root ? GuidanceItem.FindAll<OptionalGuidanceItem>(root, key).LastOrDefault() : null;

    protected override void OnFrame()
    {
        if (IsOver(quest))
        {
            steps.Clear();
        }

        for (var i = steps.Count - 1; i >= 0; i--)
        {
            if (IsNeedGuidance(steps[i]) && FindGuidanceItem(steps[i]) is { } item)
            {
                steps.RemoveAt(i);
                item.ShowGuidanceFinger();
            }
        }

        IsVisible = steps.Count > 0;
    }
}
