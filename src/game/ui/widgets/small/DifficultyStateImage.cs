using Cangming.Engine.UIKit;
using Cangming.Game.Display;

namespace Cangming.Game.UI;

/// <summary>The emblem of the running world's difficulty.</summary>
public sealed class DifficultyStateImage : LiveControl
{
    private const double RetryTime = 1;

    private double retryAt;

    public DifficultyStateImage() => Content = stateImage;

    public StateImage stateImage { get; } = new() { IconType = "difficulty" };

    /// <summary>False while there is no world.</summary>
    public bool RefreshStateImage()
    {
        if (GameScene.Current is not { } scene)
        {
            return false;
        }

        stateImage.SetState(scene.difficulty);
        return true;
    }

    protected override void OnEnable()
    {
        retryAt = FrameClock.Now + RetryTime;
        NeedsFrames = !RefreshStateImage();
    }

    protected override void OnFrame()
    {
        if (FrameClock.Now >= retryAt)
        {
            NeedsFrames = false;
            RefreshStateImage();
        }
    }
}
