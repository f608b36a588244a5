using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Cangming.Game.UI;

/// <summary>The notice behind <see cref="Tip"/>, one at a time.</summary>
public sealed class TippingView : LiveControl
{
    private const double FadeTime = 0.5;

    private readonly RichText mText = new() { TextAlignment = Avalonia.Media.TextAlignment.Center };
    private double mShowTime;

    public TippingView()
    {
        var frame = new Border { Child = mText, MaxWidth = 900 };
        frame.Classes.Add("tip");
        Content = frame;
        IsHitTestVisible = false;
        HorizontalAlignment = HorizontalAlignment.Center;

        // At the foot: higher up it would cover the very numbers that it tells of.
        VerticalAlignment = VerticalAlignment.Bottom;
        Margin = new Thickness(0, 0, 0, 6);
        NeedsFrames = true;
    }

    public string? Text => mText.Text;

    public void Show(string? text, double seconds)
    {
        if (text is not null)
        {
            mText.Text = text;
            mShowTime = seconds;
            Opacity = 1;
            IsVisible = true;
        }
    }

    protected override void OnFrame()
    {
        Opacity = Math.Min(mShowTime / FadeTime, 1);
        IsVisible = mShowTime > 0;
        mShowTime = Math.Max(mShowTime - FrameClock.RealDelta, 0);
    }
}
