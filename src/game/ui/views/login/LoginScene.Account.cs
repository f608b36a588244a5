using System.Text.RegularExpressions;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Accounts and servers, where there is a service for them, and what a platform's own login reports.</summary>
partial class LoginScene
{
    public void OnChangeServClicked() => ShowServerListView();

    public void ShowServerListView() => (mAccountView.IsVisible, mServerListView.IsVisible) = (false, true);

    public void ShowCustomAccountView() => mAccountView.IsVisible = true;

    public void HideCustomAccountView() => mAccountView.IsVisible = false;

    // The game keeps no choice of account or server.
    public void OnSwitchAccountClicked()
    {
    }

    public void ReloginShowAccountView()
    {
    }

    public void SetSelectServer(RemoteServData servData)
    {
    }

    public static bool ParseLoginInfo(string loginInfo, out string userId, out string token)
    {
        var info = LoginInfo().Match(loginInfo);
        (userId, token) = (info.Groups["u"].Value, info.Groups["t"].Value);
        return info.Success;
    }

    public static void OnSDKLoginSuccess(string loginInfo)
    {
        Tip.Show("登录成功!");
        if (ParseLoginInfo(loginInfo, out var userId, out var token))
        {
            LoginDataCache.Instance.SetLoginedData(new LoginResponse { userId = userId, token = token });
        }
    }

    public static void OnSDKLoginFailed() => MessageBox.Show("登录失败!");

    public static void OnSDKLogout(string error) => LoginDataCache.Instance.ClearLoginedData();

    [GeneratedRegex(@"^userid:(?<u>\w+),token:(?<t>\w+)\z", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex LoginInfo();
}
