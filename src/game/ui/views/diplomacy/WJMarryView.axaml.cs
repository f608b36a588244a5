using Cangming.Game.Client;
using Cangming.World;

namespace Cangming.Game.UI.Views;

/// <summary>Sends a member to another force, to win a spouse there for a second one.</summary>
public sealed partial class WJMarryView : ForeignView
{
    public WJMarryView()
    {
        InitializeComponent();
        Member.Clicked = OnActorClicked;
        Member2.Clicked = OnMarryClicked;
        panel.CloseClicked += (_, _) => Close();
        ok.Click += (_, _) => OnClicked();
    }

    public override void OnOpend()
    {
        Member.Show(null);
        Member2.Show(null);
        ShowForce(forceName, forcelv);
    }

    /// <summary>Nobody fills both roles.</summary>
    public List<ActorData> CheckActorList(int selectId, bool isMarry) =>
    [
        .. Candidates(selectId)
            .Where(it => it.id == selectId || (it != Member.Data && it != Member2.Data))
            .Where(it => !isMarry || it is { spouse: < 1, age: >= GSForce.MarriageAge, type: GSConstants.EAT_Role }),
    ];

    public void OnActorClicked() => Pick(Member, "派谁做使者", CheckActorList(Member.mActorDataId, isMarry: false));

    public void OnMarryClicked() => Pick(Member2, "替谁说亲", CheckActorList(Member2.mActorDataId, isMarry: true));

    public void OnClicked()
    {
        if (Member.Data is not { } envoy || Member2.Data is not { } marry)
        {
            Refuse(Member.Data is null ? "Tip_10" : "Tip_12");
            return;
        }

        GameApp.Instance.Send(new C2S_ForeignMarry { foceId = data.forceId, actorId = envoy.id, marryId = marry.id });
        GameUI.CloseAllView();
    }

    protected override void OnFrame()
    {
        DropGone(Member);
        DropGone(Member2);
        if (Member2.Data is { spouse: > 0 })
        {
            // Wed at home meanwhile.
            Member2.Show(null);
        }

        chance.Text = DescribeChance();
    }

    private string DescribeChance() => Member.Data is { } envoy && Member2.Data is { } marry
        ? $"成算{GetChance((mine, theirs) => GSForce.GetForeignMarryChance(mine, theirs, envoy.realm, marry.sex, marry.flair))}%，还要那家有境界不高于此人的未婚子弟\n此人到了炼气十层，各家多半都有"
        : "选好两个人，再看成算";
}
