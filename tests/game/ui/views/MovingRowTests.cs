using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using vrel.game;

namespace Cangming.Game.Tests.UI;

/// <summary>The world can move a list's rows while the player presses one: that click is nobody's.</summary>
public sealed class MovingRowTests : IDisposable
{
    private readonly TestFamily family = new();

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void No_candidate_is_answered_for_another()
    {
        family.AddActor(5, "甲", it => it.islandId = 0);
        var row = (RecruitRoleNode)family.Open<RecruitView>().roleListView.GetItemControl(0)!;
        family.ClickWhile(row.refuse, () => family.AddActor(6, "乙", it => (it.islandId, it.realm) = (0, 3)));
        Assert.Equal([5], family.Asked<C2S_RecruitActor>().Select(it => it.actorId));

        family.ClickWhile(row.agree, () => family.Tell("S2C_RemoveActor", new S2C_RemoveActor { actorId = 5 }));
        Assert.Empty(family.Asked<C2S_RecruitActor>());
    }

    [AvaloniaFact]
    public void A_double_click_refuses_one_candidate()
    {
        family.AddActor(5, "甲", it => it.islandId = 0);
        var row = (RecruitRoleNode)family.Open<RecruitView>().roleListView.GetItemControl(0)!;
        var place = family.Window.MiddleOf(row.refuse);
        for (var i = 0; i < 2; i++)
        {
            family.Window.MouseDown(place, MouseButton.Left);
            family.Window.MouseUp(place, MouseButton.Left);
        }

        Assert.Single(family.Asked<C2S_RecruitActor>());
    }

    [AvaloniaFact]
    public void No_heir_is_named_for_another()
    {
        family.AddActor(1, "族长");
        family.AddActor(2, "长子");
        family.AddActor(3, "次子");
        family.Prepare<ActorListView>();
        family.Open<FamilyView>().OnSetNextLeaderActorClicked();
        TestFamily.Pass();
        var row = GameUI.FindView<ActorListView>()!.actorList.GetItemControl(0)!;
        family.ClickWhile(row, () => family.Tell("S2C_RemoveActor", new S2C_RemoveActor { actorId = 2 }));
        Assert.Empty(family.Asked<ForceSettingData>());
    }

    [AvaloniaFact]
    public void No_report_is_deleted_for_another()
    {
        Report(1);
        var row = (FightMailNode)family.Open<FightMailView>().mailView.GetItemControl(0)!;
        family.ClickWhile(row.btnDelete, () => Report(2));
        Assert.Empty(family.Asked<C2S_DeleteFightMail>());

        void Report(int id) => family.Tell("GS.AddFightMail", TestFamily.Flagged(new FightMailData { fightId = id, title = "战报", content = "" }));
    }
}
