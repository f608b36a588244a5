using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Sends a member with stones to another force.</summary>
public sealed partial class WJGiftView : ForeignView
{
    // How often what the house would feel insulted by.
    private const int Fair = 10;
    private const int Princely = 100;

    public WJGiftView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        Member.Clicked = OnActorClicked;
        ok.Click += (_, _) => OnClicked();
    }

    public static List<ActorData> CheckActorList(int selectId) => [.. Candidates(selectId)];

    public override void OnOpend()
    {
        Member.Show(null);
        (moneyInputField.Value, moneyInputField.Text) = (0, "");
        ShowForce(forceName, forcelv);
        var least = ForcesLvTmpl.GetPowerLvTmpl(data.forcePower)?.transitionLingShi ?? 0;
        measure.Text = $"不足{least}是羞辱，{least * Fair}算体面，{least * Princely}是厚礼\n收下了，每{least}灵石添1点友好度";
    }

    public void OnActorClicked() => Pick(Member, "派谁去赠礼", CheckActorList(Member.mActorDataId));

    public void OnClicked()
    {
        var money = moneyInputField.Typed ?? 0;
        var fault = Member.Data is null ? "Tip_10"
            : money < 1 ? "Tip_11"
            : DataCache.Instance.playerForceData.money < money ? "Tip_2"
            : null;
        if (fault is not null)
        {
            Refuse(fault);
            return;
        }

        GameApp.Instance.Send(new C2S_ForeignGift { foceId = data.forceId, actorId = Member.Data!.id, money = money });
        GameUI.CloseAllView();
    }

    protected override void OnFrame() => DropGone(Member);
}
