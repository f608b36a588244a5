/*
 * Stacks short lines of news, the oldest on top, and takes each away when its time is over. The
 * children of lines and the entries of endTimes match by position: Add appends to both, and
 * RemoveOldest takes the first of both.
 */
using Avalonia.Controls;

namespace Cangming.Game.UI.Views;

/// <summary>What has just been brought in or happened on the family's islands; each line stays for a while.</summary>
public sealed class IslandNews : LiveControl
{
    private const int MostLines = 4;
    private const double StayTime = 8;
    private const double FadeTime = 1;

    private readonly StackPanel lines = new() { Spacing = 4 };
    private readonly Queue<double> endTimes = [];

    public IslandNews()
    {
        Content = lines;
        NeedsFrames = true;
    }

    public void Add(string text)
    {
        // A fifth line pushes out the oldest, even before its time.
        if (endTimes.Count == MostLines)
        {
            RemoveOldest();
        }

        endTimes.Enqueue(FrameClock.Now + StayTime);
        lines.Children.Add(new Border
        {
            Classes = { "plaque" },
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
            Child = new CommonTextClicker { Text = text, FontSize = 15 },
        });
    }

    protected override void OnFrame()
    {
        // Each line stays equally long, so the first to come is the first to end, and looking at
        // the head is enough.
        while (endTimes.TryPeek(out var end) && end <= FrameClock.Now)
        {
            RemoveOldest();
        }

        foreach (var (line, end) in lines.Children.Zip(endTimes))
        {
            // With 3 left the value is capped at 1; with 0.25 left the line is at a quarter.
            line.Opacity = Math.Min(1, (end - FrameClock.Now) / FadeTime);
        }
    }

    private void RemoveOldest()
    {
        endTimes.Dequeue();
        lines.Children.RemoveAt(0);
    }
}
