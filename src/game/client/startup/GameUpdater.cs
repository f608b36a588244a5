using Avalonia.Controls;
using Cangming.Game.CSDK;
using Cangming.Game.UI;

namespace Cangming.Game.Client;

/// <summary>
/// Leads from the start of the program to the start screen: brings everything up to date, as far as there are services
/// for it, reads the game's tables and makes what outlives every scene. Where an update fails it goes on with what is
/// on the device, and says so on the start screen.
/// </summary>
public sealed partial class GameUpdater(DefaultLoadingView mLoadingView, MessageBoxView mMessageBoxView) : LoadingView.LoadingTask
{
    internal static Func<bool> HasNetwork { get; set; } = () => Desktop.HasNetwork;

    private readonly List<string> warnings = [];
    private TaskCompletionSource? nextFrame;
    private string? tip;
    private int progress;

    public TextBlock? mEngineVersion { get; init; }

    /// <summary>None when there is nothing to agree to.</summary>
    public PrivacyPolicy? privacyPolicy { get; init; }

    /// <summary>Else the list of servers is the one built into the program, and no version is checked.</summary>
    public bool UseRomoteServerList { get; init; } = true;

    public void Start()
    {
        mEngineVersion?.Text = StringConfig.GetFormatValue("Update_0", GameVersion.engineVersion);
        mLoadingView.StartLoadingTask(this);
        mLoadingView.InitShowProgressInfo("default", "");
    }

    /// <summary>Shows how far the start is, and begins it with the first frame.</summary>
    public void OnTaskUpdate(LoadingView.ProgressInfo progressInfo)
    {
        if (mCurrentStatus == Status.unknow)
        {
            StartPrivacyPolicy();
        }
        else
        {
            Interlocked.Exchange(ref nextFrame, null)?.SetResult();
        }

        progressInfo.tipsInfo = tip;
        progressInfo.progressValue = progress;
    }

    public void StartPrivacyPolicy() => Enter(Status.privacyPolicy, DoPrivacyPolicy);

    private async Task DoPrivacyPolicy()
    {
        await (privacyPolicy?.Ask() ?? Task.CompletedTask);
        SDKImpl.Instance.OnPrivacySuccess();
        StartCheckNetwork();
    }

    public void StartCheckNetwork() => Enter(Status.checkNetwork, DoCheckNetwork);

    private async Task DoCheckNetwork()
    {
        if (AppConfig.Instance.HasServices && !HasNetwork())
        {
            var isToldEnough = false;
            Ask(StringConfig.GetValue("Update_20") ?? "", OK, null, _ => isToldEnough = true);
            ShowTip("Update_19");
            while (!isToldEnough && !HasNetwork())
            {
                await Task.Delay(200);
            }

            mMessageBoxView.ClearAll();
        }

        StartUpdateConfig();
    }

    private static string? LocationOf(string? baseUrl, string version) =>
        string.IsNullOrWhiteSpace(baseUrl) ? null : $"{baseUrl}{GameVersion.loginAppName}/{version}";

    private void ShowTip(string key) => tip = StringConfig.GetValue(key);

    /// <summary>Keeps a failure for the start screen. The reason may come from outside.</summary>
    private void Warn(string key, string reason = "")
    {
        var text = StringConfig.GetFormatValue(key, RichText.Escape(reason));
        Log.Error(text);
        if (!warnings.Contains(text))
        {
            warnings.Add(text);
        }
    }
}
