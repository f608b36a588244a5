using Avalonia;

namespace Cangming.Game.UI;

/// <summary>What a forced step of guidance leaves to the player, while all else is shut.</summary>
public class ForceGuidanceItem : GuidanceItem
{
    private bool isLifted;

    /// <summary>Whether it is lifted above everything, and all around it dimmed.</summary>
    public bool isShowInTopCanvas { get; set; } = true;

    /// <summary>What to do with it, in a few words.</summary>
    public string hint { get; set; } = "";

    /// <summary>Only its drawing moves to the panel: it keeps its place, its styles and its listeners.</summary>
    public void OnGuidanceStart(ForceGuidancePanel panel)
    {
        if (isShowInTopCanvas && !isLifted)
        {
            ApplyTemplate();
            isLifted = VisualChildren.Remove(Face!);
            panel.TopCanvas.Hold(Face);
        }
    }

    public void OnGuidanceFinish(ForceGuidancePanel panel)
    {
        if (isLifted)
        {
            isLifted = false;
            panel.TopCanvas.Hold(null);
            VisualChildren.Add(Face!);
            InvalidateMeasure();
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        Face?.Measure(availableSize);
        return Face?.DesiredSize ?? default;
    }

    protected override void OnClicked()
    {
    }
}
