using Avalonia.Controls;
using Cangming.Engine.Bundles;

namespace Cangming.Game.UI;

/// <summary>What lies above every scene from the start of the program to its end: loading screens, boxes and tips.</summary>
[InBundles("ui")]
public sealed class AppGUI : Panel
{
    public AppGUI()
    {
        if (Instance is not null && GameWindow.Current is { } window && TopLevel.GetTopLevel(Instance) == window)
        {
            Log.Error($"{nameof(AppGUI)} is Singleton!");
            Loaded += (_, _) => (Parent as Panel)?.Children.Remove(this);
            return;
        }

        Children.AddRange([DefaultLoadingView, FadeLoadingView, ScreenFadeView, DescView, MessageInputBoxView, MessageBoxView, TippingView, WaitingView, FPSInfo]);
        Instance = this;
    }

    public static AppGUI Instance { get; private set; } = null!;

    public DefaultLoadingView DefaultLoadingView { get; } = new() { IsVisible = false };

    public FadeLoadingView FadeLoadingView { get; } = new() { IsVisible = false };

    public FadeLoadingView TransitionView => FadeLoadingView;

    public ScreenFade ScreenFadeView { get; } = new() { IsVisible = false };

    public MessageBoxView MessageBoxView { get; } = new() { IsVisible = false };

    public MessageInputBoxView MessageInputBoxView { get; } = new() { IsVisible = false };

    public WaitingView WaitingView { get; } = new() { IsVisible = false };

    public TippingView TippingView { get; } = new() { IsVisible = false };

    public DescView DescView { get; } = new() { IsVisible = false };

    public FPSInfo FPSInfo { get; } = new() { IsVisible = false };

    public void ShowFPSInfo() => FPSInfo.IsVisible = true;

    public void HideFPSInfo() => FPSInfo.IsVisible = false;
}
