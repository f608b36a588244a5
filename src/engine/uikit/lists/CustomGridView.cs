using Avalonia;

namespace Cangming.Engine.UIKit;

/// <summary>Equal cells, so many to a row, or to a column when it scrolls sideways.</summary>
public class CustomGridView : ScrollItemsView
{
    private Size cell;

    /// <summary>The gaps between columns and between rows.</summary>
    public Size spacing
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Cells per row.</summary>
    public int groupNum
    {
        get;
        set => Change(ref field, Math.Max(1, value));
    } = 2;

    /// <summary>Stretches the cells so that a row fills the view; they are <see cref="groupSize"/> long then.</summary>
    public bool autoFill
    {
        get;
        set => Change(ref field, value);
    }

    public double groupSize
    {
        get;
        set => Change(ref field, value);
    } = 50;

    private Size Gaps => IsDirectionVertical ? spacing : new Size(spacing.Height, spacing.Width);

    public void SetSpacing(Size value) => spacing = value;

    public void SetAutoFill(bool value) => autoFill = value;

    public void SetAutoFillGroupNum(int value) => groupNum = value;

    public void SetAutoFillGroupSize(double value) => groupSize = value;

    protected override double ResetItemsBound(int changedFrom)
    {
        cell = autoFill ? new Size(Math.Max(0, (Across - Gaps.Width * (groupNum - 1)) / groupNum), groupSize)
            : IsDirectionVertical ? TemplateSize : new Size(TemplateSize.Height, TemplateSize.Width);
        var groups = (ItemCount + groupNum - 1) / groupNum;
        return groups == 0 ? 0 : groups * (cell.Height + Gaps.Height) - Gaps.Height;
    }

    protected override Rect GetItemPlace(int index) => new(
        new Point(index % groupNum * (cell.Width + Gaps.Width), index / groupNum * (cell.Height + Gaps.Height)), cell);

    private void Change<T>(ref T field, T value)
    {
        if (!EqualityComparer<T>.Default.Equals(field, value))
        {
            field = value;
            RefreshItemsLayout();
        }
    }
}
