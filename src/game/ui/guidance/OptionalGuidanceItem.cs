using Avalonia;
using Avalonia.Controls.Primitives;

namespace Cangming.Game.UI;

/// <summary>What a finger may point at, until it is clicked.</summary>
public sealed class OptionalGuidanceItem : GuidanceItem
{
    private readonly GuidanceFinger finger = new() { IsVisible = false };

    public OptionalGuidanceItem() => LogicalChildren.Add(finger);

    public void ShowGuidanceFinger() => finger.IsVisible = true;

    public void HideGuidanceFinger() => finger.IsVisible = false;

    protected override void OnApplyTemplate(TemplateAppliedEventArgs e)
    {
        base.OnApplyTemplate(e);
        VisualChildren.Add(finger);
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        finger.Measure(Size.Infinity);
        return base.MeasureOverride(availableSize);
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var size = base.ArrangeOverride(finalSize);
        finger.Arrange(new Rect(new Point(size.Width * 0.6, size.Height * 0.6), finger.DesiredSize));
        return size;
    }

    protected override void OnClicked() => HideGuidanceFinger();
}
