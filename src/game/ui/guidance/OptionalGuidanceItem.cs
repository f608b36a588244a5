using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>What a finger may point at, until it is clicked or the quest is done.</summary>
public sealed class OptionalGuidanceItem : GuidanceItem
{
    /// <summary>Further right, the hand would leave the window in its corner.</summary>
    private const double FarthestRight = 36;

    private readonly GuidanceFinger showFinger = new() { IsVisible = false };

    // On a canvas the finger takes no room.
    private readonly Canvas above;

    private int quest;
    private bool isShown;

    public OptionalGuidanceItem() => LogicalChildren.Add(above = new Canvas { Children = { showFinger } });

    public bool IsPointedAt => isShown;

    public bool HasFinger => showFinger.IsVisible;

    /// <summary>The player is already where it leads: its finger would only confuse, until they have left again.</summary>
    public bool IsReached { get; set; }

    public void ShowGuidanceFinger()
    {
        quest = OptionalGuidancePanel.CurrentQuest;
        (isShown, ZIndex, NeedsFrames) = (true, 1, true);
        Follow();
    }

    public void HideGuidanceFinger() => (isShown, showFinger.IsVisible, ZIndex, NeedsFrames) = (false, false, 0, false);

    protected override void OnEnable() => Follow();

    protected override void OnFrame() => Follow();

    private void Follow()
    {
        if (isShown && OptionalGuidancePanel.IsOver(quest))
        {
            HideGuidanceFinger();
        }

        // Below another view it takes no clicks.
        showFinger.IsVisible = isShown && !IsReached && !ViewPanel.GetIsCovered(this)
            && !GuidedBuilding.Skips(guidanceStepKey) && !GuidedBuilding.Waits(guidanceStepKey);
    }

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        VisualChildren.Add(above);
    }

    protected override void OnSizeChanged(SizeChangedEventArgs e)
    {
        base.OnSizeChanged(e);
        Canvas.SetLeft(showFinger, Math.Min(e.NewSize.Width / 2, FarthestRight));
        Canvas.SetTop(showFinger, e.NewSize.Height * 0.4);
    }

    protected override void OnClicked() => HideGuidanceFinger();
}
