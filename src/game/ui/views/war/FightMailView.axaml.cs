using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>The reports of the family's fights, the newest first, and the way to their replays.</summary>
public sealed partial class FightMailView : GameView, DataCache.IFightMailListener
{
    public FightMailView()
    {
        InitializeComponent();
        Instance = this;
        panel.CloseClicked += (_, _) => Close();
        btnDeleteAll.Click += (_, _) => OnAllDeleteClicked();
        btnDelete.Click += (_, _) => OnDeleteClicked();
        btnLook.Click += (_, _) => OnLookFightMailClicked();
    }

    public static FightMailView? Instance { get; private set; }

    public FightMailData? showFightMail { get; private set; }

    /// <summary>0 deletes them all.</summary>
    public static void SendDeleteFightMail(int id) => GameApp.Instance.Send(new C2S_DeleteFightMail { id = id });

    public void UpdateInfo()
    {
        mailView.SetItems(Enumerable.Reverse(DataCache.Instance.fightMailList));
        emptyTxt.IsVisible = mailView.ItemCount == 0;
        SelectShownMail();
    }

    public void ShowFightInfo(FightMailData mail)
    {
        showFightMail = mail;
        infoNode.IsVisible = true;
        titleText.Text = FightMailNode.TitleOf(mail);
        timeText.Text = StringConfig.GetTimeString(mail.time);
        contentText.Text = mail.content;
        SelectShownMail();
    }

    public void OnAllDeleteClicked() => SendDeleteFightMail(0);

    public void OnDeleteClicked()
    {
        if (showFightMail is { } mail)
        {
            SendDeleteFightMail(mail.fightId);
        }

        HideFightInfo();
    }

    public void OnLookFightMailClicked()
    {
        if (showFightMail is { } mail)
        {
            GameApp.Instance.Send(new C2S_LookFightMail { id = mail.fightId });
        }
    }

    void DataCache.IFightMailListener.OnUpdated(FightMailData updateData) => RedrawSoon();

    void DataCache.IFightMailListener.OnRemoved(int id)
    {
        if (id == 0 || id == showFightMail?.fightId)
        {
            HideFightInfo();
        }

        RedrawSoon();
    }

    protected override void OnEnable()
    {
        HideFightInfo();
        UpdateInfo();
        scroll.Offset = default;
    }

    protected override void Redraw() => UpdateInfo();

    private void HideFightInfo()
    {
        showFightMail = null;
        infoNode.IsVisible = false;
        SelectShownMail();
    }

    private void SelectShownMail() => mailView.SelectedIndex = showFightMail is null ? -1 : mailView.GetItemSourceIndex(showFightMail);
}
