using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Cangming.Game.UI;

/// <summary>A bar through which texts run from right to left, one after the other.</summary>
public sealed class GameScrollerTip : Panel
{
    private static readonly Func<bool> never = () => false;

    private readonly Queue<(string Text, Func<bool> IsOver, bool IsAlarm, bool GivesWay)> tipQue = [];
    private readonly TranslateTransform place = new();
    private Func<bool> isOver = never;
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

    public void Show(string str) => Show(str, never, false, false);

    /// <summary>
    /// Shows it in place of older alarms that still wait, and no longer than until it is over: years pass while a text
    /// crosses. One that is over before its turn takes nobody's place.
    /// </summary>
    /// <param name="givesWay">False for what has to be read, whatever alarm follows.</param>
    public void ShowAlarm(string str, Func<bool>? isOver = null, bool givesWay = true) => Show(str, isOver ?? never, true, givesWay);

    /// <summary>Lets the next text begin at once.</summary>
    public void Skip() => showNextWait = 0;

    public void UpdateByGameUI(double dt)
    {
        if (showNextWait > 0 && !isOver())
        {
            place.X -= scrollSpeed * dt;
            showNextWait -= dt;
            return;
        }

        while (tipQue.TryDequeue(out var next))
        {
            if (!next.IsOver() && !(next.GivesWay && tipQue.Any(it => it.IsAlarm && !it.IsOver())))
            {
                (mText.Text, isOver, _, _) = next;
                mText.Measure(Size.Infinity);
                place.X = 0;
                showNextWait = (mText.DesiredSize.Width + Width) / scrollSpeed;
                return;
            }
        }

        (IsVisible, showNextWait, isOver) = (false, 0, never);
    }

    private void Show(string text, Func<bool> isOver, bool isAlarm, bool givesWay)
    {
        IsVisible = true;
        tipQue.Enqueue((text, isOver, isAlarm, givesWay));
    }
}
