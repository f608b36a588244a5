namespace Cangming.Game.Client;

/// <summary>Asks for the player's consent before the game speaks to any service.</summary>
public sealed partial class PrivacyPolicy : LiveControl
{
    public const string kSavePrivacyPolicyKey = "#KeyPrivacyPolicy";

    private readonly TaskCompletionSource agreed = new();

    public PrivacyPolicy()
    {
        InitializeComponent();
        agreeBtn.Click += (_, _) => OnAgressAndContinueClicked();
        exitBtn.Click += (_, _) => OnExitGameClicked();
        detailBtn.IsVisible = !string.IsNullOrWhiteSpace(AppConfig.Instance.PrivacyPolicySite);
        detailBtn.Click += (_, _) => OnOpenPrivacyPolicyDetailClicked();
    }

    /// <summary>Ends when the player agrees; at once if they have before.</summary>
    public Task Ask()
    {
        if (StoredSettings.Instance.HasKey(kSavePrivacyPolicyKey))
        {
            return Task.CompletedTask;
        }

        IsVisible = true;
        return agreed.Task;
    }

    private void OnAgressAndContinueClicked()
    {
        StoredSettings.Instance.SetInt(kSavePrivacyPolicyKey, 1);
        IsVisible = false;
        agreed.TrySetResult();
    }

    private static void OnExitGameClicked() => Desktop.Quit();

    private static void OnOpenPrivacyPolicyDetailClicked() => Desktop.OpenWebSite(AppConfig.Instance.PrivacyPolicySite);
}
