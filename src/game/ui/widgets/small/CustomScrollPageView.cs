using Avalonia;
using Avalonia.Controls;
using Avalonia.Interactivity;
using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>Holds a ScrollViewer that is dragged or turned page by page, and comes to rest on a whole one.</summary>
public sealed class CustomScrollPageView : LiveControl
{
    private const double Dragging = -1;

    /// <summary>Seconds since it began to glide to its page.</summary>
    private double startTime;

    public CustomScrollPageView()
    {
        Background = Brushes.Transparent;
        NeedsFrames = true;
        var gestures = new PointerGestures(this);
        gestures.DragStarted += _ => OnBeginDrag();
        gestures.Dragged += data => ScrollRect?.Offset -= data.Delta;
        gestures.DragEnded += _ => OnEndDrag();

        // A finger is taken over by the ScrollViewer itself.
        AddHandler(ScrollGestureEvent, (_, _) => OnBeginDrag(), handledEventsToo: true);
        AddHandler(ScrollGestureEndedEvent, (_, _) => OnEndDrag(), handledEventsToo: true);
    }

    /// <summary>How far each page is scrolled, from 0 to 1.</summary>
    public Vector[] pagePositon { get; set; } = [new(0, 0), new(0.25, 0), new(0.5, 0), new(0.75, 0), new(1, 0)];

    public double smoothTime { get; set; } = 2;

    [ResolveByName]
    public Button? btnPageBack
    {
        get;
        set => Bind(ref field, value, OnBackClicked);
    }

    [ResolveByName]
    public Button? btnPageNext
    {
        get;
        set => Bind(ref field, value, OnNextClicked);
    }

    public ScrollViewer? ScrollRect => Content as ScrollViewer;

    public int _targetPageIndex { get; private set; }

    private Vector Range => ScrollRect?.ScrollBarMaximum ?? default;

    private Vector NormalizedPosition
    {
        get => new(Range.X > 0 ? ScrollRect!.Offset.X / Range.X : 0, Range.Y > 0 ? ScrollRect!.Offset.Y / Range.Y : 0);
        set => ScrollRect?.Offset = Vector.Multiply(value, Range);
    }

    public void OnPageBack() => __PageTurning(-1);

    public void OnPageNext() => __PageTurning(1);

    /// <summary>So many equal pages side by side.</summary>
    public void SetHorizontalPagePositon(int pageNum)
    {
        pagePositon = [.. Enumerable.Range(0, pageNum).Select(i => new Vector(i / Math.Max(1.0, pageNum - 1), 0))];
        __PageTurning(0);
    }

    public void __PageTurning(int value)
    {
        if (pagePositon.Length == 0)
        {
            return;
        }

        var page = Math.Clamp(_targetPageIndex + value, 0, pagePositon.Length - 1);
        if (page != _targetPageIndex)
        {
            (_targetPageIndex, startTime) = (page, 0);
        }

        _RefreshPageTurningButtons();
    }

    public void _RefreshPageTurningButtons()
    {
        btnPageBack?.IsVisible = _targetPageIndex > 0;
        btnPageNext?.IsVisible = _targetPageIndex < pagePositon.Length - 1;
    }

    protected override void OnFrame()
    {
        if (startTime >= 0 && startTime < smoothTime && _targetPageIndex < pagePositon.Length)
        {
            startTime += FrameClock.Delta;
            NormalizedPosition += (pagePositon[_targetPageIndex] - NormalizedPosition) * Math.Min(startTime / smoothTime, 1);
        }
    }

    private void OnBeginDrag() => startTime = pagePositon.Length > 0 ? Dragging : startTime;

    private void OnEndDrag()
    {
        if (pagePositon.Length > 0)
        {
            (_targetPageIndex, startTime) = (pagePositon.Index().MinBy(it => (it.Item - NormalizedPosition).SquaredLength).Index, 0);
            _RefreshPageTurningButtons();
        }
    }

    private void OnBackClicked(object? sender, RoutedEventArgs e) => OnPageBack();

    private void OnNextClicked(object? sender, RoutedEventArgs e) => OnPageNext();

    private void Bind(ref Button? button, Button? value, EventHandler<RoutedEventArgs> clicked)
    {
        button?.Click -= clicked;
        button = value;
        button?.Click += clicked;
        _RefreshPageTurningButtons();
    }
}
