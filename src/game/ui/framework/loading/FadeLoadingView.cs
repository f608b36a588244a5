using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>Hides a change of scene behind one colour that comes and goes.</summary>
public sealed class FadeLoadingView : LoadingView
{
    private const double Slope = 0.05;

    public FadeLoadingView()
    {
        Background = Brushes.Black;
        Opacity = 0;
    }

    /// <summary>How opaque the colour is at a share of the way: in and out within the first and the last twentieth.</summary>
    public static double OpacityAt(double progress)
    {
        var rise = Math.Clamp(Math.Min(progress, 1 - progress) / Slope, 0, 1);
        return rise * rise * (3 - 2 * rise);
    }

    protected override void OnEnable() => Opacity = 0;

    protected override void UpdateUIShow() => Opacity = OpacityAt(Math.Clamp(mShowProgressInfo.progressValue, 0, 100) / 100.0);
}
