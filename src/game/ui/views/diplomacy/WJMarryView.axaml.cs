using Cangming.Game.Client;

namespace Cangming.Game.UI.Views;

/// <summary>Sends a member to another force, to win a spouse there for a second one.</summary>
public sealed partial class WJMarryView : ForeignView
{
    private const int LeastAge = 18;

    public WJMarryView()
    {
        InitializeComponent();
        Member.IsCandidate = it => it != Member2.Data;
        Member2.IsCandidate = it => it != Member.Data && it.spouse < 1 && it.age >= LeastAge && it.type == GSConstants.EAT_Role;
        panel.CloseClicked += (_, _) => Close();
        ok.Click += (_, _) => OnClicked();
    }

    public override void OnOpend()
    {
        Member.Show(null);
        Member2.Show(null);
        ShowForce(forceName, forcelv);
    }

    private void OnClicked()
    {
        if (Member.Data is not { } envoy || Member2.Data is not { } marry)
        {
            Refuse(Member.Data is null ? "Tip_10" : "Tip_12");
            return;
        }

        GameApp.Instance.Send(new C2S_ForeignMarry { foceId = data.forceId, actorId = envoy.id, marryId = marry.id });
        GameUI.CloseAllView();
    }
}
