using Cangming.Engine.UIKit;

namespace Cangming.Game.UI.Views;

/// <summary>One report in the list.</summary>
public sealed partial class FightMailNode : ScrollItemsViewItem
{
    public FightMailNode()
    {
        InitializeComponent();
        btnDelete.Click += (_, _) => OnDeleteClicked();
    }

    public FightMailData fightMail { get; private set; } = null!;

    public static string TitleOf(FightMailData mail) => mail.title + (mail.win ? "（胜利）" : "（失败）");

    public void SetData(FightMailData mail)
    {
        fightMail = mail;
        titleText.Text = TitleOf(mail);
        titleText.Classes.Set("warning", !mail.win);
        timeText.Text = StringConfig.GetTimeString(mail.time);
    }

    public void OnInfoClicked() => FightMailView.Instance?.ShowFightInfo(fightMail);

    public void OnDeleteClicked() => FightMailView.SendDeleteFightMail(fightMail.fightId);

    protected override void OnItemSourceChanged() => SetData((FightMailData)ItemSource!);

    protected override void OnPointerClick() => OnInfoClicked();
}
