using Cangming.Game.Client;
using Cangming.World;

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

    private int Least => ForcesLvTmpl.GetPowerLvTmpl(data.forcePower)?.transitionLingShi ?? 0;

    public static List<ActorData> CheckActorList(int selectId) => [.. Candidates(selectId)];

    public override void OnOpend()
    {
        Member.Show(null);
        (moneyInputField.Value, moneyInputField.Text) = (0, "");
        ShowForce(forceName, forcelv);
        measure.Text = $"不足{Least}是羞辱，{Least * Fair}算体面，{Least * Princely}是厚礼\n对方领情，每{Least}灵石便添1点友好度";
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

    protected override void OnFrame()
    {
        DropGone(Member);
        chance.Text = DescribeChance();
    }

    private string DescribeChance()
    {
        if (Member.Data is not { } envoy || moneyInputField.Typed is not (> 0 and var money))
        {
            return "选好使者、填好灵石，再看成算";
        }

        if (money < Least)
        {
            return $"这是羞辱，友好度要降{GAMECFG.Instance.foreignInsultFriendship}";
        }

        var percent = GetChance((mine, theirs) => GSForce.GetGiftChance(mine, theirs, envoy.realm, money));
        return $"对方领情的成算{percent}%；不领情，灵石{(percent * 100 < GSForce.TakenChance ? "退回" : "也收下")}";
    }
}
