namespace Cangming.Game.UI;

/// <summary>Starts forced guidance with steps of its own when it is clicked.</summary>
public sealed class GuidanceStartTest : GuidanceItem
{
    public string[] steps { get; set; } = [];

    protected override void OnClicked()
    {
        if (steps.Length > 0)
        {
            GameUI.Instance?.forceGuidancePanel.StartGuidance(steps);
        }
    }
}
