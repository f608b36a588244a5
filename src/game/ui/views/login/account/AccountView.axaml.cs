namespace Cangming.Game.UI.Views;

/// <summary>Where the player logs in, or gets an account.</summary>
public sealed partial class AccountView : LiveControl
{
    public AccountView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => CloseView();
    }

    public void ShowLoginPanel(string? username, string? password)
    {
        mLoginPanel.SetUsernamePassword(username, password);
        (mLoginPanel.IsVisible, mRegisterPanel.IsVisible) = (true, false);
    }

    public void ShowRegisterPanel() => (mLoginPanel.IsVisible, mRegisterPanel.IsVisible) = (false, true);

    public void CloseView() => IsVisible = false;

    protected override void OnEnable() => ShowLoginPanel(null, null);
}
