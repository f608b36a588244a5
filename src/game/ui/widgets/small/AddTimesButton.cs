using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;

namespace Cangming.Game.UI;

/// <summary>A button that goes on clicking while it is held.</summary>
public sealed class AddTimesButton : Button
{
    private double trigEventWait;
    private bool hadTrigEvent;

    public double trigEventTimeSpanFirst { get; set; } = 0.5;

    public double trigEventTimeSpan { get; set; } = 0.1;

    /// <summary>Repeats since it was last pressed.</summary>
    public int invokeAddEventTimes { get; private set; }

    protected override Type StyleKeyOverride => typeof(Button);

    public void InvokeAddEvent()
    {
        invokeAddEventTimes++;
        OnClick();
    }

    protected override void OnPointerPressed(PointerPressedEventArgs e)
    {
        base.OnPointerPressed(e);
        Stop();
        if (IsPressed)
        {
            (hadTrigEvent, trigEventWait, invokeAddEventTimes) = (false, 0, 0);
            FrameClock.Update += Repeat;
        }
    }

    protected override void OnPointerReleased(PointerReleasedEventArgs e)
    {
        Stop();
        base.OnPointerReleased(e);
    }

    protected override void OnPointerCaptureLost(PointerCaptureLostEventArgs e)
    {
        Stop();
        base.OnPointerCaptureLost(e);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        Stop();
        base.OnDetachedFromVisualTree(e);
    }

    private void Stop() => FrameClock.Update -= Repeat;

    private void Repeat()
    {
        // It would never hear the release.
        if (!IsEffectivelyVisible || !IsEffectivelyEnabled)
        {
            Stop();
            return;
        }

        trigEventWait += FrameClock.Delta;
        if (trigEventWait >= (hadTrigEvent ? trigEventTimeSpan : trigEventTimeSpanFirst))
        {
            (hadTrigEvent, trigEventWait) = (true, 0);
            InvokeAddEvent();
        }
    }
}
