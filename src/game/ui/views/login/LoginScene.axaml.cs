using Avalonia.Controls;
using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The start screen: leads to the saved families, or to a new one.</summary>
public sealed partial class LoginScene : LiveControl
{
    private const string MainPicture = "login";
    private const string FounderPicture = "founder";

    private CreateRolePanel? mCreateRolePanel;

    public LoginScene()
    {
        InitializeComponent();
        versionText.Text = StringConfig.GetFormatValue("Update_0", GameVersion.engineVersion);
        enterBtn.Click += (_, _) => OnEnterGameClicked();
        quitBtn.Click += (_, _) => Desktop.Quit();
    }

    /// <summary>Goes on with a saved family if there is one; else a new one begins in the first slot.</summary>
    public void OnEnterGameClicked()
    {
        if (GameApp.Instance.GetSaveAllRecordInfo() is { } recordInfo)
        {
            ShowSelectRecordPanel(recordInfo);
        }
        else
        {
            ShowCreateRolePanel(0);
        }
    }

    public void ShowMainPanel() => ShowOnly(mMainPanel);

    public void ShowCreateRolePanel(int recordIndex)
    {
        if (mCreateRolePanel is null)
        {
            mCreateRolePanel = new CreateRolePanel();
            ((Panel)mMainPanel.Parent!).Children.Add(mCreateRolePanel);
        }

        ShowOnly(mCreateRolePanel);
        mCreateRolePanel.Show(recordIndex);
    }

    public void ShowSelectRecordPanel(string?[] recordInfo)
    {
        ShowOnly(mSelectRecordPanel);
        mSelectRecordPanel.Show(recordInfo);
    }

    protected override void OnEnable()
    {
        // A world that ended must not run on, or save itself, behind the start screen.
        GameApp.Instance.ClearCurrentCustomWorld();
        GameUI.DestoryInstance();
    }

    private void ShowOnly(Control panel)
    {
        foreach (var other in new Control?[] { mMainPanel, mSelectRecordPanel, mCreateRolePanel })
        {
            other?.IsVisible = other == panel;
        }

        background.File = panel == mCreateRolePanel ? FounderPicture : MainPicture;
    }
}
