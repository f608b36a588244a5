using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Media;
using Avalonia.Media.Immutable;
using Avalonia.Rendering;
using Avalonia.VisualTree;

namespace Cangming.Game.UI;

/// <summary>Leads the player step by step: while one runs, only its control can be touched.</summary>
public sealed partial class ForceGuidancePanel : LiveControl, ICustomHitTest
{
    private const double Rim = 4;
    private const double Distance = 14;

    private static readonly IBrush shade = new ImmutableSolidColorBrush(Color.Parse("#90102A30"));
    private static readonly IPen rim = new ImmutablePen(new ImmutableSolidColorBrush(Color.Parse("#E3C067")), 2);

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
        tip = new Border { Classes = { "tip" }, Child = hint, IsHitTestVisible = false };
        Content = new Canvas { Children = { finger, tip } };
    }

    /// <summary>Where the finger points, on this panel.</summary>
    public Point FingerTip => gap.TopLeft + new Point(gap.Width, gap.Height) * 0.6;

    public string? CurrentStepKey => currentStepItem?.guidanceStepKey;

    /// <summary>All but one control is shut.</summary>
    public bool IsLeading => Leading is not null;

    // A control that cannot be touched shuts nothing: the player may have gone elsewhere, or be dragging from it.
    private ForceGuidanceItem? Leading =>
        currentStepItem is { IsActive: true, IsEffectivelyVisible: true } item && item.GetSelfAndVisualAncestors().OfType<InputElement>().All(it => it.IsHitTestVisible) ? item : null;

    /// <summary>Replaces the steps still to come; the one that runs goes on.</summary>
    public void StartGuidance(string[]? gsteps)
    {
        stepsQueue.Clear();
        foreach (var step in gsteps ?? [])
        {
            stepsQueue.Enqueue(step);
        }

        isWaiting = false;
        IsVisible |= stepsQueue.Count > 0;
        GameUI.Instance?.UnfoldFuncList();
    }

    /// <summary>Ends the running step if it is that one.</summary>
    public bool TryFinishCurrentStep(string stepKey)
    {
        if (currentStepItem is null || currentStepItem.guidanceStepKey != stepKey)
        {
            return false;
        }

        currentStepItem = null;
        Follow();
        return true;
    }

    public bool TryStartNextStep()
    {
        while (stepsQueue.TryPeek(out var key))
        {
            if (!IsNeedGuidance(key))
            {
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
            var around = new RectangleGeometry(new Rect(Bounds.Size));
            context.DrawGeometry(shade, null, new CombinedGeometry(GeometryCombineMode.Exclude, around, new RectangleGeometry(gap)));
            context.DrawRectangle(null, rim, gap, Rim, Rim);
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

    /// <summary>Keeps the gap and the finger at the control, which may move.</summary>
    private void Follow()
    {
        var item = Leading;
        finger.IsVisible = item is not null;
        tip.IsVisible = item is { hint.Length: > 0 };
        var place = item is null ? default : new Rect(item.TranslatePoint(default, this) ?? default, item.Bounds.Size).Inflate(Rim);
        if (gap != place || room != Bounds.Size)
        {
            (gap, room) = (place, Bounds.Size);
            Canvas.SetLeft(finger, FingerTip.X);
            Canvas.SetTop(finger, FingerTip.Y);
            PlaceTip(item?.hint);
            InvalidateVisual();
        }
    }

    private void PlaceTip(string? text)
    {
        hint.Text = text;
        tip.Measure(Size.Infinity);
        var size = tip.DesiredSize;
        var below = Math.Max(gap.Bottom, Canvas.GetTop(finger) + finger.Height) + Distance;
        Canvas.SetLeft(tip, Math.Clamp(gap.Center.X - size.Width / 2, Distance, Math.Max(Distance, room.Width - size.Width - Distance)));
        Canvas.SetTop(tip, below + size.Height > room.Height ? gap.Top - size.Height - Distance : below);
    }
}
