namespace Cangming.Game.UI;

/// <summary>A picture, a bar and a word of advice while a world is loaded.</summary>
public sealed partial class DefaultLoadingView : LoadingView
{
    internal const string DefaultBackground = "loading";

    public DefaultLoadingView() => InitializeComponent();

    // The picture is large, and it may be hours until the next world.
    protected override void OnDisable()
    {
        base.OnDisable();
        background.File = null;
    }

    protected override void UpdateUIShow()
    {
        var progress = Math.Clamp(mShowProgressInfo.progressValue, 0, 100);
        progressBar.Value = progress / 100.0;
        progressText.Text = $"{progress}%";
        tip.Text = mShowProgressInfo.tipsInfo;
        ((Avalonia.Controls.Control)tip.Parent!).IsVisible = !string.IsNullOrEmpty(tip.Text);
        background.File = mShowProgressInfo.background == "default" ? DefaultBackground : mShowProgressInfo.background;
    }
}
