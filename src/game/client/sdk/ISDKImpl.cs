namespace Cangming.Game.CSDK;

/// <summary>Everything in which one platform, or one shop that the game comes from, differs from the others.</summary>
public interface ISDKImpl
{
    int GetChannelId();

    string GetChannelName();

    int GetAppId();

    /// <summary>Tells this device from all others.</summary>
    string GetUDID();

    /// <summary>Whether the platform asks for an account itself, with <see cref="DoLogin"/>.</summary>
    bool IsUseSDKLogin();

    /// <summary>Everything is up to date; the game itself begins.</summary>
    void OnGameUpdateFinished();

    void DoLogin();

    void DoLogout();

    void ReportBI(string name, string jsonData);

    void ReportCreateRole(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName);

    void ReportEnterGame(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName);

    void ReportRoleLevelUp(int roleLevel);

    void ShowCustomerService(bool bShow);

    /// <summary>Where a new version of the program is laid; null where none can be installed.</summary>
    string? GetEngineCodeUpdateFilePath(string engineCodeVersion);

    /// <summary>The new version lies there whole: install it.</summary>
    void OnEngineCodeUpdateFinished(string engineCodeVersion);

    void RestartApp();

    bool IsSupportAdVideo();

    /// <summary>1 when it can be shown at once, 2 while it is loading.</summary>
    int IsAdVideoLoaded(int videoPos);

    void LoadAdVideo(int videoPos, int isExpress, int callbackParam);

    void ShowAdVideo(int callbackParam);

    /// <summary>The player has agreed to the privacy policy, now or at an earlier start.</summary>
    void OnPrivacySuccess();
}
