/*
 * Reads the scene's nowWorldTime once in updateGapSeconds of real time, and formats the date anew
 * only when that number has changed.
 */
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>The world's date.</summary>
public sealed class WorldTimeLabel : LiveControl
{
    private readonly RichText text = new() { FontSize = 20, Text = StringConfig.GetTimeString(0) };
    private double updateWait;
    /// <summary>
    /// Matches the GetTimeString(0) that the text starts with; the two must agree, or a world at
    /// time 0 would keep a wrong date.
    /// </summary>
    private int showingWorldTime;

    public WorldTimeLabel()
    {
        Content = text;
        NeedsFrames = true;
    }

    public double updateGapSeconds { get; set; } = 1;

    protected override void OnFrame()
    {
        updateWait -= FrameClock.RealDelta;
        if (updateWait >= 0)
        {
            return;
        }

        updateWait = updateGapSeconds;
        if (GameScene.Current?.nowWorldTime is { } now && now != showingWorldTime)
        {
            showingWorldTime = now;
            text.Text = StringConfig.GetTimeString(now);
        }
    }
}
