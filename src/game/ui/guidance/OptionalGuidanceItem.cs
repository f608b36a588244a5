using Avalonia;

namespace Cangming.Game.UI;

/// <summary>What a finger may point at, until it is clicked.</summary>
public sealed class OptionalGuidanceItem : GuidanceItem
{
    private GuidanceFinger? finger;

    public void ShowGuidanceFinger()
    {
        if (finger is null)
        {
            finger = new GuidanceFinger();
            LogicalChildren.Add(finger);
            VisualChildren.Add(finger);
        }

        finger.IsVisible = true;
    }

    public void HideGuidanceFinger()
    {
        if (finger is not null)
        {
            finger.IsVisible = false;
        }
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        finger?.Measure(Size.Infinity);
        return base.MeasureOverride(availableSize);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        finger?.Arrange(new Rect(new Point(size.Width * 0.6, size.Height * 0.6), finger.DesiredSize));
        return size;
    }

    protected override void OnClicked() => HideGuidanceFinger();
}
