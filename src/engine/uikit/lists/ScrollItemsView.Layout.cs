using Avalonia;

namespace Cangming.Engine.UIKit;

/// <summary>
/// Where the items lie. Lists and grids count along the way that is scrolled, from the first item on, and across it; this
/// part turns that into places in the view.
/// </summary>
public abstract partial class ScrollItemsView
{
    private Rect sight;
    private Size? templateSize;
    private double across;
    private int changedFrom;

    protected ScrollItemsView() => _ = new ScrollItemsViewport(this);

    public enum Direction
    {
        TopToBottom,
        BottomToTop,
        LeftToRight,
        RightToLeft,
    }

    /// <summary>Which way the items follow each other.</summary>
    public Direction direction { get; set; }

    /// <summary>Room around all items.</summary>
    public Thickness padding { get; set; }

    public bool IsDirectionVertical => direction is Direction.TopToBottom or Direction.BottomToTop;

    public bool IsDirectionHorizontal => !IsDirectionVertical;

    /// <summary>The extent of all items together.</summary>
    public Size ViewSize { get; private set; }

    public double ViewWidth => ViewSize.Width;

    public double ViewHeight => ViewSize.Height;

    /// <summary>What can be seen at once, less the padding.</summary>
    public double FitWidth => GetViewportSize().Width - padding.Left - padding.Right;

    /// <inheritdoc cref="FitWidth"/>
    public double FitHeight => GetViewportSize().Height - padding.Top - padding.Bottom;

    /// <summary>The room that an item has across the way that is scrolled.</summary>
    protected double Across => Math.Max(0, across - (IsDirectionVertical ? padding.Left + padding.Right : padding.Top + padding.Bottom));

    /// <summary>The size that the template's control asks for while it shows no item.</summary>
    protected Size TemplateSize
    {
        get
        {
            if (templateSize is null && CreatNewItemControl() is { } row)
            {
                row.Control.IsVisible = false;
            }

            return templateSize ?? default;
        }
    }

    /// <summary>Lays everything out anew.</summary>
    public void RefreshItemsLayout() => InvalidateItems(0);

    /// <summary>As above, and places every control anew, whether its item has moved or not.</summary>
    public void ResetRefreshItemsLayout()
    {
        RefreshItemsLayout();
        InvalidateArrange();
    }

    /// <summary>The size of what can be seen at once.</summary>
    public Size GetViewportSize() => ScrollView?.Viewport ?? Bounds.Size;

    /// <summary>Computes the places of all items from this one on, and gives the length of all.</summary>
    protected abstract double ResetItemsBound(int changedFrom);

    /// <summary>X and width count across, Y and height along.</summary>
    protected abstract Rect GetItemPlace(int index);

    protected override Size MeasureOverride(Size availableSize)
    {
        var (room, rest) = IsDirectionVertical ? (availableSize.Width, sight.Width) : (availableSize.Height, sight.Height);
        room = double.IsFinite(room) ? room : rest;
        if (room != across)
        {
            (across, changedFrom) = (room, 0);
        }

        if (changedFrom < int.MaxValue)
        {
            var length = ResetItemsBound(changedFrom);
            ViewSize = IsDirectionVertical
                ? new Size(across, padding.Top + length + padding.Bottom)
                : new Size(padding.Left + length + padding.Right, across);
            changedFrom = int.MaxValue;
        }

        var (begin, end) = FindInSight();
        ShowItems(begin, end);
        foreach (var row in rows.Where(row => row.Index >= 0))
        {
            row.Control.Measure(GetItemBound(row.Index).Size);
        }

        return ViewSize;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        foreach (var row in rows.Where(row => row.Index >= 0))
        {
            row.Control.Arrange(GetItemBound(row.Index));
        }

        return finalSize;
    }

    private Rect GetItemBound(int index)
    {
        var place = GetItemPlace(index);
        return direction switch
        {
            Direction.TopToBottom => new Rect(padding.Left + place.X, padding.Top + place.Y, place.Width, place.Height),
            Direction.BottomToTop => new Rect(padding.Left + place.X, ViewHeight - padding.Bottom - place.Bottom, place.Width, place.Height),
            Direction.LeftToRight => new Rect(padding.Left + place.Y, padding.Top + place.X, place.Height, place.Width),
            _ => new Rect(ViewWidth - padding.Right - place.Bottom, padding.Top + place.X, place.Height, place.Width),
        };
    }

    /// <summary>The items that overlap what is in sight, from the first to behind the last.</summary>
    private (int Begin, int End) FindInSight()
    {
        var (from, to) = direction switch
        {
            Direction.TopToBottom => (sight.Top - padding.Top, sight.Bottom - padding.Top),
            Direction.BottomToTop => (ViewHeight - padding.Bottom - sight.Bottom, ViewHeight - padding.Bottom - sight.Top),
            Direction.LeftToRight => (sight.Left - padding.Left, sight.Right - padding.Left),
            _ => (ViewWidth - padding.Right - sight.Right, ViewWidth - padding.Right - sight.Left),
        };
        return to > from ? (FirstWhere(index => GetItemPlace(index).Bottom > from), FirstWhere(index => GetItemPlace(index).Top >= to)) : (0, 0);
    }

    private int FirstWhere(Predicate<int> isBehind)
    {
        var (low, high) = (0, ItemCount);
        while (low < high)
        {
            var middle = (low + high) / 2;
            (low, high) = isBehind(middle) ? (low, middle) : (middle + 1, high);
        }

        return low;
    }

    internal void Look(Rect viewport)
    {
        sight = viewport;
        var (begin, end) = changedFrom == int.MaxValue ? FindInSight() : (0, 0);
        for (var i = begin; i < end; i++)
        {
            if (!rows.Exists(row => row.Index == i))
            {
                InvalidateMeasure();
                return;
            }
        }
    }

    private void InvalidateItems(int from)
    {
        changedFrom = Math.Min(changedFrom, from);
        InvalidateMeasure();
    }
}
