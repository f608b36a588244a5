using Avalonia;
using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Cangming.Engine.UIKit;

/// <summary>Scroll positions run from 0 to 1 on both axes: (0, 0) is the lower left end, (0, 1) the upper left one.</summary>
public abstract partial class ScrollItemsView
{
    private Point? wantedPosition;

    /// <summary>Called after every change of the scroll position.</summary>
    public Action<Point>? onScrollValueChanged { get; set; }

    public ScrollViewer? ScrollView { get; private set; }

    /// <summary>Scrolls there once the items have their places.</summary>
    public void SetScrollPosition(Point position)
    {
        if (wantedPosition is null)
        {
            LayoutUpdated += ScrollToWanted;
        }

        wantedPosition = position;
        InvalidateArrange();
    }

    public void SetScrollPosition(double x, double y) => SetScrollPosition(new Point(x, y));

    public Point GetScrollPosition()
    {
        if (wantedPosition is { } wanted)
        {
            return wanted;
        }

        if (ScrollView is not { } scroll)
        {
            return default;
        }

        var most = scroll.ScrollBarMaximum;
        return new Point(most.X > 0 ? scroll.Offset.X / most.X : 0, most.Y > 0 ? 1 - scroll.Offset.Y / most.Y : 0);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        ScrollView = this.FindAncestorOfType<ScrollViewer>();
        if (ScrollView is not null)
        {
            ScrollView.ScrollChanged += OnScrollValueChanged;
        }
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        if (ScrollView is not null)
        {
            ScrollView.ScrollChanged -= OnScrollValueChanged;
            ScrollView = null;
        }

        base.OnDetachedFromVisualTree(e);
    }

    private void OnScrollValueChanged(object? sender, ScrollChangedEventArgs e) => onScrollValueChanged?.Invoke(GetScrollPosition());

    private void ScrollToWanted(object? sender, EventArgs e)
    {
        // A hidden list is not laid out, and does not know how long it has become.
        if (wantedPosition is { } position && ScrollView is { IsEffectivelyVisible: true } scroll)
        {
            LayoutUpdated -= ScrollToWanted;
            wantedPosition = null;
            var most = scroll.ScrollBarMaximum;
            scroll.Offset = new Vector(most.X * position.X, most.Y * (1 - position.Y));
        }
    }
}
