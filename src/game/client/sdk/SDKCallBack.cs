using Cangming.Game.UI.Views;

namespace Cangming.Game.CSDK;

/// <summary>What a platform tells by itself. Of its logins the game makes nothing here.</summary>
public sealed class SDKCallBack
{
    private SDKCallBack()
    {
    }

    public static SDKCallBack Instance { get; } = new();

    /// <summary>Hears of a text that the player copied elsewhere.</summary>
    public Action<string>? OnPasteboardCallback { get; set; }

    public void OnPasteboardCB(string content) => OnPasteboardCallback?.Invoke(content);

    public bool ParseLoginInfo(string loginInfo, out string userId, out string token) => LoginScene.ParseLoginInfo(loginInfo, out userId, out token);

    public void Initialize()
    {
    }

    public void OnSDKLoginSuccess(string loginInfo)
    {
    }

    public void OnSDKLoginFailed(string error)
    {
    }

    public void OnSDKLogout(string error)
    {
    }

    public void OnSDKSwitchAccountSuccess(string loginInfo)
    {
    }
}
