/*
 * Asks GameApp on each frame for the time left, and writes the text only when the number differs
 * from the one kept in preShowTime.
 */
using Cangming.Game.Client;

namespace Cangming.Game.UI;

/// <summary>How long the highest speed still lasts.</summary>
public sealed class SuperAccelerationTimeLabel : LiveControl
{
    private readonly RichText text = new();
    /// <summary>
    /// No time left is 0, so -1 makes the first frame write even then.
    /// </summary>
    private int preShowTime = -1;

    public SuperAccelerationTimeLabel()
    {
        Content = text;
        NeedsFrames = true;
    }

    public static string GetShowTimeText(int seconds) => seconds < 1 ? "" : ClockLabel.GetShowTimeText(seconds);

    protected override void OnFrame()
    {
        var left = GameApp.Instance.GetCurrentCustomGSWorldSuperAccelerationLastTime();
        if (left != preShowTime)
        {
            preShowTime = left;
            text.Text = GetShowTimeText(left);
        }
    }
}
