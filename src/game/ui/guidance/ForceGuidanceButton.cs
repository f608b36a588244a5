namespace Cangming.Game.UI;

/// <summary>Its step is done with a click.</summary>
public sealed class ForceGuidanceButton : ForceGuidanceItem
{
    protected override void OnClicked() => GameUI.Instance?.forceGuidancePanel.TryFinishCurrentStep(guidanceStepKey);
}
