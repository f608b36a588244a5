using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>
/// Lets a control swell and shrink. It goes by the frame clock: an endless animation of a style would have the window
/// drawn at the screen's rate, whatever rate is wanted.
/// </summary>
public sealed class Pulse
{
    public static readonly AttachedProperty<bool> IsOnProperty = AvaloniaProperty.RegisterAttached<Pulse, Control, bool>("IsOn");

    private const double Swell = 0.14;
    private const double Seconds = 1.4;

    private static readonly Dictionary<Control, ScaleTransform> pulsing = [];

    static Pulse()
    {
        IsOnProperty.Changed.AddClassHandler<Control>((control, _) => Follow(control));
        LiveControl.IsActiveProperty.Changed.AddClassHandler<Control>((control, _) => Follow(control));
        FrameClock.Update += OnFrame;
    }

    private Pulse()
    {
    }

    public static bool GetIsOn(Control control) => control.GetValue(IsOnProperty);

    public static void SetIsOn(Control control, bool isOn) => control.SetValue(IsOnProperty, isOn);

    private static void Follow(Control control)
    {
        if (GetIsOn(control) && control.GetValue(LiveControl.IsActiveProperty))
        {
            control.RenderTransform = pulsing[control] = new ScaleTransform();
        }
        else if (pulsing.Remove(control))
        {
            control.ClearValue(Visual.RenderTransformProperty);
        }
    }

    private static void OnFrame()
    {
        foreach (var (control, scale) in pulsing)
        {
            if (control.IsEffectivelyVisible)
            {
                scale.ScaleX = scale.ScaleY = 1 + Swell * (1 - Math.Cos(FrameClock.Now * Math.Tau / Seconds)) / 2;
            }
        }
    }
}
