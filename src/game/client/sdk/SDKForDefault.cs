/*
 * Answers the platform interface with fixed values and empty methods, so that a subclass overrides
 * only what its platform can do. What it leaves alone means "not here": no login, no adverts, no
 * path for a new program. The device's number is the exception: it is made once and kept in the
 * stored settings, and since GetUDID is not virtual, subclasses share that way of making it.
 */
namespace Cangming.Game.CSDK;

/// <summary>A platform with nothing of its own.</summary>
public class SDKForDefault : ISDKImpl
{
    private const string DeviceSetting = "DeviceId";

    public virtual int GetChannelId() => 1021;

    public virtual string GetChannelName() => "1021";

    public virtual int GetAppId() => 80;

    public string GetUDID()
    {
        if (!StoredSettings.Instance.HasKey(DeviceSetting))
        {
            // Only when none is stored yet, or the device would count as another one at the next
            // call. "N" gives 32 hex digits without dashes.
            StoredSettings.Instance.SetString(DeviceSetting, Guid.NewGuid().ToString("N"));
        }

        return StoredSettings.Instance.GetString(DeviceSetting);
    }

    public virtual bool IsUseSDKLogin() => false;

    public virtual void OnGameUpdateFinished()
    {
    }

    public virtual void DoLogin()
    {
    }

    public virtual void DoLogout()
    {
    }

    public virtual void ReportBI(string name, string jsonData)
    {
    }

    public virtual void ReportCreateRole(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName)
    {
    }

    public virtual void ReportEnterGame(long roleCreateTime, int roleId, int roleLevel, string roleName, int serverId, string serverName)
    {
    }

    public virtual void ReportRoleLevelUp(int roleLevel)
    {
    }

    public virtual void ShowCustomerService(bool bShow)
    {
    }

    public virtual string? GetEngineCodeUpdateFilePath(string engineCodeVersion) => null;

    public virtual void OnEngineCodeUpdateFinished(string engineCodeVersion)
    {
    }

    public virtual void RestartApp() => Desktop.Quit();

    public virtual bool IsSupportAdVideo() => false;

    /// <summary>
    /// Neither 1 nor 2: nothing is ready and nothing is on its way.
    /// </summary>
    public virtual int IsAdVideoLoaded(int videoPos) => 0;

    public virtual void LoadAdVideo(int videoPos, int isExpress, int callbackParam)
    {
    }

    public virtual void ShowAdVideo(int callbackParam)
    {
    }

    public virtual void OnPrivacySuccess()
    {
    }
}
