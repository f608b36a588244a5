using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Cangming.Config;
using Cangming.Game.Client;
using Cangming.Game.UI;
using Cangming.Game.UI.Views;
using Cangming.World;
using vrel.game;
using vrel.game.contest;

namespace Cangming.Game.Tests.UI;

/// <summary>Who is there when an enemy comes, who goes away, and what the bar tells of it.</summary>
public sealed class DefenceTests : IDisposable
{
    private const int Second = 4;
    private const int Enemy = 2;

    private readonly TestFamily family = new();

    public DefenceTests()
    {
        AddIsland(TestFamily.Home, "听潮");
        AddIsland(Second, "蟹灯");
    }

    private static GameUI Hud => GameUI.Instance!;

    public void Dispose() => family.Dispose();

    [AvaloniaFact]
    public void Only_those_who_would_fight_count_as_defenders()
    {
        foreach (var (id, state) in new[] { GSConstants.EAST_IDLE, 5, GSConstants.EAST_BuildWorkLife, GSConstants.EAST_Explore, GSConstants.EAST_ExpeditionFight }.Index())
        {
            family.AddActor(id + 1, $"弟子{id}", it => it.state = state);
        }

        SendArmy(1, TestFamily.Home);
        var view = family.Open<ExplorationView>();
        Assert.Equal("2", Defenders());
        family.ChangeActor(4, it => it.state = GSConstants.EAST_IDLE);
        Assert.Equal("3", Defenders());
        family.ChangeActor(1, it => it.dead = 1);
        family.ChangeActor(2, it => it.islandId = Second);
        Assert.Equal("1", Defenders());

        string? Defenders()
        {
            TestFamily.Pass();
            return ((ExplorationNode)view.fightView.GetItemControl(0)!).defenders.Text;
        }
    }

    [AvaloniaFact]
    public void A_party_is_told_whom_it_leaves_behind()
    {
        var guard = new HomeGuard();
        var party = new[] { 1, 2 }.Select(id => family.AddActor(id, $"弟子{id}")).ToList();
        family.AddActor(3, "弟子3");
        party.Add(family.AddActor(4, "弟子4", it => it.islandId = Second));
        guard.Show(party[..1]);
        Assert.Equal(("留守：听潮2人", false), (guard.Text, guard.Classes.Contains("warning")));
        guard.Show(party);
        Assert.Equal(("留守：蟹灯无人、听潮1人", true), (guard.Text, guard.Classes.Contains("warning")));
        guard.Show([]);
        Assert.Equal(("", false), (guard.Text, guard.Classes.Contains("warning")));
    }

