/*
 * Builds a row of four buttons, for 1×, 2×, 5× and 10×. A click only hands its button to SetView;
 * what the buttons show comes from OnFrame, which passes the world's RunningSpeed to them on every
 * frame.
 */
using Avalonia.Controls;
using Avalonia.Layout;
using Cangming.Game.Client;
using Cangming.Game.UI.Views;

namespace Cangming.Game.UI;

/// <summary>The speeds of the world. The one at which it runs is lit, whichever was asked for.</summary>
public sealed class SpeedSelector : LiveControl
{
    private readonly SetViewAccelerationItem[] items =
        [.. new[] { 1, 2, 5, 10 }.Select(speed => new SetViewAccelerationItem { AccelerationValue = speed, Content = $"{speed}×", Classes = { "time" } })];

    public SpeedSelector()
    {
        var row = new StackPanel { Orientation = Orientation.Horizontal, Spacing = 4 };
        foreach (var item in items)
        {
            item.Click += (_, _) => SetView.OnAccelerationSelectChanged(item);
            row.Children.Add(item);
        }

        Content = row;
        NeedsFrames = true;
    }

    protected override void OnFrame()
    {
        // Without a world the speed counts as 1, so the buttons get a valid number then too.
        var speed = GameApp.Instance.CustomGSWorld?.RunningSpeed ?? 1;
        foreach (var item in items)
        {
            item.ShowSpeed(speed);
        }
    }
}
