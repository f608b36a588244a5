using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>Lets the whole window sink into one colour, and come out of it again.</summary>
public sealed class ScreenFade : LiveControl
{
    private readonly List<(double Due, Action Call)> waiting = [];

    /// <summary>Opacity a second: above 0 while the last fade started was a fade-in.</summary>
    private double rate;

    public ScreenFade()
    {
        SetFadeColor(Colors.Black);
        Opacity = 0;
        NeedsFrames = true;
    }

    public void SetFadeColor(Color color) => Background = new SolidColorBrush(Color.FromRgb(color.R, color.G, color.B));

    public void FadeIn(double seconds, Action? callback = null)
    {
        IsVisible = true;
        Start(1, seconds, callback);
    }

    /// <summary>False when there is no fade-in to undo.</summary>
    public bool FadeOut(double seconds, Action? callback = null)
    {
        if (rate <= 0)
        {
            return false;
        }

        Start(-1, seconds, callback + HideUnlessFadingIn);
        return true;
    }

    protected override void OnFrame()
    {
        Opacity = Math.Clamp(Opacity + rate * FrameClock.RealDelta, 0, 1);
        while (waiting.FindIndex(it => it.Due <= FrameClock.Now) is >= 0 and var index)
        {
            var call = waiting[index].Call;
            waiting.RemoveAt(index);
            call();
        }
    }

    protected override void OnDisable() => waiting.Clear();

    private void Start(int direction, double seconds, Action? callback)
    {
        seconds = seconds > 0 ? seconds : 1;
        rate = direction / seconds;
        if (callback is not null)
        {
            waiting.Add((FrameClock.Now + seconds, callback));
        }
    }

    private void HideUnlessFadingIn()
    {
        if (rate < 0)
        {
            (Opacity, IsVisible) = (0, false);
        }
    }
}
