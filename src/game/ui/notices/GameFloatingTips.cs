/*
 * Show only queues a tip; UpdateByGameUI starts the queued ones at intervals, moves those in
 * showing and hides those that have arrived. A hidden child counts as free, and Aquire hands it
 * out again, so the panel holds only as many tips as were needed at once.
 */
using Avalonia.Controls;

namespace Cangming.Game.UI;

/// <summary>Short tips that rise from its middle one after the other. Its first child is the model of all others.</summary>
public sealed class GameFloatingTips : Panel
{
    private readonly Queue<GameFloatingTip.ShowData> tipQue = [];
    private readonly List<GameFloatingTip> showing = [];
    private double showNextWait;

    public GameFloatingTips() => (IsHitTestVisible, IsVisible) = (false, false);

    public double showInterval { get; set; } = 0.5;

    public void Show(string info) => Show(0, info);

    /// <summary>With the icon of an item.</summary>
    public void Show(int icon, string info)
    {
        tipQue.Enqueue(new(icon, info));
        IsVisible = true;
    }

    public void UpdateByGameUI(double dt)
    {
        // The wait runs from one start to the next, not from an arrival: at 0.5 seconds apart and
        // 3 seconds each, several rise together.
        if (showNextWait > 0)
        {
            showNextWait -= dt;
        }
        else if (tipQue.TryDequeue(out var next))
        {
            AddTipShow(next.iconId, next.content);
            showNextWait = showInterval;
        }

        // Backwards, because RemoveAt shifts the tips behind the removed one.
        for (var i = showing.Count - 1; i >= 0; i--)
        {
            if (!showing[i].UpdatePosition(dt))
            {
                showing[i].IsVisible = false;
                showing.RemoveAt(i);
            }
        }

        // Dropping the wait lets the next tip start with the next update. If one is still queued
        // here, AddTipShow makes the panel visible again.
        if (showing.Count == 0)
        {
            (IsVisible, showNextWait) = (false, 0);
        }
    }

    public void AddTipShow(int iconId, string content)
    {
        var tip = Aquire();
        IsVisible = tip.IsVisible = true;
        tip.Show(iconId, content);
        showing.Add(tip);
    }

    /// <summary>A hidden tip; a new one when all are on their way.</summary>
    public GameFloatingTip Aquire()
    {
        if (Children.LastOrDefault(it => !it.IsVisible) is not GameFloatingTip tip)
        {
            tip = Children is [GameFloatingTip first, ..]
                ? new GameFloatingTip { showDuration = first.showDuration, floatingRange = first.floatingRange, floatingCurve = first.floatingCurve }
                : new GameFloatingTip();
            // Keeps the rule that Aquire returns a hidden tip; AddTipShow shows it.
            tip.IsVisible = false;
            Children.Add(tip);
        }

        return tip;
    }
}
