/*
 * Joins two Java objects: the shop, through SDKAndroid, for accounts and the privacy consent, and
 * a helper for adverts. The constructor prepares both. LoadAdVideo notes the caller's number and
 * starts loading; when the helper calls back, RewardVideoAdCallback reads that number and reports
 * to GameApp with it. Operations that are not offered here show the player a short notice instead.
 */
using Cangming.Game.UI;

namespace Cangming.Game.CSDK;

/// <summary>A phone with its maker's accounts, and with adverts from a helper of our own.</summary>
public sealed class SDKForAndroidMi : SDKForDefault, IMiSDKLoginCallback
{
    /// <summary>
    /// Volatile, because LoadAdVideo writes it and the advert's callback may read it on another
    /// thread. It holds one number: a second load replaces the first.
    /// </summary>
    internal volatile int callbackParam;

    private IJavaObject? vivoAdHelper;

    /// <summary>
    /// The order matters when a step throws: if Init does, no helper is made, vivoAdHelper stays
    /// null and later advert calls do nothing.
    /// </summary>
    public SDKForAndroidMi() => JavaRuntime.Try(() =>
    {
        SDKAndroid.Instance.Init();
        vivoAdHelper = JavaRuntime.Needed.New("com.zemp.sdk_comm.AdHelper");
        vivoAdHelper.Call("setAdCallback", JavaRuntime.Needed.Implement(RewardVideoAdCallback.JavaName, new RewardVideoAdCallback(this).Invoke));
    });

    public override int GetChannelId() => 0;

    public override string GetChannelName() => "mi";

    public override int GetAppId() => 0;

    public override bool IsUseSDKLogin() => true;

    /// <summary>
    /// This object is the listener too: the result arrives in FinishLoginProcess, which only logs
    /// it.
    /// </summary>
    public override void DoLogin() => JavaRuntime.Try(() => SDKAndroid.Instance.OnStartLogin(this));

    // The session's number stays out of the log: whoever has it is logged in.
    public void FinishLoginProcess(int code, MiAccountInfo? account) => Log.Info(code == 0 ? $"login succeed: id={account?.uid}" : "login failed");

    public override void DoLogout() => Refuse(nameof(DoLogout));

    public override void ReportBI(string name, string jsonData) => Refuse(nameof(ReportBI));

    public override void ReportCreateRole(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName) =>
        Refuse(nameof(ReportCreateRole));

    public override void ReportEnterGame(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName) =>
        Refuse(nameof(ReportEnterGame));

    public override void ReportRoleLevelUp(int roleLevel) => Refuse(nameof(ReportRoleLevelUp));

    public override void ShowCustomerService(bool bShow) => Refuse(nameof(ShowCustomerService));

    public override void RestartApp() => Refuse("restartApp");

    public override bool IsSupportAdVideo() => true;

    public override void LoadAdVideo(int videoPos, int isExpress, int callbackParam)
    {
        // Set before "loadAd", since the callback may come at once and reads this field.
        this.callbackParam = callbackParam;
        JavaRuntime.Try(() => vivoAdHelper?.Call("loadAd"));
    }

    /// <summary>
    /// The number is not passed to Java; callbacks report the one from the last LoadAdVideo.
    /// </summary>
    public override void ShowAdVideo(int callbackParam) => JavaRuntime.Try(() => vivoAdHelper?.Call("showAd"));

    public override void OnPrivacySuccess() => JavaRuntime.Try(SDKAndroid.Instance.OnUserAgreed);

    private static void Refuse(string operation) => Tip.Show($"未开启 {operation}!");
}
