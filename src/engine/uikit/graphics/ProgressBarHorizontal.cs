/*
 * Draws the sprite over the control's whole width and clips it from the right, so the picture
 * keeps its proportions as the bar empties instead of being squeezed.
 */
using Avalonia;
using Avalonia.Media;

namespace Cangming.Engine.UIKit;

/// <summary>A bar of a sprite with borders, cut off at its fill amount.</summary>
public class ProgressBarHorizontal : SpriteImage
{
    /// <summary>
    /// Values outside the range are coerced: 1.5 becomes 1 and -0.2 becomes 0.
    /// </summary>
    public static readonly StyledProperty<double> fillAmountProperty =
        AvaloniaProperty.Register<ProgressBarHorizontal, double>(nameof(fillAmount), 1, coerce: (_, value) => Math.Clamp(value, 0, 1));

    static ProgressBarHorizontal()
    {
        StretchProperty.OverrideDefaultValue<ProgressBarHorizontal>(Stretch.Fill);
        AffectsRender<ProgressBarHorizontal>(fillAmountProperty);
    }

    /// <summary>From 0 to 1.</summary>
    public double fillAmount
    {
        get => GetValue(fillAmountProperty);
        set => SetValue(fillAmountProperty, value);
    }

    public override void Render(DrawingContext context)
    {
        // At a width of 200, 0.25 shows the left 50.
        using (context.PushClip(new Rect(0, 0, Bounds.Width * fillAmount, Bounds.Height)))
        {
            base.Render(context);
        }
    }
}
