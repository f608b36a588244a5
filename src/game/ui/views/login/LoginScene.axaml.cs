using Avalonia.Controls;
using Cangming.Game.Client;
using Cangming.Game.CSDK;
using Cangming.Game.Display;

namespace Cangming.Game.UI.Views;

/// <summary>The start screen: leads to the saved families, or to a new one.</summary>
public sealed partial class LoginScene : LiveControl
{
    internal const string MainPicture = "login";

    private const string FounderPicture = "founder";

    private static int EnterLoginSceneTimes; // in this run

    private CreateRolePanel? mCreateRolePanel;

    public LoginScene()
    {
        InitializeComponent();
        versionText.Text = StringConfig.GetFormatValue("Update_0", GameVersion.engineVersion);
        enterBtn.Click += (_, _) => OnEnterGameClicked();
        quitBtn.Click += (_, _) => Desktop.Quit();
        // A service can also be there for updates alone.
        accountBtns.IsVisible = AccountService.IsOffered && CustomServerlistData.Instance is not null;
        accountBtn.Click += (_, _) => ShowCustomAccountView();
        serverBtn.Click += (_, _) => OnChangeServClicked();
    }

    /// <summary>The start screen, while it is there.</summary>
    public static LoginScene? Current => SceneManager.Current?.Children.OfType<LoginScene>().FirstOrDefault();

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

    /// <summary>Closes what lies on top. False when there is nothing to close.</summary>
    public bool GoBack()
    {
        if (Array.Find<Control>([mNoticeView, mAccountView, mServerListView], it => it.IsVisible) is { } view)
        {
            view.IsVisible = false;
            return true;
        }

        var isAway = !mMainPanel.IsVisible;
        ShowMainPanel();
        return isAway;
    }

    protected override void OnEnable()
    {
        // A world that ended must not run on, or save itself, behind the start screen.
        GameApp.Instance.ClearCurrentCustomWorld();
        GameUI.DestoryInstance();
        mServerListView.InitView();
        if (++EnterLoginSceneTimes == 1)
        {
            TellLosses();
            if (CustomServerlistData.Instance is { noticeInfo.Length: > 0 })
            {
                mNoticeView.ShowView();
            }

            if (SDKImpl.Instance.IsUseSDKLogin())
            {
                SDKImpl.Instance.DoLogin();
            }
        }
    }

    /// <summary>Files of the player were damaged or deleted while the game was not running, or can't be written.</summary>
    private static void TellLosses()
    {
        if (GameApp.Instance.FindClosedFolder() is { } folder)
        {
            var name = RichText.Escape(folder);
            var lost = folder == Folders.Data ? "存档、功德与设置都" : "存档";
            MessageBox.Show(Directory.Exists(folder)
                ? $"这个文件夹写不进去：\n{name}\n游戏照样能玩，但{lost}留不下来。"
                : $"这个文件夹打不开，磁盘也许没有接上，或是没有权限：\n{name}\n游戏照样能玩，但先前的世家看不到，新的{lost}留不下来。");
        }

        if (StoredSettings.Instance.IsUnreadable)
        {
            MessageBox.Show("设置文件打不开，也许正被别的程序占用。文件原样留着；这一次看不到先前的功德与设置，新的改动也存不下来。");
        }

        if (StoredSettings.Instance is { WasDamaged: true } settings)
        {
            MessageBox.Show(settings.WasRestored
                ? "设置文件损坏了，已换回上一份。最后一次改动可能不见了。"
                : "设置文件损坏了，只好从头来过：功德、已解锁的难度与各项设置都回到了最初。");
        }

        foreach (var slot in GameApp.Instance.GetIncompleteRecords())
        {
            MessageBox.Show($"存档{slot}：{GameApp.Half}要清除剩下的那一半吗？", "清除", "留着", (answer, _) =>
            {
                // The other half may have come meanwhile.
                if (answer == MessageBox.Confirmed && GameApp.Instance.GetIncompleteRecords().Contains(slot))
                {
                    GameApp.Instance.ClearRecord(slot);
                }
            });
        }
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
