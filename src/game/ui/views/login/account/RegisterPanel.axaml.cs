using Avalonia.VisualTree;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Makes a new account.</summary>
public sealed partial class RegisterPanel : LiveControl
{
    private const string kWaitRegister = "#waitRegister";

    public RegisterPanel()
    {
        InitializeComponent();
        registerBtn.Click += (_, _) => OnRegisterClicked();
        returnBtn.Click += (_, _) => OnReturnClicked();
    }

    private AccountView mAccountView => this.FindAncestorOfType<AccountView>()!;

    public void OnRegisterClicked()
    {
        var data = new RegisterData(mUsername.Text ?? "", mPassword.Text ?? "", mPhone.Text ?? "", mIdentity.Text ?? "");
        Waitting.Start(kWaitRegister, LoginPanel.LongestWait);
        AccountService.Register(data, answer =>
        {
            Waitting.End(kWaitRegister);
            if (LoginPanel.Accept(answer, data.username))
            {
                mAccountView.CloseView();
                this.FindAncestorOfType<LoginScene>()?.ShowServerListView();
            }
        });
    }

    public void OnReturnClicked() => mAccountView.ShowLoginPanel(null, null);
}
