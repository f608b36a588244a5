using Avalonia.Controls;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>What the window shows until the start screen is there.</summary>
public sealed class UpdaterView : Panel
{
    public UpdaterView()
    {
        BackgroundPicture.ReadAhead(DefaultLoadingView.DefaultBackground);
        var loading = new DefaultLoadingView();
        var box = new MessageBoxView { IsVisible = false };
        var privacyPolicy = new PrivacyPolicy { IsVisible = false };

        // Above the usual picture, below the bar.
        var layers = ((Panel)loading.background.Parent!).Children;
        layers.Insert(layers.IndexOf(loading.background) + 1, new GameUpdaterOverrideBackground());
        Children.AddRange([loading, new GameVersionLabel(), privacyPolicy, box]);
        Updater = new GameUpdater(loading, box)
        {
            privacyPolicy = AppConfig.Instance.HasServices ? privacyPolicy : null,
            UseRomoteServerList = AccountService.IsOffered,
        };
    }

    public GameUpdater Updater { get; }

    public void Start() => Updater.Start();
}
