/*
 * Moves an icon and a text along floatingRange within showDuration. GameFloatingTips calls Show to
 * put the tip back at its start, then UpdatePosition with each time step until that returns false;
 * it then hides the tip and may use it again. The place is computed afresh from showTime at each
 * step, so no error adds up.
 */
using Avalonia;
using Avalonia.Animation.Easings;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Cangming.Engine.UIKit;

namespace Cangming.Game.UI;

/// <summary>One tip on its way up.</summary>
public sealed class GameFloatingTip : Panel
{
    private const double IconSize = 32;

    /// <summary>
    /// A render transform moves the tip without a new layout.
    /// </summary>
    private readonly TranslateTransform place = new();
    private double showTime;

    public GameFloatingTip()
    {
        (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        RenderTransform = place;
        Children.Add(new Border { Classes = { "tip" }, Padding = new Thickness(6, 3), Child = mText });
        Children.Add(mIcon);
    }

    /// <summary>What waits for its turn.</summary>
    public readonly record struct ShowData(int iconId, string content);

    /// <summary>Hangs to the left of the text.</summary>
    public IconImage mIcon { get; } = new()
    {
        iconType = "item",
        Width = IconSize,
        Height = IconSize,
        HorizontalAlignment = HorizontalAlignment.Left,
        Margin = new Thickness(-IconSize - 2, -4, 0, -4),
    };

    public RichText mText { get; } = new();

    public double showDuration { get; init; } = 3;

    /// <summary>Where the way ends, y upwards.</summary>
    public Vector floatingRange { get; init; } = new(0, 200);

    public IEasing floatingCurve { get; init; } = new LinearEasing();

    /// <summary>
    /// 0 avoids a division by zero; such a tip stays at the curve's start and ends with its first
    /// update.
    /// </summary>
    private double showDuration_R => showDuration > 0 ? 1 / showDuration : 0;

    public void Show(int iconId, string content)
    {
        (mIcon.IsVisible, mIcon.iconId) = (iconId != 0, iconId);
        mText.Text = content;
        (showTime, place.X, place.Y) = (0, 0, 0);
    }

    /// <summary>False once it has arrived.</summary>
    public bool UpdatePosition(double dt)
    {
        // With the defaults, 1.5 of 3 seconds give 0.5 and an offset of (0, 100), so place.Y
        // becomes -100, as the screen's y grows downwards. The clamp keeps a long last step from
        // overshooting.
        var offset = floatingRange * floatingCurve.Ease(Math.Clamp(showTime * showDuration_R, 0, 1));
        (place.X, place.Y) = (offset.X, -offset.Y);
        if (showTime >= showDuration)
        {
            return false;
        }

        showTime += dt;
        return true;
    }
}
