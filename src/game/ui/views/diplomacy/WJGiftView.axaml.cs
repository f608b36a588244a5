using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Sends a member with stones to another force.</summary>
public sealed partial class WJGiftView : GameView
{
    private const float TipTime = 3;

    private FriendShipData data;

    public WJGiftView()
    {
        InitializeComponent();
        panel.CloseClicked += (_, _) => Close();
        ok.Click += (_, _) => OnClicked();
    }

    public override bool OnBeforeOpen(object? param)
    {
        if (param is not FriendShipData force)
        {
            return false;
        }

        data = force;
        return true;
    }

    public override void OnOpend()
    {
        Member.Show(null);
        forceName.Text = Names.Force(data.forceId, "") ?? "";
        forcelv.Text = ForcesLvTmpl.GetPowerLvDesc(data.forceType, data.forcePower);
    }

    private void OnClicked()
    {
        var money = moneyInputField.Typed ?? 0;
        var fault = Member.Data is null ? "Tip_10"
            : money < 1 ? "Tip_11"
            : DataCache.Instance.playerForceData.money < money ? "Tip_2"
            : null;
        if (fault is not null)
        {
            Tip.Show(StringConfig.GetValue(fault), TipTime);
            return;
        }

        GameApp.Instance.Send(new C2S_ForeignGift { foceId = data.forceId, actorId = Member.Data!.id, money = money });
        GameUI.CloseAllView();
    }
}
