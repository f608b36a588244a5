using Avalonia.Controls;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What the window shows until the start screen is there.</summary>
public sealed class UpdaterView : Panel
{
    private readonly DefaultLoadingView mLoadingView = new();
    private readonly MessageBoxView mMessageBoxView = new() { IsVisible = false };
    private readonly PrivacyPolicy privacyPolicy = new() { IsVisible = false };

    public UpdaterView() => Children.AddRange([mLoadingView, privacyPolicy, mMessageBoxView]);

    public void Start() => new GameUpdater(mLoadingView, mMessageBoxView, privacyPolicy).Start();
}
