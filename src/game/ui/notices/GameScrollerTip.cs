using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>A bar through which texts run from right to left, one after the other.</summary>
public sealed class GameScrollerTip : Panel
{
    private readonly Queue<string> tipQue = [];
    private readonly TranslateTransform place = new();
    private double showNextWait;

    public GameScrollerTip()
    {
        mText.RenderTransform = place;
        var start = new Canvas { HorizontalAlignment = HorizontalAlignment.Right, Children = { mText } };
        Children.Add(new Border { Classes = { "tip" }, Padding = new Thickness(0, 6), ClipToBounds = true, Child = start });
        (Width, Height) = (620, 44);
        (IsHitTestVisible, IsVisible) = (false, false);
    }

    public RichText mText { get; } = new() { FontSize = 23 };

    /// <summary>Units a second.</summary>
    public double scrollSpeed { get; set; } = 100;

    public void Show(string str)
    {
        IsVisible = true;
        tipQue.Enqueue(str);
    }

    public void UpdateByGameUI(double dt)
    {
        if (showNextWait > 0)
        {
            place.X -= scrollSpeed * dt;
            showNextWait -= dt;
        }
        else if (tipQue.TryDequeue(out var text))
        {
            mText.Text = text;
            mText.Measure(Size.Infinity);
            place.X = 0;
            showNextWait = (mText.DesiredSize.Width + Width) / scrollSpeed;
        }
        else
        {
            (IsVisible, showNextWait) = (false, 0);
        }
    }
}
