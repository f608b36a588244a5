using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>The world's date.</summary>
public sealed class WorldTimeLabel : LiveControl
{
    private readonly RichText text = new() { FontSize = 20 };
    private int showingWorldTime = -1;

    public WorldTimeLabel()
    {
        Content = text;
        NeedsFrames = true;
    }

    protected override void OnFrame()
    {
        if (GameScene.Current?.nowWorldTime is { } now && now != showingWorldTime)
        {
            showingWorldTime = now;
            text.Text = StringConfig.GetTimeString(now);
        }
    }
}
