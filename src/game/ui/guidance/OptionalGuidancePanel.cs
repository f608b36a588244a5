namespace Cangming.Game.UI;

/// <summary>Lets fingers point at controls as they come into sight. It stands in nobody's way.</summary>
public sealed class OptionalGuidancePanel : LiveControl
{
    private readonly List<string> steps = [];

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
        IsVisible = steps.Count > 0;
    }

    public static bool IsNeedGuidance(string? key) => true;

    public static OptionalGuidanceItem? FindGuidanceItem(string key) =>
        GameUI.Instance is { } root ? GuidanceItem.FindAll<OptionalGuidanceItem>(root, key).LastOrDefault() : null;

    protected override void OnFrame()
    {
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
