/*
 * Passes the game's requests to the phone's activity: Ask for those with an answer, Tell for the
 * others. Both go through JavaRuntime.Try, so a call that fails does not stop the game. The
 * channel and the kind of login are remembered after the first question, even when that question
 * failed, while the app id is asked for anew at each call.
 */
namespace Cangming.Game.CSDK;

/// <summary>A phone whose application answers for itself: each operation is a method of the same name there.</summary>
public sealed class SDKForAndroidDefault : SDKForDefault
{
    /// <summary>
    /// Stays null where there is no Java; Ask then gives defaults and Tell does nothing.
    /// </summary>
    private readonly IJavaObject? jo = JavaRuntime.Try(() => JavaRuntime.Needed.Activity);
    private int channelId;
    private string? channelName;
    /// <summary>
    /// -1 means not asked yet, because 0 is an answer too.
    /// </summary>
    private int isUseSDKLogin = -1;
    private string? _engineCodeUpdateSavePath;

    public override int GetChannelId()
    {
        const int Unknown = 1020;
        if (channelId == 0)
        {
            // An answer of 0, also from a failed call, becomes 1020. As that is not 0, the phone
            // is not asked again.
            channelId = Ask<int>("getChannelId") is not 0 and var id ? id : Unknown;
        }

        return channelId;
    }

    /// <summary>
    /// A failed call leaves "", which is not null and so is kept as well.
    /// </summary>
    public override string GetChannelName() => channelName ??= Ask<string>("getChannelName") ?? "";

    public override int GetAppId() => Ask<int>("getAppId");

    public override bool IsUseSDKLogin()
    {
        if (isUseSDKLogin == -1)
        {
            // A failed call gives 0, which counts as no login for the rest of the run.
            isUseSDKLogin = Ask<int>("isUseSDKLogin");
        }

        return isUseSDKLogin == 1;
    }

    public override void OnGameUpdateFinished() => Tell("onGameUpdateFinished");

    public override void DoLogin() => Tell("doLogin");

    public override void DoLogout() => Tell("doLogout");

    public override void ReportBI(string name, string jsonData) => Tell("reportBI", name, jsonData);

    public override void ReportCreateRole(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName) =>
        Tell("reportCreateRole", roleCreateTime, roleId, roleLevel, roleName, serverId, serverName);

    public override void ReportEnterGame(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName) =>
        Tell("reportEnterGame", roleCreateTime, roleId, roleLevel, roleName, serverId, serverName);

    public override void ReportRoleLevelUp(int roleLevel) => Tell("reportRoleLevelup", roleLevel);

    public override void ShowCustomerService(bool bShow) => Tell("showCustomerServiceSystem", bShow);

    /// <summary>
    /// Null is not kept, so the next call asks again.
    /// </summary>
    public override string? GetEngineCodeUpdateFilePath(string engineCodeVersion) =>
        _engineCodeUpdateSavePath ??= Ask<string>("getEngineCodeUpdateFilePath");

    public override void RestartApp() => Ask<bool>("restartApp");

    /// <summary>
    /// The default is 0 for an int, false for a bool and null for a string.
    /// </summary>
    private T? Ask<T>(string method) => JavaRuntime.Try(() => jo is null ? default : jo.Call<T>(method));

    private void Tell(string method, params object?[] args) => JavaRuntime.Try(() => jo?.Call(method, args));
}