    [AvaloniaFact]
    public void A_warning_crosses_only_while_its_army_is_on_the_way()
    {
        var warning = $"<color=#FF8F80>【敌袭】白帆盟的战船离了港，船头朝着<link=island:{Second}>蟹灯</link>。</color>";
        Assert.Null(Crossing());
        SendArmy(1, TestFamily.Home);
        Assert.Null(Crossing());
        SendArmy(2, Second);
        Assert.Equal(warning, Crossing());

        // It turns back, or the island falls.
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = 2, attackForce = Enemy, defenseIsland = Second, isBack = true });
        Assert.Null(Shown());
        SendArmy(3, Second);
        Assert.Equal(warning, Crossing());
        family.ChangeIsland(Second, it => it.hostForce = Enemy);
        Assert.Null(Shown());

        string? Crossing()
        {
            Hud.PushMessage("", warning, GSConstants.SMT_Island);
            return Shown();
        }

        static string? Shown()
        {
            TestFamily.Pass();
            return Hud.scrollerTip.IsVisible ? Hud.scrollerTip.mText.Text : null;
        }
    }

    [AvaloniaFact]
    public void The_fall_of_the_seat_and_the_new_leader_are_read_whatever_follows()
    {
        string[] news = ["听潮被占领", "【主岛失守】听潮归了白帆盟。", "【继任】林清月做了族长。", "蟹灯被袭击", $"【敌袭】<link=island:{Second}>蟹灯</link>起了雾。", "蟹灯被掠夺"];
        List<string?> seen = [];
        foreach (var text in news)
        {
            Hud.PushMessage("", text, GSConstants.SMT_Island);
            Cross(1);
        }

        Cross(1000);
        Assert.Equal([news[0], news[1], news[2], news[5]], seen.Distinct());

        void Cross(int frames)
        {
            for (var i = 0; i < frames && Hud.scrollerTip.IsVisible; i++)
            {
                Hud.scrollerTip.UpdateByGameUI(0.1);
                seen.Add(Hud.scrollerTip.mText.Text);
            }
        }
    }

    [AvaloniaFact]
    public void A_choice_for_a_contest_stands_while_people_change()
    {
        var row = ActivityTmpl.configs.Values.First(it => it.forcesLv <= 1);
        DataCache.Instance.AddContest(new ContestData { id = row.id, time = 1, joinState = 1 });
        family.AddActor(1, "林清月", it => (it.realm, it.age) = (row.minState, 12));
        var node = (ContestNode)family.Open<ContestListView>().contestView.GetItemControl(0)!;
        Assert.Contains("林清月", node.teamText.Text);
        family.AddActor(2, "周勇", it => (it.realm, it.age) = (row.minState, 12));
        TestFamily.Pass();
        Assert.Contains("周勇", node.teamText.Text);
        family.Tell("S2C_RemoveActor", new S2C_RemoveActor { actorId = 2 });
        TestFamily.Pass();
        Assert.DoesNotContain("周勇", node.teamText.Text);

        family.Click("不去");
        family.ChangeActor(1, it => it.age = row.maxAge + 1);
        Assert.Equal(("不去", "照眼下看，到那天没有合条件的人。"), (Chosen(), node.teamText.Text));
        DataCache.Instance.AddContest(TestFamily.Flagged(new ContestData { id = row.id, time = 1, joinState = 2 }));
        TestFamily.Pass();
        Assert.Equal("抽签", Chosen());

        string? Chosen() => node.joinToggles.Children.OfType<ChoiceButton>().Single(it => it.IsChecked == true).Content as string;
    }

    [AvaloniaFact]
    public void The_plate_says_when_the_head_cannot_break_through()
    {
        var row = RoleState.configs.Values.First(it => it.needBuildingId > 0);
        var room = BuildingInfo.Find(row.needBuildingId)!.name;
        family.AddActor(1, "林清月", it => it.realm = row.id);
        family.Prepare<RoleInfoView>();
        family.Click("突破有缺");
        Assert.Contains(room, AppGUI.Instance.DescView.mText.Text);
        Assert.False(GameUI.IsViewOpened(nameof(RoleInfoView)));
        AppGUI.Instance.DescView.IsVisible = false;

        family.Tell("GS.AddBuildData", TestFamily.Flagged(new BuildData { buildId = 1, islandId = TestFamily.Home, typeId = row.needBuildingId }));
        TestFamily.Pass();
        Assert.DoesNotContain(room, $"{ToolTip.GetTip(Hud.mainUI.lvProbBtn)}");
        family.Click(Hud.mainUI.leader);
        Assert.True(GameUI.IsViewOpened(nameof(RoleInfoView)));
    }

    [AvaloniaTheory]
    [InlineData(1, 7, "一路人马还有7旬到")]
    [InlineData(3, 0, "3路人马，头一路已到岛前")]
    public void Armies_are_counted_as_their_list_has_them(int armies, int periods, string text) =>
        Assert.Equal(text, AttackCountdown.DescribeArmies(armies, periods));

    private void AddIsland(int id, string name)
    {
        DataPool.Instance.SetIslandName(id, name);
        family.Tell("GS.AddOrUpdateIsland", TestFamily.Flagged(new IslandData { id = id, tmplId = 1, hostForce = TestFamily.Force.id }));
    }

    private void SendArmy(int id, int target) =>
        family.Tell("GS.AddOrUpdateFightTeam", new FightTeamData { id = id, attackForce = Enemy, defenseIsland = target });
}
