using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Rendering;
using Avalonia.VisualTree;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>Leads the player step by step: while one runs, only its control can be touched.</summary>
public sealed partial class ForceGuidancePanel : LiveControl, ICustomHitTest
{
    private const double Distance = 14;

    private static readonly IBrush shade = new ImmutableSolidColorBrush(Color.Parse("#90102A30"));
    private static readonly IBrush rim = new ImmutableSolidColorBrush(Color.Parse("#E3C067"));

    private readonly Queue<string> stepsQueue = new();
    private readonly GuidanceFinger finger = new();
    private readonly TextBlock hint = new();
    private readonly Border tip;
    private ForceGuidanceItem? currentStepItem;
    private Rect gap;
    private Size room;
    private bool isWaiting;

    public ForceGuidancePanel()
    {
        IsVisible = false;
        NeedsFrames = true;
        tip = new Border { Classes = { "tip" }, Child = hint, IsHitTestVisible = false, BorderBrush = rim, BorderThickness = new Thickness(1) };
        Content = new Canvas { Children = { TopCanvas, finger, tip } };
    }

    /// <summary>Holds the running step's control, above the shade.</summary>
    public GuidanceTopCanvas TopCanvas { get; } = new();

    /// <summary>Where the finger points, on this panel.</summary>
    public Point FingerTip => gap.TopLeft + new Point(gap.Width * 0.4, gap.Height * 0.4);

    public string? CurrentStepKey => currentStepItem?.guidanceStepKey;

    /// <summary>All but one control is shut.</summary>
    public bool IsLeading => Leading is not null;

    // A control that cannot be touched shuts nothing: the player may have gone elsewhere, or be dragging from it, or
    // news may have opened a view above it.
    private ForceGuidanceItem? Leading =>
        currentStepItem is { IsActive: true, IsEffectivelyVisible: true, HasSize: true } item && !ViewPanel.GetIsCovered(item)
        && item.GetSelfAndVisualAncestors().OfType<InputElement>().All(it => it.IsHitTestVisible) ? item : null;

    /// <summary>Replaces the steps still to come; the one that runs goes on.</summary>
    public void StartGuidance(string[]? gsteps)
    {
        stepsQueue.Clear();
        foreach (var step in gsteps ?? [])
        {
            stepsQueue.Enqueue(step);
        }

        (isWaiting, answerDue) = (false, 0);
        IsVisible |= stepsQueue.Count > 0;
    }

    /// <summary>Ends the running step if it is that one.</summary>
    public bool TryFinishCurrentStep(string stepKey)
    {
        if (currentStepItem is null || currentStepItem.guidanceStepKey != stepKey)
        {
            return false;
        }

        currentStepItem.OnGuidanceFinish(this);
        currentStepItem = null;
        answerDue = stepKey == AskingStep ? FrameClock.Now + LongestAnswer : 0;
        Follow();
        return true;
    }

    public bool TryStartNextStep()
    {
        while (stepsQueue.TryPeek(out var key))
        {
            if (!IsNeedGuidance(key))
            {
                if (FrameClock.Now < answerDue)
                {
                    return false;
                }

                stepsQueue.Dequeue();
                continue;
            }

            currentStepItem = FindGuidanceItem(key);
            if (currentStepItem is null)
            {
                if (!isWaiting)
                {
                    isWaiting = true;
                    Log.Info("未找到引导对象:暂停引导!");
                }

                return false;
            }

            isWaiting = false;
            stepsQueue.Dequeue();
            currentStepItem.OnGuidanceStart(this);
            Follow();
            return true;
        }

        Log.Info("强制引导结束!");
        return false;
    }

    public static ForceGuidanceItem? FindGuidanceItem(string key) =>
        GameUI.Instance is { } root ? GuidanceItem.FindAll<ForceGuidanceItem>(root, key).FirstOrDefault() : null;

    public bool HitTest(Point point) => IsLeading && !gap.Contains(point);

    public override void Render(DrawingContext context)
    {
        if (Leading is { isShowInTopCanvas: true })
        {
            context.FillRectangle(shade, new Rect(Bounds.Size));
        }
    }

    protected override void OnFrame()
    {
        if (currentStepItem is not null)
        {
            Follow();
        }
        else if (stepsQueue.Count == 0)
        {
            IsVisible = false;
        }
        else
        {
            TryStartNextStep();
        }
    }

    /// <summary>Keeps the lifted control and the finger at the control's own place, which may move.</summary>
    private void Follow()
    {
        var item = Leading;
        finger.IsVisible = item is not null;
        tip.IsVisible = item is { hint.Length: > 0 };

        // Not hidden, or it would lose the pointer that drags from it.
        (TopCanvas.Opacity, TopCanvas.IsHitTestVisible) = item is null ? (0, false) : (1, true);
        currentStepItem?.InvalidateMeasure();
        var place = item is null ? default : new Rect(item.TranslatePoint(default, this) ?? default, item.Bounds.Size);
        if (gap != place || room != Bounds.Size)
        {
            (gap, room) = (place, Bounds.Size);
            if (item is not null)
            {
                (TopCanvas.Width, TopCanvas.Height) = (gap.Width, gap.Height);
                Canvas.SetLeft(TopCanvas, gap.X);
                Canvas.SetTop(TopCanvas, gap.Y);
            }

            Canvas.SetLeft(finger, FingerTip.X);
            Canvas.SetTop(finger, FingerTip.Y);
            PlaceTip(item?.hint);
            InvalidateVisual();
        }
    }

    private void PlaceTip(string? text)
    {
        hint.Text = text;
        tip.InvalidateMeasure();
        tip.Measure(Size.Infinity);
        var size = tip.DesiredSize;
        var below = Math.Max(gap.Bottom, Canvas.GetTop(finger) + finger.Height) + Distance;
        Canvas.SetLeft(tip, Math.Clamp(gap.Center.X - size.Width / 2, Distance, Math.Max(Distance, room.Width - size.Width - Distance)));
        Canvas.SetTop(tip, below + size.Height > room.Height ? gap.Top - size.Height - Distance : below);
    }
}
