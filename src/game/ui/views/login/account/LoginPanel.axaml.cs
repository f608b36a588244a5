using Avalonia.VisualTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Name and password of an account. Only the name is remembered.</summary>
public sealed partial class LoginPanel : LiveControl
{
    private const string UsernameSetting = "username";
    internal const float LongestWait = 20;

    private const string kWaitLogin = "#waitLogin";

    private bool isStarted;

    public LoginPanel()
    {
        InitializeComponent();
        loginBtn.Click += (_, _) => OnLoginClicked();
        registerBtn.Click += (_, _) => OnRegisterClicked();
    }

    private AccountView mAccountView => this.FindAncestorOfType<AccountView>()!;

    public void SetUsernamePassword(string? username, string? password) => (mUsername.Text, mPassword.Text) = (username, password);

    public void OnLoginClicked()
    {
        var username = mUsername.Text ?? "";
        Waitting.Start(kWaitLogin, LongestWait);
        AccountService.Login(username, mPassword.Text ?? "", answer =>
        {
            Waitting.End(kWaitLogin);
            if (Accept(answer, username))
            {
                mAccountView.CloseView();
            }
        });
    }

    public void OnRegisterClicked() => mAccountView.ShowRegisterPanel();

    /// <summary>Keeps the account, or says why there is none.</summary>
    internal static bool Accept(LoginResponse answer, string username)
    {
        if (!string.IsNullOrEmpty(answer.error))
        {
            MessageBox.Show(RichText.Escape(answer.error));
            return false;
        }

        LoginDataCache.Instance.SetLoginedData(answer);
        StoredSettings.Instance.SetString(UsernameSetting, username);
        StoredSettings.Instance.Save();
        return true;
    }

    protected override void OnEnable()
    {
        if (!isStarted)
        {
            isStarted = true;
            mUsername.Text = StoredSettings.Instance.GetString(UsernameSetting);
        }
    }
}
